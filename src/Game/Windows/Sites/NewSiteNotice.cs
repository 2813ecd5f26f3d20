/*
 * Announces either a kind of site that can now be built or a higher number of a unique one. Init
 * must run first: it looks up the kind by the form's value1_ and settles the message once. Draw
 * then lays out panel, assistants, praise and text from the stored fields.
 */
using data;
using R;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Tells that there is a new kind of site, or that there can be more of one.</summary>
internal sealed class NewSiteNotice : NoticeWindow
{
	private KukakuData site_;

	/// <summary>Can there be more than before?</summary>
	private bool isMore_;
	private string text_;

	public override void Init()
	{
		base.Init();
		site_ = KukakuData.data[Form.value1_];
		// A kind without FLAG_UNIQUE gets the plain notice whatever value2_ holds, and so does a
		// unique one with 0.
		isMore_ = site_.Check(KukakuData.FLAG_UNIQUE) && Form.value2_ > 0;
		text_ = isMore_
			? LT("<co=003CFF>『<0>』</co>を\n設置できる数が\n<co=003CFF><1>個</co>増えました!!", $"{site_.name_}\t{Form.value2_}")
			: LT("<co=003CFF>『<0>』</co>が\n設置可能になりました!!", site_.name_);
	}

	public override void Draw(Graphics g)
	{
		const int MARGIN = 3;
		const int TEXT_TOP = 85;
		WindowInfo.BoxInfo box = DrawWindow(g, LT("報告"), 8, 2, 9).Box;
		Rect size = Event.Bg10.GetBRect();
		Rect picture = SubForm.DrawKukakuPanel(g, new Rect(box.Left + MARGIN, box.Top + MARGIN, size.Width, size.Height), site_);
		DrawAssistants(g, picture, picture.Bottom - 3);
		DrawPraise(g, picture, isMore_);
		DrawText(g, new Rect(box.Left + MARGIN, box.Top + TEXT_TOP, box.Width - 2 * MARGIN, 72), text_);
	}
}
