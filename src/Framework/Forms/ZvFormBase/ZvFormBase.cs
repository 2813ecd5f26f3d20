using System;
using System.Linq;
using zorva.common.cfg;
using zorva.framework.data;
using zorva.framework.script;
using zorva.framework.view;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>
/// A screen, a window or a dialog of a game. Its style decides how it is shown and which <see cref="FormEngine"/> runs around
/// its hooks. <see cref="FormManager"/> calls the methods whose names begin with Do, and these call the hooks.
/// </summary>
public partial class ZvFormBase : FormBase
{
	/// <summary>Counters begin anew here.</summary>
	private const int COUNT_END = int.MaxValue;

	/// <summary>Whatever the form's own code needs.</summary>
	public string name_;

	/// <summary>Updates and draws so far.</summary>
	public int update_;
	public int draw_;

	/// <summary>What a dialog was answered with.</summary>
	public int result_;

	/// <summary>The dialog that the form has opened. Its maker sets it; it is gone once the dialog's answer was heard.</summary>
	public ZvFormBase dialog_;

	/// <summary>Whatever the form's own code needs.</summary>
	public object arguments_;

	/// <summary>Decides over the soft keys, before <see cref="type_"/> does.</summary>
	public Id state_ = Id.Empty;
	public Id type_ = Id.Empty;

	/// <summary>Runs when the form closes.</summary>
	internal DelayScript script_;

	/// <summary>Is a dialog not shown yet?</summary>
	internal bool untilActiveHide_ = true;

	/// <param name="id">For the form's own code; -1 for none.</param>
	/// <param name="style">Also decides over the engine.</param>
	public ZvFormBase(int id, FormStyles style)
		: base(id) =>
		SetFormStyle(style);

	public ZvFormBase(FormStyles style)
		: this(-1, style)
	{
	}

	/// <summary>Does not change the engine, unlike <see cref="SetFormStyle"/>.</summary>
	public FormStyles FormStyle { get; set; }

	public FormEngine Engine { get; private set; }

	/// <summary>The form's own work beside the main thread; null for none.</summary>
	public ThreadController Thread { get; protected set; }

	public ThreadController.States ThreadState => Thread?.State ?? ThreadController.States.None;

	/// <summary>Did the game begin with this form?</summary>
	public bool IsBootForm { get; internal set; }

	/// <summary>Where a dialog is drawn; without it, in the middle.</summary>
	public Point Position { get; set; } = Point.Null;

	/// <summary>Shifts a dialog.</summary>
	public Point Offset { get; set; }

	public override bool IsFilledScreen => FormStyle is not (FormStyles.Dialog or FormStyles.Popup);

	public override bool IsShowLowerForm => FormStyle == FormStyles.Popup;

	protected static IApplication app_ => IApplication.GetCurrentApp();

	protected static Canvas canvas_ => Canvas.GetInstance();

	public static bool Check(int flag, int bit) => (flag & bit) != 0;

	public static bool Jp() => Language.Japanese();

	public static bool En() => Language.English();

	public override bool CheckMainWindow() => FormStyle <= FormStyles.Action;

	/// <summary>May a phone turn the screen?</summary>
	public virtual bool CanRotatateScreen() => !Config.LANDSCAPE_GAME;

	/// <summary>Sets the style and the engine that belongs to it.</summary>
	public void SetFormStyle(FormStyles style)
	{
		FormStyle = style;
		SetEngine((FormEngine)(style switch
		{
			FormStyles.Boot => ZorvaEngine.Types.FormEngine.Boot,
			FormStyles.Title => ZorvaEngine.Types.FormEngine.Title,
			FormStyles.Game => ZorvaEngine.Types.FormEngine.Game,
			FormStyles.Action => ZorvaEngine.Types.FormEngine.Action,
			_ => ZorvaEngine.Types.FormEngine.Dialog,
		}).Create());
	}

