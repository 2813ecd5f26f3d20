using zorva.common.cfg;

namespace zorva.vessa.io;

/// <summary>Requests to the online services.</summary>
public static class Http
{
	/// <summary>The address as it is asked for: encrypted, if the build says so.</summary>
	public static string GetHttpsUrl(string url) => Config.HTTPS ? url.Replace("http://", "https://") : url;
}
