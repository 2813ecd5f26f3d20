/*
 * Shows three chapters of forms: what the player has just gained, what can be researched, and the
 * reports at the end of a month, a year or the game. Research finds its examples by testing rows
 * of the research table in Ask, while News and Reports mostly open a form by its type or with
 * fixed amounts.
 */
using System.Linq;
using data;
using form;
using ui;
using zorva.vessa.ui;

namespace Album;

internal sealed class News : Chapter
{
	protected override Page[] Pages =>
	[
		Show("facility", static () => SubForm.MakeNewFacility(ChipModel.data[ChipModel.ID_CAMPFIRE], 1), presses: 1),
		Show("item", static () => SubForm.MakeItem(ItemData.data[ItemData.ID_SAKANA], 3), presses: 1),
		Show("money", static () => SubForm.MakeMoney(25_000), presses: 1),
		Show("grade", static () => SubForm.MakePopularity(3), presses: 1),
	];
}

/// <summary>
/// Each confirmation shows the first offer that passes a test, so the order of the table decides
/// which one is seen. The page "more" lays the confirmation over the list and presses once; its
/// offer must have no time limit, not be sold out, and have a found model that is in stock.
/// </summary>
internal sealed class Research : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_KENKYUU)),
		Show("confirm", static () => Ask(static offer => offer.Model != null)),
		Show("confirm-site", static () => Ask(static offer => offer.Kukaku?.id_ == 7)),
		Show("more", static () => new SubForm(SubForm.TYPE_KENKYUU), static () => AppData.GetInstance().Push(Ask(
			static offer => offer.frameTimeLimit_ == 0 && !offer.IsUrikire(false) && offer.Model is { state_: ChipModel.STATE_FINDED } model && model.IsStock())), presses: 1),
		Show("confirm-sandpit", static () => Ask(static offer => offer.Model?.name_ == "砂場")),
		Show("confirm-goods", static () => Ask(static offer => offer.Urimono != null)),
		Show("confirm-bags", static () => Ask(static offer => offer.Urimono?.GetKabanData(0) != null)),
		Show("confirm-shop", static () => Ask(static offer => offer.id_ == KenkyuuData.ID_SHOP)),
	];

	/// <summary>
	/// Null rows are dropped before the test runs, so the tests need not guard against them. First
	/// throws if no offer passes.
	/// </summary>
	private static SubForm Ask(System.Func<KenkyuuData, bool> test) =>
		SubForm.MakeResearchConfirm([KenkyuuData.data.First(offer => offer != null && test(offer))]);
}

internal sealed class Reports : Chapter
{
	protected override Page[] Pages =>
	[
		Show("month", static () => new SubForm(SubForm.TYPE_GETSUMATSU_GAMEN), presses: 1),
		Show("year", static () => new SubForm(SubForm.TYPE_NENMATSU), presses: 3),
		Show("overall", static () => new SubForm(SubForm.TYPE_ZENTAI)),
		Show("accounts", static () => new SubForm(SubForm.TYPE_ZENTAI), static () => Canvas.GetInstance().KeyClick(Canvas.KEY_RIGHT)),
		Show("achievements", static () => new SubForm(SubForm.TYPE_ZISSEKI)),
		Show("carry-over", static () =>
		{
			// Set before the form is made, so that the form finds a score whenever it reads it.
			S.System.Highscore = 1234;
			return new SubForm(SubForm.TYPE_HIKITSUGI);
		}),
		Show("ending", static () => new SubForm(SubForm.TYPE_CLEAR_POINT), presses: 3),
	];
}
