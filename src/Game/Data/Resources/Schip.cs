/*
 * Ties names to entry numbers of the schip package, through which the shop's pictures are looked
 * up once the package is loaded. A value must change together with the package, or the name shows
 * another picture. The numbers have gaps, such as 3 to 22, and a shared prefix doesn't mean that
 * entries are neighbours.
 */
namespace R;

/// <summary>Floor, shelves and goods of the shop.</summary>
[Package("schip")]
public static partial class Schip
{
	public const int CARDBOARD = 1;
	public const int SHOPPAY_02_EMPTY = 2;
	public const int SHOPPAY_06_EMPTY = 23;
	public const int SHOPROAD00 = 24;
	public const int SHOPROAD01 = 25;
	public const int SHOPROAD02 = 26;
	public const int SHOPWALL = 27;
	public const int SHOPDOOE00 = 28;
	public const int SHOPDOOR00A = 29;
	public const int SHOPDOOR00B = 30;
	/// <summary>
	/// Apart from the other roads, which end at 26, since the wall and the doors take 27 to 30.
	/// </summary>
	public const int SHOPROAD03 = 31;
	public const int SHOPFLOOR_01D = 32;
	public const int CHARA_CLERK01 = 50;
	public const int CHARA_CLERK02 = 51;
	public const int CHARA_CLERK03 = 52;
	public const int SHOPPAY_05 = 54;
	public const int SHOPPAY_01 = 55;
	/// <summary>
	/// Goods 01 to 08 are their number plus 55. That ends with 63: 09 is 105, and 10 to 17 are
	/// their number plus 100, so a loop over all goods can't count up from here.
	/// </summary>
	public const int SHOP_GOODS01 = 56;
	public const int SHOP_GOODS02 = 57;
	public const int SHOP_GOODS03 = 58;
	public const int SHOP_GOODS04 = 59;
	public const int SHOP_GOODS05 = 60;
	public const int SHOP_GOODS06 = 61;
	public const int SHOP_GOODS07 = 62;
	public const int SHOP_GOODS08 = 63;
	public const int SHOPDECO_01 = 64;
	public const int SHOPDECO_02 = 65;
	public const int SHOPDECO_03 = 66;
	public const int SHOPDECO_04 = 67;
	public const int SHOPDECO_05 = 68;
	public const int SHOPDECO_06 = 69;
	public const int SHOPDECO_07 = 70;
	public const int SHOPPAY_02 = 71;
	public const int SHOPPAY_03 = 72;
	public const int SHOPGATE_0A = 73;
	public const int SHOPGUARD_01A = 74;
	public const int SHOPLSTEP_01B = 104;
	public const int SHOP_GOODS09 = 105;
	public const int SHOP_GOODS10 = 110;
	public const int SHOP_GOODS11 = 111;
	public const int SHOP_GOODS12 = 112;
	public const int SHOP_GOODS13 = 113;
	public const int SHOP_GOODS14 = 114;
	public const int SHOP_GOODS15 = 115;
	public const int SHOP_GOODS16 = 116;
	public const int SHOP_GOODS17 = 117;
}
