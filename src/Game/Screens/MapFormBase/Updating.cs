using map;
using data;
using main;
using savedata;
using ui;
using ui.formula;
using zorva.common.cfg;
using zorva.framework.effect;
using zorva.framework.form;
using zorva.framework.map.objects;
using zorva.framework.script;
using zorva.vessa.ui;

namespace form;

// Each frame lets the game go on, and does what the player asks for. At high speed the game goes on twice.
public partial class MapFormBase
{
	/// <summary>So many frames after building the player may still be clicking. He would click away whatever opens.</summary>
	private const int CALM = 40;
	private int editedFrame_ = -CALM;

	public override bool Update()
	{
		base.Update();
		if (MyConfig.UPDATE_UPDATE == 0)
			return true;
		if (Config.DEBUG && canvas_.CheckKeyPulse(Canvas.KEY_0))
			return Push(new DebugForm());
		int passes = S.GameSpeed == 1 && state_ == STATE_MAIN ? 2 : 1;
		for (int pass = 0; pass < passes && (pass == 0 || IsActive()); pass++)
			_update(pass);
		UpdateVoices();
		return true;
	}

	/// <summary>Does what the player asks for in the present state.</summary>
	/// <param name="pass">Only the first one of a frame reads keys.</param>
	protected virtual void UpdateState(int pass)
	{
		if (state_ == STATE_MAIN)
			UpdateMain(pass);
		else if (state_ == STATE_PURCHASE_LOT)
			UpdateLand();
		else if (IsEditing && pass == 0)
			UpdateEdit();
	}

	/// <summary>Tells about what the player has chosen.</summary>
	protected abstract void Choose(MapChip chip);

	/// <inheritdoc cref="Choose(MapChip)"/>
	protected virtual void Choose(MapObject visitor)
	{
	}

	/// <summary>Chooses what is under the cursor.</summary>
	protected virtual void Choose()
	{
		if (onTouchHuman_ != null)
			Choose(onTouchHuman_);
		else if (GetCursorChip() is { } chip)
			Choose(chip);
	}

	/// <summary>Has the story to wait? Asked once in each frame.</summary>
	protected virtual bool HoldStory() => false;

	/// <summary>Tells what has come true since the last frame.</summary>
	private void TellNews()
	{
		if (MyConfig.UPDATE_EVENT == 0)
			return;
		if (HoldStory() || frame_ - editedFrame_ < CALM)
			return;
		apdat_.CheckAutoEvents();
		TellStory();
	}

	/// <summary>
	/// Tells what is due of the story: one part after the other, each when the windows of the one before have closed. What can wait does so
	/// until there is room for it, and then for whatever comes before it.
	/// </summary>
	private void TellStory()
	{
		if (MyConfig.UPDATE_UPDATE5 == 0)
			return;
		bool isNight = StayTime.IsNight;
		foreach (int id in EventData.FAN_EVENT)
		{
			if (!IsTop())
				return;
			if (EventData.Find(id) is { executed_: false } story && IsTimeFor(story) && Character.GetFindCustomerList() is [_, ..] guests)
				story.TellOnce(guests[AppData.Random(guests.Count)].id_);
		}
		foreach (EventData story in EventData.autoEvents_)
		{
			if (story.executed_ || !IsTimeFor(story))
				continue;
			if (!IsTop())
				return;
			apdat_.ExecEvent(story.id_, null, null);
		}

		bool IsTimeFor(EventData story) =>
			(!story.CanWait || News.HasRoom(story.sort_) && (!isNight || News.IsNightly(story.termsScript_))) && story.IsDue();
	}

	private void _update(int pass)
	{
		apdat_.world_.IsPlaying = apdat_.worldShop_.IsPlaying = state_ == STATE_MAIN;
		apdat_.PlayBgm(apdat_.IsFever() ? R.Sound.CAMP_MAIN_FEVER : R.Sound.CAMP_MAIN_NORMAL, true);
		moveCursor_ = default;
		// The answer to a question counts for the next frame.
		if (dialog_ != null && pass > 0)
			return;
		dialog_ = null;
		frame_ = (frame_ + 1) % int.MaxValue;
		if (!RunScripts() || !UpdateWorlds() || !UpdateNotices(pass))
			return;
		if (ZvSoftLabel.ROTATE.IsPush())
			Rotate();
		if (state_ == STATE_CATCH || isGliding_)
			Glide();
		if (!IsWatching)
		{
			if (pass == 0)
			{
				MoveCursor();
				if (world_.Camera.FollowTarget == null)
					world_.Camera.Center = StayOnLand(world_.Camera.Center);
			}
			ShowRises();
		}
		UpdateState(pass);
		if (pass == 0 && IsTop())
			ReadMenuKeys();
	}

