/*
 * Describes a made-up device and its user through values that a test can set before or during a
 * run. Addresses to be opened are only collected in a list.
 */
using System;
using System.Collections.Generic;

namespace Host.Headless;

public sealed class HeadlessSurroundings : ISurroundings
{
	public string Language { get; set; } = "ja";
	public string Country { get; set; } = "JP";
	public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.FindSystemTimeZoneById("Asia/Tokyo");
	public string DeviceModel { get; set; } = "Headless";
	public bool Online { get; set; } = true;
	public (int Percent, bool Charging) Battery { get; set; } = (100, false);
	public IReadOnlyList<string> Arguments { get; set; } = [];
	public string Clipboard { get; set; } = "";

	public bool HasBrowser { get; set; } = true;

	/// <summary>The addresses that were to be shown in the browser.</summary>
	public List<string> Opened { get; } = [];

	public bool OpenAddress(string address)
	{
		// The list gets the address as WebAddress.Check returns it, which is what a test must
		// compare with.
		if (!HasBrowser || WebAddress.Check(address) is not { } safe)
			return false;
		Opened.Add(safe);
		return true;
	}
}
