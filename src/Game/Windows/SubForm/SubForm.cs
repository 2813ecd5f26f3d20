using System.Numerics;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>The windows that the game opens over its screens. The type says which one it is.</summary>
public partial class SubForm : MyFormBase
{
	// The size that most windows have.
	public const int WINDOW_WIDTH = 238;
	public const int WINDOW_HEIGHT = 178;

	private const int ARROW_KEYS = Canvas.KEY_UP | Canvas.KEY_RIGHT | Canvas.KEY_DOWN | Canvas.KEY_LEFT;

	/// <summary>What the cursor is on.</summary>
	public int select_;

	/// <summary>Counts the updates, for what moves.</summary>
	private int loopCounter_;

	public SubForm()
		: base(FormStyles.Dialog)
	{
	}

	/// <param name="type">One of the types of this class.</param>
	public SubForm(Id type)
		: this() =>
		type_ = type;

	public override bool Init()
	{
		base.Init();
		apdat_.world_?.Refresh();
		apdat_.worldShop_?.Refresh();
		SetFormStyle(FormStyles.Popup);
		if (type_ == TYPE_SAVESLOT_MENU)
			InitSaveSlotMenu();
		else if (type_ == TYPE_MAIN_MENU)
			InitMainMenu();
		else if (type_ == TYPE_SAVE)
			InitSave();
		else if (type_ == TYPE_HIKITSUGI)
			InitCarryOver();
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (formMan_.GetFormIndex(apdat_.frmTitle_) >= 0)
			formMan_.DrawAllForms();
		// Nobody knows what several directions at once mean.
		if (BitOperations.PopCount((uint)(canvas_.GetKeyState() & ARROW_KEYS)) > 1)
			canvas_.ClearKeyBuffer();
		loopCounter_ = (loopCounter_ + 1) % int.MaxValue;
		UpdateComponents();
		if (type_ == TYPE_DIALOG)
			UpdateDialog();
		else if (type_ == TYPE_SAVESLOT_MENU)
			UpdateSaveSlotMenu();
		else if (type_ == TYPE_MAIN_MENU)
			UpdateMainMenu();
		else if (type_ == TYPE_SAVE)
			UpdateSave();
		else if (type_ == TYPE_HIKITSUGI)
			UpdateCarryOver();
		if (ZvSoftLabel.MODORU.IsPush())
			Pop();
		return true;
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		if (!IsTop() && !IsMenu())
			return;
		try
		{
			DrawComponents(g, -1);
			if (type_ == TYPE_SAVESLOT_MENU)
				DrawSaveSlotMenu(g);
			else if (IsMenu())
				DrawMainMenu(g);
			else if (type_ == TYPE_HIKITSUGI)
				DrawCarryOver(g);
			DrawComponents(g, 0, 9);
		}
		finally
		{
			Window.WindowOffset = default;
		}
	}

	public override int GetTouchValue(int type, int index) => type switch
	{
		ZvGameView.VALUE_SELECT => select_,
		ZvGameView.VALUE_SCROLL => scrollValue_,
		ZvGameView.VALUE_PAGE => page_,
		_ => base.GetTouchValue(type, index),
	};

	public override void SetTouchValue(int type, int value)
	{
		if (type == ZvGameView.VALUE_SELECT)
			select_ = value;
		else if (type == ZvGameView.VALUE_SCROLL)
			scrollValue_ = value;
		else if (type == ZvGameView.VALUE_PAGE)
			page_ = value;
		else
			base.SetTouchValue(type, value);
	}

	/// <summary>The last answer of a question is the one that changes nothing.</summary>
	public override bool ProcessBackKey()
	{
		if (type_ != TYPE_DIALOG)
			return base.ProcessBackKey();
		MessageDialogComponent message = GetComponent<MessageDialogComponent>();
		message.DecidedIndex = message.Buttons.Length - 1;
		return true;
	}

	/// <summary>How far below the middle a window of the usual size stands: just under the top bar, unless there is room to spare.</summary>
	public int GetWidndowOffsetY()
	{
		int height = view_.GetGameHeight();
		int spare = height - 197;
		if (view_.GetGameWidth() > height)
			return 19 - spare / 2;
		return spare > 69 ? 1 : 36 - spare / 2;
	}

	protected override bool OnTouchEvent(TouchEvent e) => true;

	/// <summary>Whatever else is touched leads back.</summary>
	private void AddBackTouch(Graphics g) => ZvGameView.AddTouch(
		g, ZvGameView.ID_KEYCLICK, 0, 0, view_.GetGameWidth(), view_.GetGameHeight(), ZvGameView.KEYID_SOFT2,
		TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
}
