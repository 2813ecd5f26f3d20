using System;
using System.Linq;
using data;
using form;
using map;
using ui;
using zorva.framework.form;
using zorva.vessa.type;

namespace Album;

/// <summary>
/// The camp itself while the player builds, moves and removes. What is placed blinks, so there is a picture of it and one of its marks.
/// </summary>
internal sealed class Editing : Chapter
{
	private const int GHOST = 10;
	private const int MARKS = 0;

	private static GameForm Camp => AppData.GetInstance().frmGame_;

	private static ChipModel Toilet => ChipModel.data.First(static row => row?.type_ == ChipModel.TYPE_TOIRE);

	protected override Page[] Pages =>
	[
		Edit("facility", GHOST, static () => Camp.BuildMode(Toilet, -1)),
		Edit("facility-marks", MARKS, static () => Camp.BuildMode(Toilet, -1)),
		Edit("campfire", GHOST, static () => Camp.BuildMode(ChipModel.data[ChipModel.ID_CAMPFIRE], -1)),
		Edit("flowers", GHOST, static () => Camp.BuildMode(ChipModel.data.First(static row => row?.CheckGroupType(ChipModel.GROUP_HANA) == true), -1)),
		Edit("site", GHOST, static () => Camp.BuildKukakuMode(KukakuData.data[KukakuData.ID_3], true, -1)),
		Edit("site-marks", MARKS, static () => Camp.BuildKukakuMode(KukakuData.data[KukakuData.ID_3], true, -1)),
		Edit("path-from", MARKS, static () => Camp.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1)),
		Edit("path-to", MARKS, static () =>
		{
			Camp.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1);
			Location cell = Camp.GetCursorLocation();
			Camp.Placed.Corner = new Location(cell.Xi - 4, cell.Yi, 0);
		}),
		Edit("move", MARKS, static () => Camp.ReplaceMode(null)),
		Edit("take", MARKS, static () =>
		{
			Point toilet = Camp.map_.GetBuildingList(Toilet.id_)[0].GetCenter();
			Camp.world_.SetCursor(toilet.X, toilet.Y);
			Camp.ReplaceMode(null);
			Camp.world_.SetCursor(toilet.X, toilet.Y);
			// The marks draw together when the picture is taken.
			AppData.DrawFrame = 36;
		}),
		Edit("remove", MARKS, static () => Camp.DestructMode()),
		Edit("offers", MARKS, static () =>
		{
			Camp.DestructMode();
			Camp.showBuildInfo_ = true;
		}),
		Edit("tour", MARKS, static () => Camp.SyoutaiMode(SyoutaiData.data.First(static row => row != null), [])),
		Edit("look", MARKS, static () => { }),
		Edit("signs", MARKS, ShowSigns),
		Edit("bridge", GHOST, static () =>
		{
			Lay(ChipModel.ID_KAWA_RANGE, 24, 24, 34, 24);
			Camp.BuildMode(ChipModel.data[ChipModel.ID_HASHI], -1);
		}),
		Edit("terrace", MARKS, static () =>
		{
			Lay(ChipModel.ID_DANSA1, 24, 22, 29, 27);
			Camp.DestructMode();
			Camp.Placed.Begin(ChipModel.data[ChipModel.ID_DANSA1], null, 0, Location.Null);
			Camp.Placed.Corner = new Location(24, 22, 0);
			Point corner = Camp.map_.GetCellCenter(27, 25);
			Camp.world_.SetCursor(corner.X, corner.Y - Camp.map_.GetCellHeight(27, 25));
		}),
	];

	/// <param name="blink">Where the blinking begins.</param>
	private static Page Edit(string name, int blink, Action begin) => new(name, Calm, () =>
	{
		Camp.ChangeState(MapFormBase.STATE_MAIN);
		begin();
		Camp.constructBlinkWait_ = blink;
	});

	/// <summary>What the camp tells by itself: a site that nobody can reach, a reserved one, a facility that gets better, and what was won.</summary>
	private static void ShowSigns()
	{
		GameMap map = Camp.map_;
		Point middle = map.KukakuList[1].GetCenter();
		Camp.world_.SetCursor(middle.X, middle.Y);
		(map.syoutaiKukaku_, map.syoutaiHuman_) = (map.KukakuList[1], null);
		Toilet.Start();
		map.Build(Toilet.id_, 30, 34, true);
		Array.ForEach(map.Way, static row => Array.Clear(row));
		(AppData.oldNinki_, AppData.ninkiUPEffectFrame_) = (map.GetNinnki() - 12, 0);
		(AppData.oldFun_, AppData.funUPEffectFrame_) = (MachiData.GetFunTotal() - 5, 0);
		Camp.DestructMode();
	}

	private static void Lay(int model, int left, int top, int right, int bottom)
	{
		GameMap map = Camp.map_;
		map.BeginUpdate();
		for (int yi = top; yi <= bottom; yi++)
			for (int xi = left; xi <= right; xi++)
				map.Build(model, xi, yi, false);
		map.EndUpdate();
	}

	/// <summary>The whole story has been told, so that no window opens above the camp.</summary>
	internal static void Calm()
	{
		foreach (EventData row in EventData.data.Where(static row => row != null))
			row.executed_ = true;
		FormManager forms = FormManager.GetInstance();
		for (int i = forms.Count - 1; i >= 0 && forms.GetForm(i) != Camp; i--)
			forms.Pop(forms.GetForm(i));
	}
}