	/// <summary>Runs the scripts whose time has come.</summary>
	/// <returns>False when one has opened a window: then the rest of the pass is left out.</returns>
	private bool RunScripts()
	{
		if (MyConfig.UPDATE_UPDATE1 == 0)
			return false;
		return state_ != STATE_MAIN || ScriptEngine.Update();
	}

	/// <summary>Lets both worlds go on, unless the player builds. They do so alike, whichever of them is shown.</summary>
	/// <returns>False when the rest of the pass is left out.</returns>
	private bool UpdateWorlds()
	{
		if (MyConfig.UPDATE_UPDATE2 == 0)
			return false;
		if (state_ == STATE_MAIN || state_ == STATE_CATCH)
		{
			apdat_.popup_.Update();
			apdat_.world_.Update(true);
			apdat_.worldShop_.Update(true);
		}
		return true;
	}

	/// <summary>Lets go on what is shown over the map, even while the player builds.</summary>
	/// <inheritdoc cref="UpdateWorlds" path="/returns"/>
	private bool UpdateNotices(int pass)
	{
		if (MyConfig.UPDATE_UPDATE3 == 0)
			return false;
		if (state_ != STATE_MAIN && state_ != STATE_CATCH)
			foreach (Effect effect in world_.GetObjects<Effect>())
				effect.Update();
		if (pass == 0)
			apdat_.UpdateHistory();
		return true;
	}

	private void UpdateMain(int pass)
	{
		if (pass == 0)
		{
			CustomFormula.ResetCacheNum();
			ShowGoals();
			TellNews();
			if (!IsTop())
				return;
			R.Com.FingerL.Frame();
			R.Com.FingerR.Frame();
		}
		// The screens' own counters go on while the player only looks or builds.
		apdat_.Update(AppData.Frame + 1);
		if (pass == 0 && IsTop() && canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			Choose();
	}

	/// <summary>Shows the guests who have got something that they wished for, one after the other.</summary>
	private void ShowGoals()
	{
		const int SOUND_FRAME = 2;
		const int END_FRAME = 180;
		if (apdat_.effCharacter_ is not [Character guest, ..])
			return;
		guest.EffectFrame++;
		if (guest.EffectFrame == SOUND_FRAME)
			apdat_.PlaySe(R.Sound.SE_SHUWAWAWAAAAN01);
		if (guest.EffectFrame < END_FRAME)
			return;
		guest.EffectFrame = 0;
		apdat_.effCharacter_.RemoveAt(0);
	}

	/// <summary>Counts for how long it has been shown that the camp gets more popular or wins fans.</summary>
	private void ShowRises()
	{
		if (AppData.ninkiUPEffectFrame_ != -1 && ++AppData.ninkiUPEffectFrame_ >= AppData.NINKIUP_FINISH_FRAME)
			(AppData.ninkiUPEffectFrame_, AppData.oldNinki_) = (-1, apdat_.map_.GetNinnki());
		if (AppData.funUPEffectFrame_ != -1 && ++AppData.funUPEffectFrame_ >= AppData.NINKIUP_FINISH_FRAME)
			AppData.funUPEffectFrame_ = -1;
	}

	private void ReadMenuKeys()
	{
		if (ZvSoftLabel.MENU.IsPush())
			Push(new SubForm(SubForm.TYPE_MAIN_MENU));
		else if (ZvSoftLabel.SAVE.IsPush())
			Push(new SubForm(SubForm.TYPE_SAVE));
		else if (!SaveManager.isSerializeStart_)
			ReadScreenKeys();
	}

	/// <summary>Goes to the other screen when the player wants that.</summary>
	protected virtual void ReadScreenKeys()
	{
	}
}
