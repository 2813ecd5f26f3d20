using R;
using ui;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>An issue of the newsletter.</summary>
internal sealed class NewsletterWindow : GameWindow
{
	private NewsDialogComponent page_;

	public override void Init()
	{
		page_ = Form.AddComponent(new NewsDialogComponent("news")
		{
			Title = LT("キャンプ通信"),
			Text = Replace(Form.text_, "<name>", S.strName),
		});
		page_.Size = new SizeF(page_.Size.Width + 22, page_.Size.Height);
		page_.HeaderSize += 4;
	}

	public override WindowUpdate Update()
	{
		if (!page_.IsFinished())
			return WindowUpdate.GoOn;
		Form.Pop();
		return WindowUpdate.Done;
	}

	/// <summary>The issue has a plate with its title.</summary>
	public override void Draw(Graphics g)
	{
		WindowInfo window = page_.WindowInfo;
		(int x, int bottom) = (window.Box.Left + window.Box.Width / 2, window.Header.Y + 15);
		Com.News.DrawAnchor(g, x, bottom, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		g.SetColor(GUtil.COLOR_BLACK);
		g.DrawStringShadow(
			Form.name_, x, bottom - Com.News.GetBRect(0).Height / 2, GUtil.COLOR_WHITE, CENTERED);
	}
}
