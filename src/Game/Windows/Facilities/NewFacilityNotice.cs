/*
 * Picks one of four messages in Init from the model in value1_ and the number in value2_, and
 * draws it with the model's picture. Finish then marks the model as found, so its state has to be
 * read before that.
 */
using data;
using R;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>Tells that a kind of facility was found, or that the player can build more of it. With that it counts as found.</summary>
internal sealed class NewFacilityNotice : NoticeWindow
{
	private ChipModel model_;

	/// <summary>Can there be more than before?</summary>
	private bool isMore_;
	private string title_;
	private string text_;

	public override void Init()
	{
		base.Init();
		model_ = ChipModel.data[Form.value1_];
		bool isGear = model_.IsCampChipModel();
		isMore_ = !isGear && model_.state_ == ChipModel.STATE_FINDED && model_.IsStock() && Form.value2_ > 1;
		title_ = isGear ? LT("報告") : LT("新しい施設");
		// The cases are tried in order. A stocked model that is found already, with 3 in value2_,
		// tells of 3 more; one with 0 is a discovery; the rest, such as a first find with 3, can
		// be built now. The tab parts the name from the number.
		text_ = isGear ? LT("<co=003CFF>『<0>』</co>の\n種類が増えました!!", model_.name_)
			: isMore_ ? LT("<co=003CFF>『<0>』</co>を\n設置できる数が\n<co=003CFF><1>個</co>増えました!!", $"{model_.name_}\t{Form.value2_}")
			: model_.IsStock() && Form.value2_ == 0 ? LT("<co=003CFF>『<0>』</co>を\n発見しました!!", model_.name_)
			: LT("<co=003CFF>『<0>』</co>が\n設置可能になりました!!", model_.name_);
	}

	public override void Finish() => model_.ChangeState(ChipModel.STATE_FINDED);

	public override void Draw(Graphics g)
	{
		const int WIDTH = 120;
		const int HEIGHT = 64;
		WindowInfo window = DrawWindow(g, title_, 11, 87, 5);
		Rect stage = DrawStage(g, window, Event.Bg10);
		Rect picture = SubForm.DrawChipModelPanel(
			g, new Rect(stage.X + (stage.Width - WIDTH) / 2, stage.Y + 13, WIDTH, HEIGHT), model_, model_.frame_);
		DrawAssistants(g, stage, picture.Bottom);
		DrawPraise(g, picture, isMore_);
		DrawText(g, window, text_);
	}
}
