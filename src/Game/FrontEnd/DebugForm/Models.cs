using System.Collections.Generic;
using System.Linq;
using data;
using map;
using ui;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Pages with all that stands on the maps, and with people wherever it can be used.
public partial class DebugForm
{
	/// <summary>Stands for no build among <see cref="TAIKAKU_TEXT"/>.</summary>
	private const int TENT_DEBUG_NONE = 3;

	/// <summary>Of whoever a tent is for.</summary>
	private static readonly string[] TAIKAKU_TEXT = ["普通", "子供", "老人", "オフ"];

	private readonly List<ChipModel> chipList_ = [.. Rows<ChipModel>()];
	private readonly List<ChipModel> tentList_ = [.. Rows<ChipModel>().Where(static row => row.type_ == ChipModel.TYPE_TENT)];

	private void DrawModels(Graphics g)
	{
		FillBack(g);
		DrawModel(g, AddChoice("ﾁｯﾌﾟﾓﾃﾞﾙ", chipList_, static row => row.name_));
	}

	private void DrawTents(Graphics g)
	{
		FillBack(g);
		ChipModel tent = AddChoice("テント", tentList_, static row => row.name_);
		engine_.AddValue(
			"体格", TAIKAKU_TEXT[S.TentDebug], 0, TENT_DEBUG_NONE, 1, static () => S.TentDebug, static value => S.TentDebug = (int)value);
		S.TentDebugId = tent?.id_ ?? S.TentDebugId;
		DrawModel(g, tent);
	}

	private void DrawModel(Graphics g, ChipModel model)
	{
		frame_++;
		if (model != null)
			panelUsageView_Paint(g, model, model.frame_, view_.GetGameWidth() / 2 - GameMap.STEP_X, engine_.SafeArea.Top + 150);
	}

	/// <summary>Draws a model as it stands on a map, with its parts and with somebody at each of its places.</summary>
	/// <param name="x">Its last cell, as the next one.</param>
	private void panelUsageView_Paint(Graphics g, ChipModel chipmodel, int frame, int x, int y)
	{
		ModelCore core = chipmodel.Core;
		if (core.Structure?.GetFrameSet(frame) is not { } structure || core.GetSeb() is not { } seb)
			return;
		Seb.DepthDelegate depths = Seb.DepthMethod;
		g.BeginGLRender(true);
		Seb.DepthMethod = null;
		try
		{
			int shown = GetShownFrame(core, structure);
			core.RenderSeb(g, x, y, 0, shown, seb, shown, apdat_.map_, ZvMap.DepthLayer.Normal, 0);
			foreach (ChipStructure.ChipNode place in structure.UsageNodes.FirstOrDefault() ?? [])
				DrawUser(g, chipmodel, structure, place, core.GetSize(frame), x, y);
			foreach (ChipObject part in structure.Objects)
				DrawPart(g, core, part, shown, x, y);
		}
		finally
		{
			Seb.DepthMethod = depths;
			g.EndGLRender(false);
		}
	}

	/// <summary>The usual frame, as far as the structure is made for it.</summary>
	private static int GetShownFrame(ModelCore core, ChipStructure.FrameSet structure)
	{
		int frame = structure.Frame[0].First;
		if (Has(core.GetFrame()))
			frame = core.GetFrame();
		if (core.GetRotationBase() is not -1 and var dir && Has(core.GetRotationFrame(dir)))
			frame = core.GetRotationFrame(dir);
		return System.Math.Max(frame, 0);

		bool Has(int frame) => structure.Frame.Any(range => frame >= range.First && frame <= range.Last);
	}

	private void DrawUser(
		Graphics g, ChipModel model, ChipStructure.FrameSet structure, ChipStructure.ChipNode place, Size size, int x, int y)
	{
		int height = AppDraw.GetFloor(structure, place, size) + place.Pos.H;
		g.PushDepthOffset(place.Pos.Y + y - height);
		AppDraw.DrawCharacter(
			g, charaList_[0], x + place.Pos.X, y + place.Pos.Y - height, AppDraw.GetUse(model, false, place.Dir), 0);
		g.PopDepthOffset();
	}

	/// <summary>What is hidden at first is pale.</summary>
	private void DrawPart(Graphics g, ModelCore core, ChipObject part, int frame, int x, int y)
	{
		const int PACK = 1000;
		if (part.Frame < 0 || part.Seb != -1 && part.Seb % PACK >= core.GetResource().seb.Length)
			return;
		if (!part.Show)
			g.PushRenderMode(Graphics.OP_ADD, 128, 127);
		core.RenderSeb(
			g, x + part.Offset.X, y + part.Offset.Y, part.Offset.H, frame, core.GetSeb(part.Seb), part.Frame, apdat_.map_,
			ZvMap.DepthLayer.Normal, 0);
		if (!part.Show)
			g.PopRenderMode();
	}
}
