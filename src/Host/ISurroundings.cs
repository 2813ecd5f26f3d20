using System;
using System.Collections.Generic;

namespace Host;

/// <summary>What the system tells of the player and the computer, and the few things it does for the game.</summary>
public interface ISurroundings
{
	/// <summary>Two small letters, such as "ja".</summary>
	string Language { get; }

	/// <summary>Two capital letters, such as "JP"; empty when the system names no country.</summary>
	string Country { get; }
	TimeZoneInfo Zone { get; }
	string DeviceModel { get; }

	/// <summary>Is the computer on any network?</summary>
	bool Online { get; }

	/// <summary>How full the battery is, and whether it is being charged. A computer without one counts as full.</summary>
	(int Percent, bool Charging) Battery { get; }
	IReadOnlyList<string> Arguments { get; }

	/// <summary>The text that was last copied, in whatever program; empty when there is none.</summary>
	string Clipboard { get; set; }

	/// <summary>Shows an address in the player's browser. False for anything but http and https, or when no browser took it.</summary>
	bool OpenAddress(string address);
}
