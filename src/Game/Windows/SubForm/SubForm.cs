using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace form;

/// <summary>The windows that the game opens over its screens. The type says which one it is.</summary>
public partial class SubForm : MyFormBase
{
	/// <summary>What the cursor is on.</summary>
	public int select_;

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
		SetFormStyle(FormStyles.Popup);
		if (type_ == TYPE_SAVESLOT_MENU)
			InitSaveSlotMenu();
		else if (type_ == TYPE_MAIN_MENU)
			InitMainMenu();
		else if (type_ == TYPE_SAVE)
			InitSave();
		return true;
	}

	public override bool Update()
	{
		base.Update();
		if (formMan_.GetFormIndex(apdat_.frmTitle_) >= 0)
			formMan_.DrawAllForms();
		UpdateComponents();
		if (type_ == TYPE_DIALOG)
			UpdateDialog();
		else if (type_ == TYPE_SAVESLOT_MENU)
			UpdateSaveSlotMenu();
		else if (type_ == TYPE_MAIN_MENU)
			UpdateMainMenu();
		else if (type_ == TYPE_SAVE)
			UpdateSave();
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
			DrawComponents(g, 0, 9);
		}
		finally
		{
			Window.WindowOffset = default;
		}
	}

	public override int GetTouchValue(int type, int index) => type == ZvGameView.VALUE_SELECT ? select_ : base.GetTouchValue(type, index);

	public override void SetTouchValue(int type, int value)
	{
		if (type == ZvGameView.VALUE_SELECT)
			select_ = value;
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

	protected override bool OnTouchEvent(TouchEvent e) => true;

	/// <summary>Whatever else is touched leads back.</summary>
	private void AddBackTouch(Graphics g) => ZvGameView.AddTouch(
		g, ZvGameView.ID_KEYCLICK, 0, 0, view_.GetGameWidth(), view_.GetGameHeight(), ZvGameView.KEYID_SOFT2,
		TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
}
