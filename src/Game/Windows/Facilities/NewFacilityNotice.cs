using data;
using R;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Tells that there is a new kind of facility, or more of one that is limited. From then on it can be built.</summary>
internal sealed class NewFacilityNotice : NoticeWindow
{
	private ChipModel model_;
	private string text_;

	public override void Init()
	{
		base.Init();
		model_ = ChipModel.data[Form.value1_];
		text_ = model_ switch
		{
			_ when model_.IsCampChipModel() => LT("<co=003CFF>『<0>』</co>の\n種類が増えました!!", model_.name_),
			{ state_: ChipModel.STATE_FINDED } when model_.IsStock() && Form.value2_ > 1 =>
				LT("<co=003CFF>『<0>』</co>を\n設置できる数が\n<co=003CFF><1>個</co>増えました!!", $"{model_.name_}\t{Form.value2_}"),
			_ when model_.IsStock() && Form.value2_ == 0 => LT("<co=003CFF>『<0>』</co>を\n発見しました!!", model_.name_),
			_ => LT("<co=003CFF>『<0>』</co>が\n設置可能になりました!!", model_.name_),
		};
	}

	public override void Finish() => model_.ChangeState(ChipModel.STATE_FINDED);

	public override void Draw(Graphics g)
	{
		const int HEADER = 87;
		const int MARGIN = 4;
		const int WIDTH = 120;
		const int HEIGHT = 64;
		WindowInfo.BoxInfo box = DrawWindow(g, LT(model_.IsCampChipModel() ? "報告" : "新しい施設"), 11, HEADER, 5).Box;
		Rect size = Event.Bg10.GetBRect();
		Rect stage = new(box.Left, box.Top - size.Height - 2, size.Width, size.Height);
		Event.Bg10.DrawAnchor(g, box.Left + box.Width / 2, box.Top - 2, 0, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
		Rect picture = SubForm.DrawChipModelPanel(g, new Rect(stage.X + (stage.Width - WIDTH) / 2, stage.Y + 13, WIDTH, HEIGHT), model_);
		DrawAssistants(g, stage, picture.Bottom);
		DrawPraise(g, picture, model_.IsStock() && model_.state_ == ChipModel.STATE_FINDED);
		DrawText(g, new Rect(box.Left + MARGIN, box.Top + MARGIN, box.Width - 2 * MARGIN, box.Height - 2 * MARGIN), text_);
	}
}
