using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Floor, shelves and goods of the shop.</summary>
public static class Schip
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
	public const int SHOPROAD03 = 31;
	public const int SHOPFLOOR_01D = 32;
	public const int CHARA_CLERK01 = 50;
	public const int CHARA_CLERK02 = 51;
	public const int CHARA_CLERK03 = 52;
	public const int SHOPPAY_05 = 54;
	public const int SHOPPAY_01 = 55;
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

	private static readonly Package package_ = new("schip", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.schip;
		set => data.Resource.schip = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Cardboard => seb[CARDBOARD];
	public static Seb Shoppay02Empty => seb[SHOPPAY_02_EMPTY];
	public static Seb Shoppay06Empty => seb[SHOPPAY_06_EMPTY];
	public static Seb Shoproad00 => seb[SHOPROAD00];
	public static Seb Shoproad01 => seb[SHOPROAD01];
	public static Seb Shoproad02 => seb[SHOPROAD02];
	public static Seb Shopwall => seb[SHOPWALL];
	public static Seb Shopdooe00 => seb[SHOPDOOE00];
	public static Seb Shopdoor00A => seb[SHOPDOOR00A];
	public static Seb Shopdoor00B => seb[SHOPDOOR00B];
	public static Seb Shoproad03 => seb[SHOPROAD03];
	public static Seb Shopfloor01D => seb[SHOPFLOOR_01D];
	public static Seb CharaClerk01 => seb[CHARA_CLERK01];
	public static Seb CharaClerk02 => seb[CHARA_CLERK02];
	public static Seb CharaClerk03 => seb[CHARA_CLERK03];
	public static Seb Shoppay05 => seb[SHOPPAY_05];
	public static Seb Shoppay01 => seb[SHOPPAY_01];
	public static Seb ShopGoods01 => seb[SHOP_GOODS01];
	public static Seb ShopGoods02 => seb[SHOP_GOODS02];
	public static Seb ShopGoods03 => seb[SHOP_GOODS03];
	public static Seb ShopGoods04 => seb[SHOP_GOODS04];
	public static Seb ShopGoods05 => seb[SHOP_GOODS05];
	public static Seb ShopGoods06 => seb[SHOP_GOODS06];
	public static Seb ShopGoods07 => seb[SHOP_GOODS07];
	public static Seb ShopGoods08 => seb[SHOP_GOODS08];
	public static Seb Shopdeco01 => seb[SHOPDECO_01];
	public static Seb Shopdeco02 => seb[SHOPDECO_02];
	public static Seb Shopdeco03 => seb[SHOPDECO_03];
	public static Seb Shopdeco04 => seb[SHOPDECO_04];
	public static Seb Shopdeco05 => seb[SHOPDECO_05];
	public static Seb Shopdeco06 => seb[SHOPDECO_06];
	public static Seb Shopdeco07 => seb[SHOPDECO_07];
	public static Seb Shoppay02 => seb[SHOPPAY_02];
	public static Seb Shoppay03 => seb[SHOPPAY_03];
	public static Seb Shopgate0A => seb[SHOPGATE_0A];
	public static Seb Shopguard01A => seb[SHOPGUARD_01A];
	public static Seb Shoplstep01B => seb[SHOPLSTEP_01B];
	public static Seb ShopGoods09 => seb[SHOP_GOODS09];
	public static Seb ShopGoods10 => seb[SHOP_GOODS10];
	public static Seb ShopGoods11 => seb[SHOP_GOODS11];
	public static Seb ShopGoods12 => seb[SHOP_GOODS12];
	public static Seb ShopGoods13 => seb[SHOP_GOODS13];
	public static Seb ShopGoods14 => seb[SHOP_GOODS14];
	public static Seb ShopGoods15 => seb[SHOP_GOODS15];
	public static Seb ShopGoods16 => seb[SHOP_GOODS16];
	public static Seb ShopGoods17 => seb[SHOP_GOODS17];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.schip, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.schip);

	public static JarInflater Open() => package_.Open();
}
