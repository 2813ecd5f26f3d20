using System;
using panel;
using savedata;
using system.form;
using ui;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.io;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

/// <summary>
/// The saves, on two pages. Each has the player's own save and the automatic one of the same camp. When the form closes, its fields
/// say what the player chose.
/// </summary>
public partial class SaveForm() : MyFormBase(FormStyles.Title)
{
	// The rows of a page.
	public const int AUTO = 0;
	public const int MANUAL = 1;

	private const int PAGES = 2;
	private const int NAME_LENGTH = 18;

	public static readonly Id STATE_SAVESLOT = State<SaveForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	public int select_;
	public int page_;

	/// <summary>What a new camp is called.</summary>
	public string newGameName_;

	/// <summary>What to do with the slot: the id of a menu entry, or -1.</summary>
	public int SelectMenuId { get; private set; }

	public bool IsDecide => SelectMenuId != -1;

	/// <summary>Is there a camp that the player himself hasn't saved?</summary>
	private bool IsOnlyAutomatic => slots_[page_, MANUAL].IsEmpty && !slots_[page_, AUTO].IsEmpty;

	private static bool IsGameFinished => S.System.OpenHighspeed != 0;

	public override bool Init()
	{
		base.Init();
		SetFormStyle(FormStyles.Popup);
		newGameName_ = LT("のはらのキャンプ場") + Language.CONTROL_MARK;
		SelectMenuId = -1;
		page_ = Math.Clamp(S.System.CurrentSave, 0, PAGES - 1);
		SaveManager.HIKITSUGI = false;
		ChangeState(STATE_SAVESLOT);
		ReadSlots();
		// Who has only played, and never saved, goes on with that.
		select_ = IsOnlyAutomatic ? AUTO : MANUAL;
		return true;
	}

	public override bool Update()
	{
		base.Update();
		formMan_.DrawAllForms();
		UpdateComponents();
		R.Com.FingerL.Frame();
		if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
			select_ = AUTO + MANUAL - select_;
		else if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) || canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
			page_ = PAGES - 1 - page_;
		// There is nothing to do with an empty one.
		if (slots_[page_, AUTO].IsEmpty)
			select_ = MANUAL;
		if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			Decide();
		else if (ZvSoftLabel.MODORU.IsPush())
			Pop();
		return true;
	}

	public override int GetTouchValue(int type, int index) => type switch
	{
		ZvGameView.VALUE_SELECT => select_,
		ZvGameView.VALUE_PAGE => page_,
		_ => base.GetTouchValue(type, index),
	};

	public override void SetTouchValue(int type, int value)
	{
		if (type == ZvGameView.VALUE_SELECT)
			select_ = value;
		else if (type == ZvGameView.VALUE_PAGE)
			page_ = value;
		else
			base.SetTouchValue(type, value);
	}

	protected override bool OnTouchEvent(TouchEvent e) => LanguageForm.OnTouchEvent(e);

	private void Decide()
	{
		if (select_ == AUTO)
			Close(MenuComponent.ID_SAVE_TSUDUKI);
		else if (!slots_[page_, MANUAL].IsEmpty)
			Push(new SubForm(SubForm.TYPE_SAVESLOT_MENU), menu => OnMenu(menu.result_));
		else if (IsOnlyAutomatic)
			Ask(LT(SaveSlotMenuWindow.OVERWRITES), () => BeginAnew(IsGameFinished));
		else
			BeginAnew(IsGameFinished);
	}

	private void BeginAnew(bool offer)
	{
		if (offer)
			OfferCarryOver();
		else
			EnterName();
	}

	/// <summary>The player chose what to do with a slot that holds a game.</summary>
	private void OnMenu(int choice)
	{
		if (choice == MenuComponent.ID_SAVE_SAKUJO)
			Delete();
		else if (choice == MenuComponent.ID_SAVE_SAISYO)
			BeginAnew(IsGameFinished && S.System.binHikitsugi.Length > 0);
		else if (choice != -1)
			Close(choice);
	}

	private void Close(int choice)
	{
		SelectMenuId = choice;
		Pop();
	}

	/// <summary>Asks what of a finished game the next one begins with.</summary>
	private void OfferCarryOver() => Push(new SubForm(SubForm.TYPE_HIKITSUGI), choice =>
	{
		if (choice.result_ != 1)
			return;
		SaveManager.HIKITSUGI = true;
		EnterName();
	});

	private void EnterName() => new MainPanel(LT("ｷｬﾝﾌﾟ場の名前"), newGameName_, NAME_LENGTH).Show(canvas_, name =>
	{
		if (name == null)
		{
			SaveManager.HIKITSUGI = false;
			return;
		}
		newGameName_ = name;
		Close(MenuComponent.ID_SAVE_SAISYO);
	});

	/// <summary>Empties the player's slot of the page. The system's record decides: unless that can be written, he keeps his game.</summary>
	private void Delete()
	{
		ref int date = ref S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + page_];
		int before = date;
		try
		{
			date = SystemData.EMPTY;
			apdat_.SaveSystem();
		}
		catch (Exception e)
		{
			date = before;
			Log.Error("SaveForm", e);
			Push(LT("セーブに失敗しました"));
			return;
		}
		ReadSlots();
		try
		{
			RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1 + page_, []);
			RecordStore.DeleteBackup(AppData.RS_SYSTEM, AppData.RSSYS_SAVE1 + page_);
		}
		catch (Exception e)
		{
			// At the next start it is found again, and can be deleted then.
			Log.Error("SaveForm", e);
		}
	}
}
