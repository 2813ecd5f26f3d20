using System;

namespace ui;

// What the story has opened so far.
public partial class AppData
{
	public bool IsOpen => throw new NotImplementedException();
	public bool IsCustomerAppear => throw new NotImplementedException();
	public bool IsEnableMenuKenkyuu => throw new NotImplementedException();
	public bool IsOpenShop => throw new NotImplementedException();
	public bool IsEnableMenuShop => throw new NotImplementedException();

	/// <summary>Tours.</summary>
	public bool IsOpenSyoutai => throw new NotImplementedException();
	public bool IsEnableMenuZisseki => throw new NotImplementedException();

	/// <summary>Hills and rivers can be changed.</summary>
	public bool IsEnableOkaKawa => throw new NotImplementedException();
}
