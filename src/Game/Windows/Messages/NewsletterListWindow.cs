/*
 * Lists the newsletter issues, filtered once in Init, and opens the chosen one in a form of its
 * own. Count, Choose and DrawRow share the index into issues_, so Init must run before the base
 * class asks for rows.
 */
using System.Linq;
using data;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>The issues of the newsletter, to be read again.</summary>
internal sealed class NewsletterListWindow : ListWindow
{
	/// <summary>Shorter texts are no issues.</summary>
	private const int SHORTEST = 10;

	private NewsData[] issues_;

	protected override int Count => issues_.Length;

	protected override int RowsInView => SubForm.LIST_H_NUM;

	/// <summary>
	/// A missing row compares as false and drops out. The test for event data lets HasAppeared read
	/// it without a check.
	/// </summary>
	public override void Init() =>
		issues_ = [.. NewsData.data.Where(static issue => issue?.text_.Length >= SHORTEST && issue.GetEventData() != null)];

	public override WindowUpdate Update()
	{
		if (IsBackPressed())
			SubForm.UpdateSyoutaiDataNew();
		return base.Update();
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("バックナンバー"), 8);
		TextLayout.Draw(
			g, "どのキャンプ通信を閲覧しますか？", window.Box.Left, window.Header.Y, window.Box.Width, 12, Paper.WORD, 0,
			Graphics.ANCHOR_CENTER);
		DrawRows(g, window);
	}

	protected override void Choose(int index)
	{
		// Issues that have not appeared keep their row, with a masked title, but choosing them
		// does nothing.
		if (HasAppeared(issues_[index]))
			Form.Push(SubForm.MakeNews(issues_[index].id_, ""));
	}

	protected override void DrawRow(Graphics g, Rect row, int index)
	{
		bool known = HasAppeared(issues_[index]);
		g.SetColor(known ? GUtil.COLOR_BLACK : GUtil.COLOR_GRAY);
		g.DrawString(known ? issues_[index].title_ : "？？？？？", row.X + 2, row.Center.Y, Graphics.ANCHOR_MIDDLE);
	}

	private static bool HasAppeared(NewsData issue) => issue.GetEventData().executed_;
}
