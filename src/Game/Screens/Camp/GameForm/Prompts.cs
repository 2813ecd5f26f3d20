/*
 * Fills the info bar, choosing one subject at a time. DrawPrompt picks it by the state of the
 * screen, the followed visitor and the cell at the cursor, and hands over to a method for that
 * subject. Those for sites and facilities share DrawParameter and DrawFee, which measure leftwards
 * from the bar's NumberX, so that columns line up.
 */
using System.Collections.Generic;
using data;
using game;
using map;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.ui;

namespace form;

// The bar below the camp. While nothing is being placed, it tells about the visitor whom the view follows, or about what the cursor
// is on.
public partial class GameForm
{
	/// <summary>From one parameter to the next.</summary>
	private const int PARAMETER = 38;

	/// <summary>From the right edge to the fee, where parameters follow it.</summary>
	private const int FEE_X = 76;

	// Faces.
	private const int SAD = 0;
	private const int GLAD = 2;

	/// <summary>
	/// The first case that fits wins. Sites must be asked about before IsEditing, which is true for
	/// them as well. The last case blinks: with HOP at 10, it writes while draw_ is 0 to 9 and not
	/// from 10 to 19.
	/// </summary>
	protected override void DrawPrompt(in InfoBar bar, MapChip chip)
	{
		if (IsEditingPlot)
			AskWherePlotGoes(bar, chip);
		else if (IsEditing)
			base.DrawPrompt(bar, chip);
		else if (IsWatching || press_.IsLookingAround)
			return;
		else if (world_.Camera.FollowTarget is Human visitor)
			DrawVisitor(bar, visitor);
		else if (IsKeyMode() && chip != null && GetPlot(chip) is { } plot)
			DrawPlot(bar, plot);
		else if (IsKeyMode() && chip is { Building: Building facility } && chip.Check(ChipModel.FLAG_SELECT))
			DrawFacility(bar, facility);
		else if (state_ == STATE_SELECT_SYOUTAIKYAKU && draw_ / HOP % 2 == 0)
			bar.Write(LT("テントサイトを選択してください"), 0, Paper.WORD);
	}

	protected override string GetName(MapChip chip) => GetPlot(chip)?.data_.name_ ?? base.GetName(chip);

	/// <summary>
	/// Only a cell without a chosen site falls back to the base price; a site's price of 0 stands.
	/// </summary>
	protected override int GetReplacePrice(MapChip chip) => GetPlot(chip)?.data_.GetReplacePrice() ?? base.GetReplacePrice(chip);

	private void AskWherePlotGoes(in InfoBar bar, MapChip chip)
	{
		if (buildEffectWait_ || press_.IsLookingAround)
			return;
		// A site being moved is asked about, a new one is named; both show the price.
		if (chip == null || !CanEdit(chip))
			bar.Refuse(LT(NOT_THERE));
		else
			bar.Write(LT(Placed.IsCarried ? "どこに配置しますか？" : Placed.Plot.name_), Placed.Price);
	}

	/// <summary>Of guests, how pleased they are, and how often they were fully. The guest of a tour has a goal.</summary>
	private void DrawVisitor(in InfoBar bar, Human visitor)
	{
		Character person = visitor.GetCharacter();
		// A customer without a group isn't treated as a guest and gets no gauge.
		bool isGuest = visitor.type_ == Human.TYPE_CUSTOMER && visitor.group_ != null;
		bar.Write(person, isGuest || visitor.type_ == Human.TYPE_ANIMAL);
		if (isGuest && visitor == map_.syoutaiHuman_)
		{
			// The tour's own tally counts here, not the person's. With a goal of 50, 49 still
			// gives the sad face and 50 the glad one.
			int goal = map_.syoutai_.GetClearPoint();
			DrawPleasure(bar, bar.NumberX, map_.syoutaiManzoku_, goal, map_.syoutaiManzoku_ < goal ? SAD : GLAD);
		}
		else if (isGuest)
		{
			// The count has to be drawn first, because the gauge's right end is taken from the
			// position it returns.
			float times = GUtil.DrawNumConnmaImage(
				bar.Graphics, Num.NumYellow, "", person.manzokuNum_, GUtil.NUM_KAI, bar.NumberX, bar.NumberY, 0, Graphics.ANCHOR_RIGHT);
			DrawPleasure(bar, (int)times - 3, person.manzoku_, person.GetManzokuMax(), GLAD);
		}
	}

