/*
 * Lists the goods that a kind of guest owns, with one page for each guest in Form.dataList_.
 * ShowPage loads the guest and builds the title and the count; Init calls it for the first page,
 * since Count and drawing need guest_.
 */
using data;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>What a kind of guest has bought. The pages show other kinds.</summary>
internal sealed class BelongingsWindow : ListWindow
{
	private Character guest_;
	private string title_;
	private string count_;

	protected override int Count => guest_.syozi_.Count;

	protected override int PagesNum => Form.dataList_.Length;

	public override void Init() => ShowPage();

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, title_, 27, PagesNum);
		DrawHead(g, window, "名前", GetFirstRow(window).X);
		DrawHead(g, window, count_, window.Box.Right, Graphics.ANCHOR_RIGHT);
		DrawRows(g, window);
		g.SetColor(Paper.WORD);
		g.DrawString("ショップで購入すると増えていきます", window.Footer.X, window.Footer.Y, Graphics.ANCHOR_CENTER);
	}

	protected override void ShowPage()
	{
		base.ShowPage();
		guest_ = Form.dataList_[Form.page_].Get<Character>();
		title_ = LT("<0>の所持品", guest_.name_);
		// Count reads guest_, so this has to come after the new guest is set, or it would tell the
		// number of the page before.
		count_ = LT("合計 <0>種類", Count);
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		UrimonoData goods = guest_.syozi_[index];
		goods.DrawIcon(g, row.X + 2, row.Center.Y, LEFT_MIDDLE);
		DrawName(g, row, goods.name_, width: 180);
	}
}
