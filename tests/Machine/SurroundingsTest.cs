/*
 * Checks what the program learns from the system and asks of it: the locale, the battery's charge
 * and opening an address in the browser. Files in a temporary folder take the place of the
 * system's battery files and of its xdg-open command.
 */
using System;
using System.IO;
using System.Runtime.Versioning;
using Host.Raylib;
using Xunit;

namespace Tests;

public class SurroundingsTest
{
	/// <summary>
	/// Encoding, script and modifier are dropped and the case is put right. C, POSIX and a missing
	/// name fall back to English without a country.
	/// </summary>
	[Theory]
	[InlineData("ja_JP.UTF-8", "ja", "JP")]
	[InlineData("en", "en", "")]
	[InlineData("pt-br", "pt", "BR")]
	[InlineData("zh-Hans-CN", "zh", "CN")]
	[InlineData("sr_RS@latin", "sr", "RS")]
	[InlineData("C.UTF-8", "en", "")]
	[InlineData("POSIX", "en", "")]
	[InlineData(null, "en", "")]
	public void ALocaleIsALanguageAndACountry(string? name, string language, string country) =>
		Assert.Equal(new Locale(language, country), Locale.Parse(name));

	/// <summary>
	/// Whatever is no battery, or has no capacity file, counts as 100 percent and not charging.
	/// </summary>
	[Theory]
	[InlineData("Battery", "57", "Charging", 57, true)]
	[InlineData("Battery", "100", "Full", 100, false)]
	[InlineData("Battery", "57", "Discharging", 57, false)]
	[InlineData("Mains", "3", "Charging", 100, false)]
	[InlineData("Battery", null, "Charging", 100, false)]
	public void ABatteryTellsItsCharge(string type, string? capacity, string status, int percent, bool charging)
	{
		Assert.SkipUnless(OperatingSystem.IsLinux(), "Other systems have no such files");
		using TemporaryFolder folder = new();
		folder.Put("BAT0/type", type + "\n");
		folder.Put("BAT0/status", status + "\n");
		if (capacity != null)
			folder.Put("BAT0/capacity", capacity + "\n");
		Assert.Equal((percent, charging), new Battery(folder.Path).State);
	}

	[Fact]
	[UnsupportedOSPlatform("windows")]
	public void AnAddressReachesTheBrowserInOnePieceOrNotAtAll()
	{
		Assert.SkipUnless(OperatingSystem.IsLinux(), "Stands in for the browser by a script");
		using TemporaryFolder folder = new();
		string opened = Path.Combine(folder.Path, "opened");
		// The script writes a bar after each argument, so an address that was split up would show
		// more than one bar.
		string browser = folder.Put("xdg-open", $"#!/bin/sh\nprintf '%s|' \"$@\" >> {opened}\n");
		File.SetUnixFileMode(browser, UnixFileMode.UserRead | UnixFileMode.UserExecute);
		string? path = Environment.GetEnvironmentVariable("PATH");
		// With this folder as the whole search path, no real browser can be started. The script
		// still runs, as it names its shell by the full path.
		Environment.SetEnvironmentVariable("PATH", folder.Path);
		try
		{
			SystemSurroundings surroundings = new([], null);
			Assert.True(surroundings.OpenAddress("https://example.org/a b?c=1&d=$(touch x);\"'"));
			Assert.False(surroundings.OpenAddress("file:///etc/passwd"));
			Assert.False(surroundings.OpenAddress("--help"));
			Assert.False(surroundings.OpenAddress("example.org"));
			// One entry in the file also proves that the three refused addresses never reached the
			// script.
			Assert.Equal("https://example.org/a%20b?c=1&d=$(touch%20x);%22'|", File.ReadAllText(opened));
			File.Delete(browser);
			Assert.False(surroundings.OpenAddress("https://example.org/"));
		}
		finally
		{
			// The variable belongs to the whole process, so it is put back even if an assertion
			// fails.
			Environment.SetEnvironmentVariable("PATH", path);
		}
	}
}
