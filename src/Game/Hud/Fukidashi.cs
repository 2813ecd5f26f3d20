/*
 * Registers the fixed stock of short texts for speech balloons and keeps the number that each
 * registration returns. The field initializers do all the work: they run together, from top to
 * bottom, at the latest when one of the fields is first read. Each goes through the private
 * Regist, which fills in the usual colour and style and hands the text on to the base class. Other
 * code then names a text by its field, or by the bare number where it comes from a table.
 */
using zorva.framework.component;
using zorva.framework.world.objects;
using zorva.vessa.ui;

namespace ui;

/// <summary>What visitors say. Tables name the words by their numbers, which follow from the order of the fields.</summary>
public class Fukidashi : ZvFukidashi
{
	/// <summary>
	/// New words belong at the end of the list. One put in between, or a sorting of the fields,
	/// would shift the numbers of all that follow, and tables would then show the wrong words
	/// without any error. The numbers are set at run time, so they can't serve as case labels or
	/// default arguments.
	/// </summary>
	public static readonly int KORENISIYOU = Regist("これにしよう");
	public static readonly int OYASUMI = Regist("おやすみ");
	public static readonly int FOO = Regist("ふー");
	public static readonly int SORE = Regist("それ!!");
	public static readonly int HELLO = Regist("こんにちは");
	public static readonly int KANRYO = Regist("完了");
	public static readonly int MATANE = Regist("またね!");
	public static readonly int ZZZ = Regist("ZZZ");
	public static readonly int OHAYOU = Regist("おはよう");
	public static readonly int ARIGATOU = Regist("ありがとう");
	public static readonly int YOROSHIKU = Regist("よろしく");
	public static readonly int GANBARUZO = Regist("頑張るぞ");
	/// <summary>
	/// Not the same entry as FOO, whose text ends in a long vowel mark instead of a small letter.
	/// </summary>
	public static readonly int HUU = Regist("ふぅ");
	public static readonly int MOGUMOGU = Regist("ﾓｸﾞﾓｸﾞ");
	public static readonly int OHO = Regist("おお！");
	public static readonly int SAYONARA = Regist("さよなら");
	public static readonly int DOKIDOKI = Regist("ﾄﾞｷﾄﾞｷ");
	public static readonly int SUBARASHII = Regist("すばらしい！");
	public static readonly int YAHHO = Regist("ﾔｯﾎｰ");
	public static readonly int KYOROKYORO = Regist("ｷｮﾛｷｮﾛ");
	public static readonly int UMAI = Regist("うまい！");
	public static readonly int TANOSHII = Regist("楽しい！");
	public static readonly int SAIKOU = Regist("最高！");
	public static readonly int HUMUHUMU = Regist("ふむふむ");
	public static readonly int YATTA = Regist("やったー");
	public static readonly int NARUHODO = Regist("なるほど");
	public static readonly int RUNRUN = Regist("ﾙﾝﾙﾝ♪");
	public static readonly int TANOSHIKATTA = Regist("楽しかった");
	public static readonly int MATAKURUNE = Regist("また来るね");
	public static readonly int RARARA = Regist("ﾗﾗﾗ♪");
	public static readonly int SUTEKI = Regist("すてき！");
	public static readonly int OMOSHIROI = Regist("面白い！");
	public static readonly int SUGOI = Regist("すごい！");
	public static readonly int IIKANZI = Regist("いい感じ");
	public static readonly int JUNNTYOU = Regist("順調♪");
	/// <summary>
	/// Red in place of the default blue, as for the other two pieces of bad news, MICHIGANAI and
	/// MANSHITSU.
	/// </summary>
	public static readonly int STAGE_GAAN = Regist("ｶﾞｰﾝ…", Balloon.Colors.Red);
	public static readonly int GANBARIMASU = Regist("頑張ります");
	public static readonly int MICHIGANAI = Regist("道がない", Balloon.Colors.Red);
	public static readonly int UUNN = Regist("うーん");
	public static readonly int PATYAPATYA = Regist("ﾊﾟﾁｬﾊﾟﾁｬ");
	public static readonly int UTTORI = Regist("うっとり");
	public static readonly int OISHIKATTA = Regist("美味しかった");
	public static readonly int HOSHIMITTSU = Regist("星3つ!");
	public static readonly int MANZOKU = Regist("満足");
	public static readonly int IYASARERU = Regist("癒される…");
	public static readonly int OHUKURONOAZI = Regist("おふくろの味");
	public static readonly int IINAGAMEDA = Regist("いい眺め");
	public static readonly int WAI = Regist("ﾜｰｲ");
	public static readonly int YOKATTA = Regist("よかった！");
	public static readonly int GOKUGOKU = Regist("ゴクゴク");
	public static readonly int AMAI = Regist("甘ーい!!");
	public static readonly int ESSAHOSSA = Regist("ｴｯｻﾎｯｻ");
	public static readonly int IDOUHANI = Regist("移動範囲");
	public static readonly int TEN = Regist("・・・");
	public static readonly int OKATADUKE = Regist("お片付け");
	public static readonly int TYAPUTYAPU = Regist("ﾁｬﾌﾟﾁｬﾌﾟ");
	/// <summary>
	/// Differs from KORENISIYOU in its text as well as in the spelling of its name, so the two
	/// can't be swapped.
	/// </summary>
	public static readonly int KORENISHIYO = Regist("これにしよ！");
	public static readonly int SUYASUYA = Regist("すやすや…");
	public static readonly int KIREI = Regist("キレイ！");
	public static readonly int OMEDETOU = Regist("おめでとう!!");
	public static readonly int ONNPU = Regist("♪");
	public static readonly int EI = Regist("えい!!");
	public static readonly int OSANPO = Regist("お散歩");
	public static readonly int WANWAN = Regist("ワンワン");
	public static readonly int SHINHAKKEN = Regist("発見!!");
	public static readonly int WAKUWAKU = Regist("ﾜｸﾜｸ");
	public static readonly int KAISAITYUU = Regist("開催中!!");
	public static readonly int MOZOMOZO = Regist("モゾモゾ");
	public static readonly int YOISYO = Regist("よいしょ");
	public static readonly int ATATAKAI = Regist("暖かい…");
	public static readonly int KAEROU = Regist("帰ろう…");
	public static readonly int OISISOU = Regist("美味しそう");
	public static readonly int OKAWARI = Regist("おかわり!!");
	public static readonly int HIGATSUITA = Regist("火が付いた!!");
	public static readonly int KANSEI = Regist("完成♪");
	public static readonly int YOYAKU = Regist("予約");
	/// <summary>
	/// The only entry that sets a style too: its balloon is red and shakes.
	/// </summary>
	public static readonly int MANSHITSU = Regist("満室", Balloon.Colors.Red, BalloonObject.Styles.Shake);

	/// <summary>
	/// Calls with one to three arguments land here, because C# prefers a fitting method of the
	/// class itself to an inherited one. The call inside passes four, which this method can't take,
	/// so it reaches the base class and doesn't recurse. Keep that fourth argument: without it the
	/// method would call itself without end.
	/// </summary>
	private static int Regist(
		string text, Balloon.Colors color = Balloon.Colors.Blue, BalloonObject.Styles style = BalloonObject.Styles.Normal) =>
		Regist(text, color, style, 0);
}
