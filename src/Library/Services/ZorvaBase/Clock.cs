using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

// What the servers tell without a login.
public abstract partial class ZorvaBase
{
	/// <summary>Milliseconds between two steps of the trusted clock on a phone.</summary>
	private const int CLOCK_PRECISION = 10;

	/// <summary>Sets the trusted clock by the server's; without a service, by the device's own.</summary>
	public void ConnectTime() => ClockTime.SetTime(long.Parse(CgiTime()), CLOCK_PRECISION);

	/// <summary>The server's time in milliseconds since 1970-01-01 UTC.</summary>
	public string CgiTime() => OfflineMode ? JSystem.CurrentTimeMillis().ToString() : Ask("time.php");

	/// <summary>Finds out which is the newest version of the game.</summary>
	public void ConnectVersion() => latestVersion_ = int.Parse(CgiVersion());

	/// <summary>The newest version, times 100.</summary>
	public string CgiVersion() => OfflineMode ? "100" : Ask("version.php");

	private string Ask(string cgi) => JString.New(HttpConnect(MakeUrl(cgi), null, true));
}
