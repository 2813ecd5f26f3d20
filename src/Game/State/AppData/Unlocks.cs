using System;
using data;

namespace ui;

// What the story has opened so far.
public partial class AppData
{
	public bool IsOpen => CheckAlreadyEvent(EventData.ID_CAMPJYOU_OPEN);

	/// <summary>May visitors come, and does the clock run?</summary>
	public bool IsCustomerAppear => IsOpen;
	public bool IsEnableMenuKenkyuu => CheckAlreadyEvent(EventData.ID_KENKYUU_OPEN);
	public bool IsOpenShop => CheckAlreadyEvent(EventData.ID_SHOP_KAITEN);
	[Obsolete("Nothing in the game calls this. IsOpenShop tells.")]
	public bool IsEnableMenuShop => IsOpenShop;

	/// <summary>Tours.</summary>
	public bool IsOpenSyoutai => CheckAlreadyEvent(EventData.ID_SYOUTAI_OPEN);
	public bool IsEnableMenuZisseki => CheckAlreadyEvent(EventData.ID_ZISSEKI_DOUNYUU);

	/// <summary>Hills and rivers can be changed.</summary>
	public bool IsEnableOkaKawa => CheckAlreadyEvent(EventData.ID_OKA_KAWA);
}
