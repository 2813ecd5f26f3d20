using data;
using panel;
using zorva.framework.form;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The camp at a glance: on the first page its figures, from which lists open, and on the second its accounts.</summary>
internal sealed partial class OverallReport : GameWindow
{
	private const int PAGES = 2;
	private const int NAME_LENGTH = 18;

	private Entry[] entries_;

	/// <summary>Before there is a shop, nobody becomes a fan.</summary>
	private int FirstEntry => apdat_.IsOpenShop ? 0 : 1;

	public override void Init()
	{
		apdat_.map_.UpdateHighestFee();
		int goods = UrimonoData.GetFindUrimonoList().Count;
		// Those of the first year wait until he is told what awards are.
		int awards = apdat_.IsEnableMenuZisseki ? ZissekiData.GetClearNum() : 0;
		entries_ =
		[
			new("ファン", MachiData.GetFunTotal(), true, SubForm.TYPE_MACHI_LIST),
			new("施設", FacilityKindListWindow.CountAll(), false, SubForm.TYPE_BUILD_GROUP_LIST),
			new("お客さん", Character.GetFindCustomerNum(), true, SubForm.TYPE_CUSTOMER_LIST),
			new("実績", awards, false, SubForm.TYPE_ZISSEKI, awards > 0 ? null : "実績がありません。"),
			new("商品", goods, false, SubForm.TYPE_URIMONO_LIST, goods > 0 ? null : "商品がありません。"),
		];
		Form.select_ = FirstEntry;
		WordPage();
	}

	public override WindowUpdate Update()
	{
		Move();
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT) && Form.page_ == 0)
		{
			Open(entries_[Form.select_]);
			return WindowUpdate.Done;
		}
		if (!ZvSoftLabel.KAIMEI.IsPush())
			return WindowUpdate.GoOn;
		new MainPanel(LT("ｷｬﾝﾌﾟ場の名前"), S.strName, NAME_LENGTH).Show(canvas_, static name => S.strName = name ?? S.strName);
		return WindowUpdate.Done;
	}

	private void Move()
	{
		int choices = entries_.Length - FirstEntry;
		int step = (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_UP) ? 1 : 0);
		Form.select_ = FirstEntry + SubForm.GetNextRow(Form.select_ - FirstEntry, step, choices);
		if (!canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) && !canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			return;
		Form.page_ = (Form.page_ + 1) % PAGES;
		Form.select_ = FirstEntry;
		WordPage();
	}

	/// <summary>The list takes the report's place.</summary>
	private void Open(Entry entry)
	{
		if (entry.Refusal != null)
		{
			Form.Push(LT(entry.Refusal));
			return;
		}
		Form.Pop();
		apdat_.Push(new SubForm(entry.Window));
	}

	/// <param name="IsPeople">Are people counted, or things?</param>
	/// <param name="Refusal">Why there is nothing to see; null when there is.</param>
	private sealed record Entry(string Name, long Value, bool IsPeople, Id Window, string Refusal = null);
}