	private static void DrawPleasure(in InfoBar bar, int right, int pleasure, int goal, int face)
	{
		const int LENGTH = 30;
		// With right at 200, the gauge starts at 170 and the face is drawn at 157.
		int x = right - LENGTH;
		Com.Face.Draw(bar.Graphics, x - 13, bar.TextY, face, -1);
		AppDraw.DrawGaugeJoy(bar.Graphics, x, bar.TextY, LENGTH, 12, pleasure, goal);
	}

	private static void DrawPlot(in InfoBar bar, Kukaku plot)
	{
		bar.Write(LT(plot.data_.GetFullName()), bar.TextX, bar.ShortWidth, GUtil.COLOR_BLACK);
		// PARAM1 gets place 0, nearest the right edge, and lower ones go further left.
		for (int p = ChipModel.PARAM1; p >= ChipModel.PARAM0; p--)
			DrawParameter(bar, p, plot.GetParam(p), ChipModel.PARAM1 - p);
		DrawFee(bar, plot.GetSyukuhakuRyoukin());
	}

	private static void DrawFacility(in InfoBar bar, Building facility)
	{
		const int LOCK_WIDTH = 16;
		ChipModel model = facility.Model;
		// Obstacles show a lock and their name only, moved right by the lock's width.
		if (model.type_ == ChipModel.TYPE_JAMAMONO)
		{
			Com.Lock.Draw(bar.Graphics, bar.TextX, bar.TextY - 1, 0, -1);
			bar.Write(facility.GetModelName(), bar.TextX + LOCK_WIDTH, bar.ShortWidth, Paper.WORD);
			return;
		}
		bar.Write(facility.GetModelName(), bar.TextX, bar.ShortWidth, GUtil.COLOR_BLACK);
		if (model.IsCampChipModel())
			return;
		// This category shows a single value, and nothing if it isn't above zero.
		if (model.category_ == ChipModel.CATEGORY_00)
		{
			int environment = facility.GetParam(ChipModel.PARAM1, false, true);
			if (environment > 0)
				DrawParameter(bar, ChipModel.PARAM1, environment, 0);
			return;
		}
		int[] parameters = model.GetParameterIndex();
		// Places count down, so three parameters get 2, 1 and 0 and read from left to right in the
		// order of the array.
		for (int i = 0; i < parameters.Length; i++)
			DrawParameter(bar, parameters[i], facility.GetParam(parameters[i], false, true), parameters.Length - 1 - i);
		// Fee and research points use the same spot, so points show only where there is no fee.
		if (facility.GetParam(ChipModel.PARAM2, false, true) is > 0 and var fee)
			DrawFee(bar, fee);
		else
			DrawPoints(bar, model.GetKenkyuuPt());
	}

	/// <param name="place">From the right edge on.</param>
	private static void DrawParameter(in InfoBar bar, int p, int value, int place)
	{
		// With NumberX at 230, place 1 centres the number at 184 and puts the icon at 158.
		int x = bar.NumberX - 8 - PARAMETER * place;
		Com.IconParaKenchiku.Draw(bar.Graphics, x - 26, bar.TextY - 2, p, -1);
		GraphicsUtil.DrawNumImage(bar.Graphics, Num.NumYellow, value, x, bar.NumberY, 0, Graphics.ANCHOR_CENTER);
	}

	private static void DrawFee(in InfoBar bar, int fee)
	{
		// FEE_X is twice PARAMETER, which leaves places 0 and 1 free to the right of the fee.
		if (fee > 0)
			GUtil.DrawMoneyImage(bar.Graphics, fee, bar.NumberX - FEE_X, bar.NumberY, Graphics.ANCHOR_RIGHT);
	}

	/// <summary>The points for research that a visit brings.</summary>
	private static void DrawPoints(in InfoBar bar, List<int[]> points)
	{
		const int ICON = 16;
		int x = bar.NumberX - FEE_X;
		// Runs backwards while x moves left, so the icons read in list order. From x = 100, two
		// icons land at 84 and 68, and the mark before them at 52.
		for (int i = points.Count - 1; i >= 0; i--)
			Com.IconWork.DrawAnchor(bar.Graphics, x -= ICON, bar.TextY - 2, points[i][0], 0);
		if (points.Count > 0)
			AppDraw.DrawGet(bar.Graphics, x - ICON, bar.TextY + 10);
	}
}
