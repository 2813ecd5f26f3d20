using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>Marks and effects on the map.</summary>
public static class Game
{
	public const int FRAME2 = 1;
	public const int DESTRUCT = 2;
	public const int DESTRUCT_RUN = 5;
	public const int CHECK_IN = 7;
	public const int BUILD_COMMAND = 10;
	public const int CHANGE = 12;
	public const int KAMIHUBUKI = 13;
	public const int SAKANA00 = 15;
	public const int SAKANA01 = 16;
	public const int SAKANA02 = 17;
	public const int LIGHT00 = 24;
	public const int STR_KANSEI = 25;
	public const int EFFECT_FAILED = 27;
	public const int EFFECT_BUILD05 = 29;
	public const int RANGE = 43;
	public const int TOUCH_ARROW = 45;
	public const int TOUCH_SCR_BAR = 46;
	public const int TOUCH_SCR_ARROW = 47;
	public const int EFFECT_TENANTUSE01 = 48;
	public const int EFFECT02 = 51;
	public const int EFFECT03 = 52;
	public const int EFFECT03R = 53;
	public const int EFFECT03D = 54;
	public const int EFFECT03C = 55;
	public const int FIREWORKS2 = 61;
	public const int FIREWORKS = 62;
	public const int FIREWORKS_RISING = 63;
	public const int EXPAND = 64;
	public const int LAMP = 65;
	public const int TENKI_YUKI = 70;
	public const int BLUE_RANGE = 73;
	public const int RED_RANGE = 74;
	public const int YELLOW_RANGE = 75;
	public const int TIP_MONEY = 76;
	public const int SUCCESS = 77;
	public const int FAILURE = 78;
	public const int SALESBUTTON = 79;

	private static readonly Package package_ = new("game", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.game;
		set => data.Resource.game = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb Frame2 => seb[FRAME2];
	public static Seb Destruct => seb[DESTRUCT];
	public static Seb DestructRun => seb[DESTRUCT_RUN];
	public static Seb CheckIn => seb[CHECK_IN];
	public static Seb BuildCommand => seb[BUILD_COMMAND];
	public static Seb Change => seb[CHANGE];
	public static Seb Kamihubuki => seb[KAMIHUBUKI];
	public static Seb Sakana00 => seb[SAKANA00];
	public static Seb Sakana01 => seb[SAKANA01];
	public static Seb Sakana02 => seb[SAKANA02];
	public static Seb Light00 => seb[LIGHT00];
	public static Seb StrKansei => seb[STR_KANSEI];
	public static Seb EffectFailed => seb[EFFECT_FAILED];
	public static Seb EffectBuild05 => seb[EFFECT_BUILD05];
	public static Seb Range => seb[RANGE];
	public static Seb TouchArrow => seb[TOUCH_ARROW];
	public static Seb TouchScrBar => seb[TOUCH_SCR_BAR];
	public static Seb TouchScrArrow => seb[TOUCH_SCR_ARROW];
	public static Seb EffectTenantuse01 => seb[EFFECT_TENANTUSE01];
	public static Seb Effect02 => seb[EFFECT02];
	public static Seb Effect03 => seb[EFFECT03];
	public static Seb Effect03R => seb[EFFECT03R];
	public static Seb Effect03D => seb[EFFECT03D];
	public static Seb Effect03C => seb[EFFECT03C];
	public static Seb Fireworks2 => seb[FIREWORKS2];
	public static Seb Fireworks => seb[FIREWORKS];
	public static Seb FireworksRising => seb[FIREWORKS_RISING];
	public static Seb Expand => seb[EXPAND];
	public static Seb Lamp => seb[LAMP];
	public static Seb TenkiYuki => seb[TENKI_YUKI];
	public static Seb BlueRange => seb[BLUE_RANGE];
	public static Seb RedRange => seb[RED_RANGE];
	public static Seb YellowRange => seb[YELLOW_RANGE];
	public static Seb TipMoney => seb[TIP_MONEY];
	public static Seb Success => seb[SUCCESS];
	public static Seb Failure => seb[FAILURE];
	public static Seb Salesbutton => seb[SALESBUTTON];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.game, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.game);

	public static JarInflater Open() => package_.Open();
}
