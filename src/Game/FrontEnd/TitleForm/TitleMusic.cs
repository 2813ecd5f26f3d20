using R;
using ui;
using zorva.framework.component;
using zorva.vessa.ui;

namespace form;

/// <summary>Plays the title's introduction and then its music, whatever lies over the title.</summary>
internal sealed class TitleMusic : ComponentBase
{
	public TitleMusic()
		: base("music")
	{
		DefaultDisplayMode = DisplayModes.Float;
		Enable = false;
		AppData.GetInstance().PlayBgm(Sound.TITLE_INTRO, false);
	}

	/// <summary>Unlike the update itself, this comes for a widget that takes no input, too.</summary>
	protected override void OnPreUpdate()
	{
		if (Sound.TitleIntro.state_ != SoundBase.PLAYING)
			AppData.GetInstance().PlayBgm(Sound.TITLE_LOOP, true);
	}
}
