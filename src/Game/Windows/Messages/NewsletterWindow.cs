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
	private Issue page_;

	public override void Init()
	{
		page_ = Form.AddComponent(new Issue(Form.name_)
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

	/// <summary>A page with a plate above it. Both are drawn together, since small screens scale what windows draw, but no widgets.</summary>
	private sealed class Issue(string title) : NewsDialogComponent("news")
	{
		protected override void OnDraw(Graphics g, float x, float y, float width, float height)
		{
			base.OnDraw(g, x, y, width, height);
			(int middle, int bottom) = (WindowInfo.Box.Left + WindowInfo.Box.Width / 2, WindowInfo.Header.Y + 15);
			Com.News.DrawAnchor(g, middle, bottom, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
			g.SetColor(GUtil.COLOR_BLACK);
			g.DrawStringShadow(title, middle, bottom - Com.News.GetBRect(0).Height / 2, GUtil.COLOR_WHITE, CENTERED);
		}
	}
}
