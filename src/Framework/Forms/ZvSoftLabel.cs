using System.Collections.Generic;
using zorva.vessa.ui;

namespace zorva.framework.form;

/// <summary>
/// The words for the soft keys. They are numbered as they are registered, the game's behind these, and translated where they
/// are drawn.
/// </summary>
public class ZvSoftLabel
{
	private static readonly Dictionary<int, SoftButton> labels_ = [];

	/// <summary>No word at all.</summary>
	public static readonly SoftButton EMPTY = Regist(null);

	/// <summary>A key without a word on it.</summary>
	public static readonly SoftButton NONE = Regist("");
	public static readonly SoftButton KETTEI = Regist("決定");
	public static readonly SoftButton SYURYOU = Regist("終了");
	public static readonly SoftButton MODORU = Regist("戻る");
	public static readonly SoftButton HAI = Regist("はい");
	public static readonly SoftButton IIE = Regist("いいえ");
	public static readonly SoftButton KAKUNIN = Regist("確認");
	public static readonly SoftButton SAVE = Regist("セーブ");
	public static readonly SoftButton MENU = Regist("メニュー");
	public static readonly SoftButton MY = Regist("自分");
	public static readonly SoftButton HIGH_RANK = Regist("上位");
	public static readonly SoftButton SITE = Regist("ｻｲﾄ");
	public static readonly SoftButton HOSOKU = Regist("捕捉");
	public static readonly SoftButton KAIZYO = Regist("解除");
	public static readonly SoftButton SYOUSAI = Regist("詳細");
	public static readonly SoftButton HAZUSU = Regist("外す");
	public static readonly SoftButton KAIMEI = Regist("改名");
	public static readonly SoftButton SKIP = Regist("スキップ");
	public static readonly SoftButton PASSWORD = Regist("ﾊﾟｽﾜｰﾄﾞ");
	public static readonly SoftButton RENAME = KAIMEI;
	public static readonly SoftButton ABORT = Regist("中止");
	public static readonly SoftButton CANCEL = Regist("ｷｬﾝｾﾙ");
	public static readonly SoftButton CLOSE = Regist("閉じる");
	public static readonly SoftButton RESET = Regist("ﾘｾｯﾄ");
	public static readonly SoftButton ROTATE = Regist("回転");
	public static readonly SoftButton RANKING = Regist("ﾗﾝｷﾝｸﾞ");
	public static readonly SoftButton KIRIKAE = Regist("切替");
	public static readonly SoftButton UPDATE = Regist("更新");
	public static readonly SoftButton KIYAKU = Regist("規約");
	public static readonly SoftButton RESTORE = Regist("復元");
	public static readonly SoftButton UEHE = Regist("上へ");
	public static readonly SoftButton KANSEI = Regist("完成");
	public static readonly SoftButton KANRYOU = Regist("完了");
	public static readonly SoftButton HELP = Regist("ヘルプ");

	/// <summary>In which the pad writes them.</summary>
	public static int LabelColor { get; set; }

	public static string Left => Canvas.GetInstance().GetSoftLabelL();
	public static string Right => Canvas.GetInstance().GetSoftLabelR();

	/// <summary>The button of a word, which is new if nobody registered the word before.</summary>
	public static SoftButton Regist(string label)
	{
		foreach (SoftButton known in labels_.Values)
		{
			if (known.Name == label)
				return known;
		}
		// The one without a word has no number of its own.
		SoftButton button = new(label == null ? -1 : labels_.Count - 1, label);
		labels_.Add(button.Id, button);
		return button;
	}

	public static SoftButton Get(int labelId) => labels_[labelId];

	/// <summary>Puts a word on one soft key.</summary>
	/// <param name="type">0 to 3.</param>
	public static void SetSoftLabel(int type, int labelId) => Canvas.GetInstance().SetSoftLabel(type, Get(labelId).Name);

	public static void SetSoftLabel(int sk1, int sk2, int sk3, int sk4) =>
		Canvas.GetInstance().SetSoftLabel(Get(sk1).Name, Get(sk2).Name, Get(sk3).Name, Get(sk4).Name);

	/// <summary>Was a soft key with this word just pressed?</summary>
	/// <param name="key">A key that does the same while the word is shown; 0 for none.</param>
	public static bool IsPushSoftLabel(int labelId, int key)
	{
		Canvas canvas = Canvas.GetInstance();
		for (int i = Canvas.SOFT_KEY_1; i <= Canvas.SOFT_KEY_4; i++)
		{
			if (canvas.GetSoftLabel(i) == Get(labelId).Name
				&& (canvas.CheckKeyPulse(Canvas.KEY_SOFT1 << i) || key != 0 && canvas.CheckKeyPulse(key)))
				return true;
		}
		return false;
	}

	/// <summary>Is this word on a soft key?</summary>
	public static bool IsShowSoftLabel(int labelId)
	{
		for (int i = Canvas.SOFT_KEY_1; i <= Canvas.SOFT_KEY_4; i++)
		{
			if (Canvas.GetInstance().GetSoftLabel(i) == Get(labelId).Name)
				return true;
		}
		return false;
	}

	/// <summary>Presses all soft keys with this word.</summary>
	public static void PushSoftLabel(int labelId)
	{
		Canvas canvas = Canvas.GetInstance();
		for (int i = Canvas.SOFT_KEY_1; i <= Canvas.SOFT_KEY_4; i++)
		{
			if (canvas.GetSoftLabel(i) == Get(labelId).Name)
				canvas.KeyClick(Canvas.KEY_SOFT1 << i);
		}
	}
}
