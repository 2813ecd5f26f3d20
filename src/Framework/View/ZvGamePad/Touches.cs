using java.lang;
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.System;

namespace zorva.framework.view;

// Touches become keys, as if they came from a keyboard, or change what the developer sees.
public partial class ZvGamePad
{
	/// <summary>For how many milliseconds the key of the maker's site is held to exchange saves with the support.</summary>
	private const int SUPPORT_HOLD = 5000;

	/// <summary>When the key of the maker's site was touched, in milliseconds; 0 when it isn't, or has done its work.</summary>
	private long webTouchBegin_;

	/// <summary>Which cross keys the pad holds, from <see cref="ID_UP"/> on.</summary>
	private readonly bool[] tapCursorState_ = new bool[ID_RIGHT - ID_UP + 1];

	/// <summary>Does a finger slide over the cross key?</summary>
	public bool TapCursorKey { get; private set; }

	/// <summary>A soft key does what its word says. The key in the middle also leads on.</summary>
	public override object GetMeaning(TouchComponent c) =>
		GetSoftLabel(c.id) is { } word ? word
		: c.id == ID_SELECT && ZvGameView.GetInstance().GetComponent(ZvGameView.ID_DLGCMD, ZvGameView.VALUE_KEY) != null ? Reading
		: base.GetMeaning(c);

	protected override void OnTouchEvent(TouchEvent evt)
	{
		(int id, int type, int value) = (evt.component.id, evt.type, evt.component.value);
		if (FindTouchComponent(id)?.Method is { } method)
		{
			method(this, this, id, type, value, evt);
			return;
		}
		canvas_.BeginPhysicalInput();
		try
		{
			if (IsCursorKey(id))
				SlideCursorKey(id, type, value);
			else if (id is ID_SKIP or ID_SKIP2 or ID_DIALOG)
				HoldKey(id, type, value);
			else if (id == ID_WEB)
				TouchWeb(type, value);
			else if (type == GetTrigger(id) && !PressDeveloper(id))
				canvas_.KeyClick(value);
		}
		finally
		{
			canvas_.EndPhysicalInput();
		}
		if (type == TouchEvent.TYPE_CLICK && evt.component.paintX != int.MaxValue)
			AddEffect(evt.component);
	}

	private static bool IsOver(int type) => type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL;

	/// <summary>A finger that slides from one of the keys to the next lets go of the first.</summary>
	private void SlideCursorKey(int id, int type, int key)
	{
		ref bool held = ref tapCursorState_[id - ID_UP];
		if (type == TouchEvent.TYPE_DOWN)
			TapCursorKey = true;
		if (type == TouchEvent.TYPE_DOWN || type == TouchEvent.TYPE_ENTER && TapCursorKey && !held)
		{
			canvas_.KeyDown(key, true);
			held = true;
		}
		else if (held && (type == TouchEvent.TYPE_LEAVE || IsOver(type)))
		{
			canvas_.KeyUp(key);
			held = false;
		}
	}

	private void HoldKey(int id, int type, int key)
	{
		if (type == TouchEvent.TYPE_DOWN || type == TouchEvent.TYPE_ON && !canvas_.CheckKeyState(key) && CheckFirstTouch(id))
			canvas_.KeyDown(key, true);
		else if (IsOver(type))
			canvas_.KeyUp(key);
	}

	private void TouchWeb(int type, int key)
	{
		long now = JSystem.CurrentTimeMillis();
		if (type == TouchEvent.TYPE_CLICK)
			canvas_.KeyClick(key);
		else if (type == TouchEvent.TYPE_DOWN)
			webTouchBegin_ = now;
		else if (IsOver(type))
			webTouchBegin_ = 0;
		else if (type == TouchEvent.TYPE_ON && webTouchBegin_ > 0 && now - webTouchBegin_ > SUPPORT_HOLD && CheckFirstTouch(ID_WEB)
			&& FormManager.GetInstance().GetTopForm() is ZvFormBase { FormStyle: FormStyles.Title })
		{
			webTouchBegin_ = 0;
			ZvSpFormEngine.Show(null);
		}
	}

	/// <summary>What makes a button act. Some do at once.</summary>
	private static int GetTrigger(int id) =>
		id is ID_PAUSE or ID_TRANSLATE or ID_PROFILE ? TouchEvent.TYPE_DOWN : TouchEvent.TYPE_CLICK;

	/// <returns>Was it a button that does something itself?</returns>
	private bool PressDeveloper(int id)
	{
		FormManager forms = FormManager.GetInstance();
		switch (id)
		{
			case ID_HITTEST:
				visibleTouchRange_ = !visibleTouchRange_;
				break;
			case ID_SLOW:
				forms.SetSlow(!forms.IsSlow());
				break;
			case ID_OPTION:
				optionPage_ = (optionPage_ + 1) % OPTION_LABELS.Length;
				break;
			case ID_LAYOUT:
				layoutMode_ = (layoutMode_ + 1) % 2;
				SetLayoutMode(layoutMode_);
				break;
			case ID_PAUSE:
				forms.SetPause(!forms.IsPause());
				effMan_.Clear();
				break;
			case ID_CAPTCHA:
				Capture(forms);
				break;
			case ID_HIDE:
				ShowDebug = !ShowDebug;
				break;
			case ID_TRANSLATE:
				Language.TranslateEnable = !Language.TranslateEnable;
				break;
			case ID_PROFILE:
				Profiler.ChangePattern();
				break;
			case ID_PAD or ID_PAD_MINI:
				PullFullPad = !PullFullPad;
				SaveSetting();
				break;
			default:
				return false;
		}
		return true;
	}

	private void AddEffect(TouchComponent component)
	{
		ButtonKind kind = COMPONENTS[component.id - FIRST_ID];
		int frame = GetFrame(kind);
		float width = Style == Styles.Tiny ? ART_SCALE * TINY_SCALE : ART_SCALE;
		effMan_.AddEffect(
			this, ZvTouchEffect.ID_BUTTON, component.paintX, component.paintY, component,
			IsOnFullPad(kind)
				? new ZvTouchEffect.ButtonPicture(Art.FullPad, frame, width, ART_SCALE)
				: new ZvTouchEffect.ButtonPicture(Art.Button, frame + 2, width, ART_SCALE));
	}
}
