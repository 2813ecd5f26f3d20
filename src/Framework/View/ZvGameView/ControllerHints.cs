using System.Collections.Generic;
using System.Linq;
using Host;
using R.Library;
using zorva.framework.form;
using zorva.vessa.ui;

namespace zorva.framework.view;

// Pictures of a controller's buttons, for whoever plays with one. Some are shown only until the player has seen them.
public partial class ZvGameView
{
	private const string ONCEBUTTON_PREF_KEY = "@ONCE_BUTTONS";

	/// <summary>Null before they are needed.</summary>
	private static List<OnceButton> onceButtons_;

	public enum JoystickButtons
	{
		A = 0,
		B = 1,
		X = 2,
		Y = 3,
		StickL = 4,
		StickR = 5,
		L = 6,
		R = 7,
		ZL = 8,
		ZR = 9,
	}

	private static bool HasJoystick => ZvGamePad.GetInstance().GetKeyMode() == ZvGamePad.KeyModes.Joystick;

	/// <param name="scaleRatio">Makes no difference.</param>
	public static void ShowJoystickButton(Graphics g, JoystickButtons button, float x, float y, int scaleRatio)
	{
		const float SCALE = 0.34f;
		if (!HasJoystick)
			return;
		g.PushMatrix(Matrix.ScaleTemporary(SCALE, SCALE, 0, 0));
		Zorvalib.DrawButtons(g, (int)x, (int)y, (int)button, -1, true);
		g.PopMatrix();
	}

	/// <summary>Shows a button for a few frames.</summary>
	/// <param name="registerID">Of those with the same number only the last is shown; -1 for none.</param>
	/// <param name="scaleRatio">In percent.</param>
	public static void ShowFadeJoystickButton(Graphics g, JoystickButtons button, float x, float y, int registerID, int scaleRatio)
	{
		if (!HasJoystick)
			return;
		float scale = g.GetScale() / 100;
		Canvas.GetInstance().SetJoystickButtonDraw(
			(int)button, (int)(scale * (g.GetOriginFX() + x)), (int)(scale * (g.GetOriginFY() + y)), registerID, scaleRatio);
	}

	/// <summary>Shows a button on a state of a form until the player has seen it there.</summary>
	/// <inheritdoc cref="ShowJoystickButton"/>
	public static void ShowOnceJoystickButton(Graphics g, JoystickButtons button, float x, float y, int scaleRatio)
	{
		if (!HasJoystick || FormManager.GetInstance().GetCurrentForm() is not ZvFormBase form)
			return;
		string key = $"{form.GetType().Name}_{(int)form.type_}_{(int)form.state_}";
		OnceButton hint = GetOnceButtons().Find(known => known.Button == button && known.Key == key);
		if (hint == null)
		{
			hint = new OnceButton { Button = button, Key = key, Visible = true };
			GetOnceButtons().Add(hint);
			SaveOnceButtons();
		}
		hint.Form ??= form;
		if (!hint.Visible)
			return;
		ShowJoystickButton(g, button, x, y, scaleRatio);
		hint.LastDrawFrame = Frames;
	}

	/// <summary>Shows the two shoulder buttons at the sides of something until the player has seen them there.</summary>
	/// <inheritdoc cref="ShowJoystickButton"/>
	public static void ShowOnceJoystickButtonZLZR(Graphics g, float x, float y, float width, int scaleRatio)
	{
		const int DISTANCE = 12;
		ShowOnceJoystickButton(g, JoystickButtons.ZL, x - DISTANCE, y, scaleRatio);
		ShowOnceJoystickButton(g, JoystickButtons.ZR, x + width + DISTANCE, y, scaleRatio);
	}

	public static List<OnceButton> GetOnceButtons() => onceButtons_ ??=
	[
		.. (Machine.Current.Preferences.GetText(ONCEBUTTON_PREF_KEY) ?? "").Split('\n').Select(OnceButton.Unpack).OfType<OnceButton>(),
	];

	public static void SaveOnceButtons()
	{
		if (onceButtons_ == null)
			return;
		Machine.Current.Preferences.Set(ONCEBUTTON_PREF_KEY, string.Join('\n', onceButtons_.Select(hint => hint.Pack())));
		Machine.Current.Preferences.Save();
	}

	/// <summary>Shows them all again.</summary>
	public static void ResetOnceButtons()
	{
		Machine.Current.Preferences.Delete(ONCEBUTTON_PREF_KEY);
		Machine.Current.Preferences.Save();
		onceButtons_ = [];
	}

	/// <summary>A button was seen once its form has gone, or is played on without showing it.</summary>
	public static void UpdateOnceButtons()
	{
		if (onceButtons_ == null)
			return;
		foreach (OnceButton hint in onceButtons_)
		{
			if (!hint.Visible || hint.Form == null
				|| hint.Form.IsAlive() && !(hint.Form.CheckMainWindow() && hint.Form.IsActive() && hint.LastDrawFrame != Frames))
				continue;
			hint.Visible = false;
			SaveOnceButtons();
		}
	}

	/// <summary>A button that is shown until the player has seen it.</summary>
	public sealed class OnceButton
	{
		public JoystickButtons Button { get; init; }

		/// <summary>The class of its form, and the numbers of the form's type and state.</summary>
		public string Key { get; init; }
		public bool Visible { get; set; }

		/// <summary>The form that showed it last; null if none has since the program began.</summary>
		public ZvFormBase Form { get; set; }

		/// <summary>The application's frame in which it was drawn last.</summary>
		public int LastDrawFrame { get; set; }

		/// <summary>Null for a line that makes no sense.</summary>
		public static OnceButton Unpack(string src) =>
			src.Trim().Split(',') is [string number, string key, string visible] && int.TryParse(number, out int button)
				? new OnceButton { Button = (JoystickButtons)button, Key = key, Visible = visible == "1" }
				: null;

		public string Pack() => $"{(int)Button},{Key},{(Visible ? 1 : 0)}";
	}
}