	public FormEngine GetEngine() => Engine;

	public T GetEngine<T>()
		where T : FormEngine =>
		(T)Engine;

	/// <returns>The engine.</returns>
	public T SetEngine<T>(T engine)
		where T : FormEngine
	{
		Engine = engine;
		engine.Form = this;
		return engine;
	}

	public bool IsTop() => FormManager.GetInstance().GetTopForm() == this;

	/// <summary>Is it the form that the player is playing with?</summary>
	public bool IsActive() => IsTop() && app_.Focus() && !FormManager.GetInstance().IsWait();

	/// <summary>Does the player use keys or buttons instead of touches?</summary>
	public bool IsKeyMode() => ZvGamePad.GetInstance().IsKeyMode();

	public ZvGamePad.KeyModes GetKeyMode() => ZvGamePad.GetInstance().GetKeyMode();

	/// <summary>At which edge of the screen a phone's camera is.</summary>
	public Alignment GetSensorHousing() => ZvGameView.GetInstance().GetSensorHousing();

	public override string ToString() => $"{GetType().Name} type={type_},state={state_}";

	internal bool DoInit()
	{
		result_ = -1;
		canvas_.DecideKeyState();
		RemoveTouchEffects();
		return Init();
	}

	/// <summary>What the player has pressed before was meant for other forms. Comes before the first update.</summary>
	internal void BeginInput()
	{
		if (updated_)
			return;
		canvas_.ClearKeyBuffer();
		updated_ = true;
	}

	internal bool DoUpdate()
	{
		BeginInput();
		try
		{
			if (!HearDialogs())
				return true;
			UpdatePageKeys();
			return Config.DEBUG && (canvas_.CheckKeyState(Canvas.KEY_4) || canvas_.IsGameSkip()) ? FastForward() : CountedUpdate();
		}
		finally
		{
			UpdateSoftLabel();
			ZvAppData.GetInstance().touchGuide_.UpdateVisibility();
		}
	}

	internal void DoDraw(Graphics g)
	{
		draw_ = (draw_ + 1) % COUNT_END;
		if (ThreadState == ThreadController.States.None)
		{
			Draw(g);
			return;
		}
		// While the form's thread works, nothing on the form can be touched.
		ZvGameView view = ZvGameView.GetInstance();
		bool open = view.SuspendTouchRegist();
		try
		{
			Draw(g);
		}
		finally
		{
			view.SetTouchRegistEnable(open);
		}
	}

	internal bool DoFinish()
	{
		RemoveTouchEffects();
		ForgetNewRows();
		for (int i = Components.Count - 1; i >= 0; i = Math.Min(i, Components.Count) - 1)
			RemoveComponent(Components[i]);
		if (script_ != null)
			ScriptEngine.Execute(script_);
		return Finish();
	}

	/// <summary>Runs as many updates at once as a second has.</summary>
	private bool FastForward()
	{
		bool result = true;
		try
		{
			for (int i = 0; i < FormManager.GetInstance().FrameRate && CheckUsable(); i++)
			{
				// A button that was pressed counts for one update only.
				canvas_.InvalidJoystick = i > 0;
				result = CountedUpdate();
				if (!IsTop())
					break;
			}
		}
		finally
		{
			canvas_.InvalidJoystick = false;
		}
		return result;
	}

	private bool CountedUpdate()
	{
		update_ = (update_ + 1) % COUNT_END;
		return Update();
	}

	/// <summary>Rows that were seen on this form are new no more.</summary>
	private void ForgetNewRows()
	{
		foreach (BaseData row in BaseData.AlreadyRead.Where(read => read.Value == this).Select(read => read.Key).ToArray())
		{
			row.new_ = false;
			row.read_ = false;
			BaseData.AlreadyRead.Remove(row);
		}
	}

	private static void RemoveTouchEffects() => TouchEffectManager.GetInstance().RemoveSurface(ZvGameView.GetInstance());
}
