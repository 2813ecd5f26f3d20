using zorva.common.cfg;
using zorva.vessa.native;
using zorva.vessa.util;

namespace zorva.vessa.panel;

/// <summary>
/// A panel in which the player types a text: a label, a text box and two buttons. The machine shows it, and decides how it looks.
/// </summary>
public abstract class FepPanel
{
	public const int SOFT_KEY_1 = 0;
	public const int SOFT_KEY_2 = 1;
	public const int BUTTON_PRESSED = 1;
	public const int SELECTION_CHANGED = 2;
	public const int TEXT_CHANGED = 3;

	private static FepPanel current_;

	private Label label_;
	private TextBox text_;

	/// <summary>Keeps the text.</summary>
	private Button btn1_;

	/// <summary>Drops it.</summary>
	private Button btn2_;

	/// <summary>The one that is open while the game goes on, or null.</summary>
	public static FepPanel Current => current_;

	/// <summary>The length of a text. Letters that are as wide as they are high count double.</summary>
	public static int GetStringLength(string s)
	{
		int length = 0;
		foreach (char c in s)
			length += IsSimpleChara(c) ? 1 : 2;
		return length;
	}

	/// <summary>Is it half as wide as it is high?</summary>
	public static bool IsSimpleChara(char c) => c is >= ' ' and <= '~' or >= '｡' and <= 'ﾟ';

	public int GetWidth() => Component.PANEL_SIZE;

	public int GetHeight() => Component.PANEL_SIZE;

	/// <summary>Takes a part of the panel. The first button is the one that keeps the text.</summary>
	public void Add(Component component)
	{
		switch (component)
		{
			case Label label:
				label_ = label;
				break;
			case TextBox text:
				text_ = text;
				break;
			case Button button when btn1_ == null:
				btn1_ = button;
				break;
			case Button button:
				btn2_ = button;
				break;
		}
	}

	/// <summary>Shows the panel, and waits until the player has closed it.</summary>
	public void Show()
	{
		if (Config.PRINT)
			Log.Info("FepPanel.Show: Start goes on with the game.");
		TakeAnswer(ZorvaPlugin.ShowFepPanel(
			label_.text_, text_.text_, text_.mode_, btn1_.label_, btn2_.label_, text_.maxLength_));
	}

	/// <summary>Shows the panel while the game goes on: it becomes <see cref="Current"/>.</summary>
	public void Start()
	{
		current_ = this;
		ZorvaPlugin.StartFepPanel(label_.text_, text_.text_, text_.mode_, btn1_.label_, btn2_.label_, text_.maxLength_);
	}

	/// <returns>Has it just been closed?</returns>
	public bool Update()
	{
		if (!ZorvaPlugin.IsFepPanelFinish())
			return false;
		current_ = null;
		TakeAnswer(ZorvaPlugin.GetFepPanelResult());
		return true;
	}

	/// <summary>The player did something.</summary>
	/// <param name="component">To this part of the panel.</param>
	/// <param name="type">One of the constants here.</param>
	/// <param name="param">0 for buttons.</param>
	public abstract void ComponentAction(Component component, int type, int param);

	/// <param name="answer">The first text is null when the player went back; the second is what stands in the box.</param>
	private void TakeAnswer(string[] answer)
	{
		text_.text_ = answer[1];
		ComponentAction(answer[0] != null ? btn1_ : btn2_, BUTTON_PRESSED, 0);
	}
}
