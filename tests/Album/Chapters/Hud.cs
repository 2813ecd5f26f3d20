/*
 * Paints what lies over the view of the camp, and some panels and menu strips, by calling the
 * drawing code directly instead of opening forms. PaintGains reuses PaintCamp after it has changed
 * static state of AppData, which it sets back when it is done.
 */
using System.Linq;
using data;
using form;
using ui;
using zorva.framework.component;
using zorva.vessa.ui;

namespace Album;

internal sealed class Hud : Chapter
{
	protected override Page[] Pages =>
	[
		Paint("camp", PaintCamp),
		Paint("gains", PaintGains),
		Paint("month", static (g, frame) => AppDraw.DrawGetsumatsuHoukoku(g, frame)),
		Paint("models", static (g, _) => PaintModels(g)),
		Paint("strip", static (g, _) => PaintStrip(g)),
	];

	private static void PaintCamp(Graphics g, int frame)
	{
		AppDraw.DrawTopBar(g);
		AppDraw.DrawTopInfo(g, frame, false);
	}

	/// <summary>The camp has just become more popular, and won fans.</summary>
	private static void PaintGains(Graphics g, int frame)
	{
		(AppData.ninkiUPEffectFrame_, AppData.funUPEffectFrame_) = (frame, frame);
		(AppData.oldNinki_, AppData.oldFun_) = (AppData.GetInstance().map_.GetNinnki() - 12, MachiData.GetFunTotal() - 5);
		// The counters and old totals above have to be in place before anything is drawn; the old
		// ones are 12 and 5 below the present, so that there is a gain to show.
		PaintCamp(g, frame);
		AppDraw.DrawFunUp(g, 0, GameView.GetInstance().GetGameHeight() - 30);
		// The counters are static and would otherwise run on into the pages painted after this
		// one.
		AppData.ninkiUPEffectFrame_ = AppData.funUPEffectFrame_ = -1;
	}

	/// <summary>Every kind of ground, and people, animals, fires and a balloon.</summary>
	private static void PaintModels(Graphics g)
	{
		int[] models =
		[
			ChipModel.ID_KIKYUU, ChipModel.ID_CAMPFIRE, ChipModel.ID_TAKIBI, ChipModel.ID_HASHI, ChipModel.ID_IWABA, ChipModel.ID_CAMP_KYOUSITSU,
			ChipModel.ID_MICHI, ChipModel.ID_KAWA, ChipModel.ID_KANRIGOYA2,
		];
		Character guest = Character.GetDefaultCharacter();
		// Three to a row, 78 dots across and 64 down: index 4 lands at x = 81, y = 88. An id
		// beyond the table, or a null row, leaves its place empty instead of throwing.
		for (int i = 0; i < models.Length; i++)
		{
			if (ChipModel.data.ElementAtOrDefault(models[i]) is { } model)
				AppDraw.DrawChipModelPanel(g, 3 + 78 * (i % 3), 24 + 64 * (i / 3), 76, 61, model, guest);
		}
	}

	private static void PaintStrip(Graphics g)
	{
		for (int i = 0; i < MapFormBase.MENUNAMES.Length; i++)
			MapFormBase.MenuRender(g, 10, 30 + 32 * i, 140, 30, new StripItem { Data = i });
	}
}
