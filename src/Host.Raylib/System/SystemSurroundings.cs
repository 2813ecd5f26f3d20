using System;
using System.Collections.Generic;
using System.ComponentModel;
using System.Diagnostics;
using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using static Raylib_cs.Raylib;

namespace Host.Raylib;

/// <param name="arguments">Those of the program.</param>
/// <param name="locale">Takes the place of the system's own.</param>
internal sealed class SystemSurroundings(IReadOnlyList<string> arguments, string? locale) : ISurroundings
{
	/// <summary>Milliseconds in which a system without a browser says so.</summary>
	private const int REFUSAL = 500;

	private readonly Battery battery_ = new();
	private readonly Locale locale_ = locale == null ? Locale.OfSystem() : Locale.Parse(locale);

	public string Language => locale_.Language;
	public string Country => locale_.Country;
	public TimeZoneInfo Zone => TimeZoneInfo.Local;
	public string DeviceModel => RuntimeInformation.OSDescription;
	public bool Online => NetworkInterface.GetIsNetworkAvailable();
	public (int Percent, bool Charging) Battery => battery_.State;
	public IReadOnlyList<string> Arguments => arguments;

	public string Clipboard
	{
		get => GetClipboardText_();
		set => SetClipboardText(value);
	}

	public bool OpenAddress(string address)
	{
		if (WebAddress.Check(address) is not { } safe)
			return false;
		// Only Windows itself takes an address; elsewhere a program does, as one argument that nothing takes apart.
		ProcessStartInfo start = OperatingSystem.IsWindows()
			? new ProcessStartInfo(safe) { UseShellExecute = true }
			: new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [safe]);
		try
		{
			using Process? browser = Process.Start(start);
			return browser == null || !browser.WaitForExit(REFUSAL) || browser.ExitCode == 0;
		}
		catch (Win32Exception)
		{
			return false;
		}
	}
}
