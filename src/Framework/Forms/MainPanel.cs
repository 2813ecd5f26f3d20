using System;
using System.Globalization;
using System.Linq;
using System.Text;
using zorva.common.cfg;
using zorva.vessa.panel;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zvw.panel;

/// <summary>Asks the player for a name. What can't be taken is explained, and asked for again.</summary>
public class MainPanel : FepPanel
{
	private Button btn;
	private TextBox txtBox;

	/// <summary>In letters of half the usual width.</summary>
	private int maxLength_;

	/// <summary>The longest name in pixels, for languages whose letters differ in width.</summary>
	private int maxWidth_;
	private char[] prohibition_ = ['/', '|', '<', '>'];

	/// <summary>What the player is asked for.</summary>
	private string itemName_ = "名前";
	private bool endMark_ = true;
	private bool trim_;
	private int inputMode_ = TextBox.KANA;

	/// <summary>What stood in the box at first, and what the caller gave for that.</summary>
	private string defaultText_;
	private string originalText_;

	private bool end_;
	private string result_;

	private Canvas bkCanvas_;

	/// <summary>The words on the soft keys before the panel was opened; null while the caller waits for the panel.</summary>
	private string[] bkSoftLabels_;
	private OnFinishMethod onFinishMethod_;

	public MainPanel()
	{
	}

	/// <inheritdoc cref="Init"/>
	public MainPanel(string label, string defaultText, int maxLength, int inputMode, string itemName) =>
		Init(label, defaultText, maxLength, inputMode, itemName);

	/// <param name="result">Null when the player went back.</param>
	public delegate void OnFinishMethod(string result);

	/// <param name="label">Says what the player is to type.</param>
	/// <param name="defaultText">What stands there at first.</param>
	/// <param name="maxLength">In letters of half the usual width.</param>
	/// <param name="inputMode">One of <see cref="TextBox"/>'s modes. All but kana are for codes: nothing stands around or after them.</param>
	/// <param name="itemName">What messages call the text; null for a name.</param>
	public void Init(string label, string defaultText, int maxLength, int inputMode, string itemName)
	{
		(maxLength_, inputMode_, originalText_) = (maxLength, inputMode, defaultText);
		itemName_ = itemName ?? itemName_;
		if (inputMode != TextBox.KANA)
			(endMark_, trim_) = (false, true);
		maxWidth_ = GetStringWidth(new string('w', Math.Max(maxLength, 0)));
		txtBox = new TextBox(Language.Japanese() ? defaultText : Cut(defaultText), 20, 1, inputMode);
		txtBox.SetInputMode(inputMode);
		txtBox.SetMaxLength(maxLength);
		defaultText_ = txtBox.GetText();
		btn = new Button("決定");
		Add(new Label(label));
		Add(txtBox);
		Add(btn);
		Add(new Button("戻る"));
	}

	/// <summary>Opens the panel, and waits until the player has closed it.</summary>
	/// <returns>The text, or null when the player went back.</returns>
	public virtual string Show(Canvas canvas)
	{
		bkSoftLabels_ = null;
		end_ = false;
		while (!end_)
			Show();
		return result_;
	}

	/// <summary>Opens the panel, and goes on.</summary>
	/// <param name="onFinishMethod">Gets the text; may be null.</param>
	public virtual void Show(Canvas canvas, OnFinishMethod onFinishMethod)
	{
		(bkCanvas_, onFinishMethod_) = (canvas, onFinishMethod);
		bkSoftLabels_ = [canvas.GetSoftLabel(0), canvas.GetSoftLabel(1), canvas.GetSoftLabel(2), canvas.GetSoftLabel(3)];
		canvas.SetSoftLabel("", "", null, null);
		canvas.UpdateSoftLabel();
		end_ = false;
		Start();
	}

	public void ReStart() => Start();

	/// <summary>Sets the letters that no text may have; null for none.</summary>
	public void SetProhibition(char[] words) => prohibition_ = [.. words ?? []];

	/// <summary>Sets what messages call the text.</summary>
	public void SetItemName(string name) => itemName_ = name;

	/// <summary>Does the text end with <see cref="Language.CONTROL_MARK"/>, so that nobody translates it?</summary>
	public void SetEndMark(bool enable) => endMark_ = enable;

	/// <summary>Are spaces around the text cut off?</summary>
	public void SetTrim(bool enable) => trim_ = enable;

	/// <summary>The width of a text in the usual font.</summary>
	public int GetStringWidth(string str) => new Font().StringWidth(str);

	public override void ComponentAction(Component component, int type, int param)
	{
		if (type != BUTTON_PRESSED)
			return;
		if (component == btn)
			Decide();
		else
		{
			(result_, end_) = (null, true);
			Canvas.GetInstance().SetInputGuard(100);
		}
		// Who waits for the panel opens it again himself.
		if (bkSoftLabels_ == null)
			return;
		if (!end_)
		{
			Start();
			return;
		}
		onFinishMethod_?.Invoke(result_);
		bkCanvas_.SetSoftLabel(bkSoftLabels_[0], bkSoftLabels_[1], bkSoftLabels_[2], bkSoftLabels_[3]);
	}

	private void Decide()
	{
		string text = txtBox.GetText().Replace('\n', ' ');
		if (trim_)
			text = text.Trim();
		if (GetRefusal(text) is { } refusal)
		{
			Dialog.Show(Dialog.DIALOG_WARNING, "ﾒｯｾｰｼﾞ", refusal);
			return;
		}
		end_ = true;
		result_ = text == defaultText_ ? originalText_ : text + Language.CONTROL_MARK;
		if (!endMark_)
			result_ = result_.TrimEnd(Language.CONTROL_MARK);
	}

	/// <summary>Why a text can't be taken; null if it can.</summary>
	private string GetRefusal(string text)
	{
		const string UNUSABLE = "システムの都合上 <0> は使えません";
		const string BREAKS_SAVES = "';";
		if (text.Contains(BREAKS_SAVES))
			return Fill(UNUSABLE, BREAKS_SAVES);
		if (!text.EnumerateRunes().Any(IsVisible))
			return Fill("<0>を入力して下さい", Language.LT(itemName_));
		if (text.IndexOfAny(prohibition_) >= 0)
			return Fill(UNUSABLE, string.Join(' ', prohibition_));
		if (!IsTooLong(text))
			return null;
		if (Config.DEBUG && inputMode_ == TextBox.NUMBER)
		{
			Log.Info("文字数を超えましたが無視します　※デバッグ版");
			return null;
		}
		if (!Language.Japanese())
			return Language.LT("内容を短くして下さい");
		return inputMode_ == TextBox.KANA
			? Fill("全角<0>文字以内にして下さい", $"{maxLength_ / 2}")
			: Fill("<0>文字以内にして下さい", $"{maxLength_}");
	}

	/// <summary>Would a player see the letter? The mark against translation is a control character, too.</summary>
	private static bool IsVisible(Rune letter) =>
		!Rune.IsWhiteSpace(letter) && Rune.GetUnicodeCategory(letter) is not (
			UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.NonSpacingMark or UnicodeCategory.OtherNotAssigned);

	private static string Fill(string message, string value) => Language.LT(message).Replace("<0>", value);

	private bool IsTooLong(string text) =>
		Language.Japanese() ? GetStringLength(text) > maxLength_ : GetStringWidth(text) > maxWidth_;

	/// <summary>The beginning of a text, as far as it fits.</summary>
	private string Cut(string text)
	{
		int length = text.Length;
		while (length > 0 && GetStringWidth(text[..length]) > maxWidth_)
			length--;
		return text[..length];
	}
}
