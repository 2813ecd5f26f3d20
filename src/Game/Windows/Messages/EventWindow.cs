using R;
using zorva.framework.component;

namespace form;

/// <summary>Tells of events, each with a picture, people and a jingle.</summary>
internal sealed class EventWindow : GameWindow
{
	/// <summary>What is shown and played with each kind of event.</summary>
	private static readonly (int Frame, int Jingle, int Chara)[] EVENTPARAMS =
	[
		(0, Sound.CAMP_JINGLE_HAPPY, Event.CHARA0),
	];

	/// <summary>The event that is shown.</summary>
	private int current_;

	private EventDialogComponent picture_;

	public override void Init()
	{
		picture_ = Form.AddComponent(new EventDialogComponent("event"));
		Show(0);
	}

	public override WindowUpdate Update()
	{
		if (!picture_.IsFinished())
			return WindowUpdate.GoOn;
		if (++current_ < Form.eventTypes_.Length)
			Show(current_);
		else
			Form.Pop();
		return WindowUpdate.GoOn;
	}

	private void Show(int number)
	{
		(int frame, int jingle, int chara) = EVENTPARAMS[Form.eventTypes_[number]];
		picture_.Init(Event.Bg, frame, Sound.sound[jingle]);
		picture_.SetChara(Event.seb[chara], EventDialogComponent.CharaStyles.LargeHappy);
		picture_.SetText(Form.eventTexts_[number], 3);
	}
}
