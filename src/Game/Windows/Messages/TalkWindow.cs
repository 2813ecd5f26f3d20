using ui;
using zorva.framework;
using zorva.framework.form;

namespace form;

/// <summary>Somebody speaks. The engine does it all, and closes the window.</summary>
internal sealed class TalkWindow : GameWindow
{
	public override bool HasShade => false;

	public override void Init()
	{
		ZvTalkFormEngine engine = Form.SetEngine((ZvTalkFormEngine)ZorvaEngine.Types.FormEngine.Talk.Create());
		engine.SetText(DataPack.Make(Form.chara_), Form.talk_.text_, Form.talkArg_);
		engine.TalkData = Form.talk_;
	}
}
