/*
 * Registers soft keys by their Japanese labels, beside those inherited from ZvSoftLabel. The
 * fields are filled once, in the order written.
 */
using zorva.framework.form;

namespace form;

/// <summary>The game's own words for the soft keys.</summary>
public class Soft : ZvSoftLabel
{
	public static readonly SoftButton ALL = Regist("全て");
	public static readonly SoftButton HINT = Regist("ヒント");
	public static readonly SoftButton SORT = Regist("順番");
	public static readonly SoftButton DICTIONARY = Regist("辞典");
	public static readonly SoftButton INFO = Regist("情報");
	public static readonly SoftButton ICHIRAN = Regist("一覧");
	/// <summary>
	/// Half-width kana, here and in CAMP: a search for the full-width spelling misses them.
	/// </summary>
	public static readonly SoftButton SHOP = Regist("ｼｮｯﾌﾟ");
	public static readonly SoftButton CAMP = Regist("ｷｬﾝﾌﾟ場");
	public static readonly SoftButton DOUBUTSU = Regist("動物");
}
