using System;
using data;
using system.form;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>The title screen: a bus on its way to the camp, the name of the game, and the way to the saves and the scores.</summary>
public partial class TitleForm() : MyFormBase(FormStyles.Title)
{
	private const int START = 0;
	private const int HIGHSCORE = 1;

	private static readonly string[] MENU = ["スタート", "ハイスコア"];

	public static readonly Id STATE_MENU = State<TitleForm>(ZvSoftLabel.SITE, ZvSoftLabel.SYURYOU);

	/// <summary>Updates since the screen was opened.</summary>
	private int titleFrame_;

	/// <summary>One of <see cref="MENU"/>.</summary>
	private int select_;

	/// <summary>The list of saves as long as it is open, and until its choice was read.</summary>
	private SaveForm saveForm_;

	private bool IsWorking => ThreadState != ThreadController.States.None;

	public override bool Init()
	{
		base.Init();
		canvas_.SetBackground(Graphics.WHITE);
		// Whoever comes back from a game finds the pictures released.
		if (Resource.title == null)
			R.Title.Load(null, null);
		if (Resource.sound == null)
			R.Sound.Load(null, null);
		titleFrame_ = 0;
		_finishTitleAnim = false;
		ChangeState(STATE_MENU);
		ApplyVolumes();
		AddComponent(new TitleMusic());
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (saveForm_ != null)
			TakeChoice();
		titleFrame_ = Math.Min(titleFrame_ + 1, int.MaxValue - 1);
		UpdateComponents();
		R.Com.FingerL.Frame();
		if (!IsWorking)
			ReadKeys();
		return true;
	}

	public override bool Finish()
	{
		base.Finish();
		R.Title.Dispose();
		return true;
	}

	public override int GetTouchValue(int type, int index) => type == ZvGameView.VALUE_SELECT ? select_ : base.GetTouchValue(type, index);

	public override void SetTouchValue(int type, int value)
	{
		if (type == ZvGameView.VALUE_SELECT)
			select_ = value;
		else
			base.SetTouchValue(type, value);
	}

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);

	protected override void OnUpdateSoftLabel(ref int softL, ref int softR)
	{
		if (IsWorking)
			softL = softR = ZvSoftLabel.EMPTY;
		else if (Config.PORTAL_HOST == "")
			softL = ZvSoftLabel.NONE;
	}

	private void ReadKeys()
	{
		if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			select_ = MENU.Length - 1 - select_;
		else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			Decide();
		else if (ZvSoftLabel.SYURYOU.IsPush())
			AskToQuit();
		else if (ZvSoftLabel.SITE.IsPush())
			Canvas.OpenBrowser(Config.URL_SITE);
	}

	/// <summary>The first press only lets the name of the game arrive.</summary>
	private void Decide()
	{
		if (titleFrame_ < LOGO_ARRIVED)
			titleFrame_ = LOGO_ARRIVED;
		else if (select_ == START)
			Push(saveForm_ = new SaveForm());
		else if (select_ == HIGHSCORE)
			Push(new RankForm());
	}
}
