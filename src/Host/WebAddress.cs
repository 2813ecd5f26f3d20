using System;

namespace Host;

public static class WebAddress
{
	/// <summary>Is this a whole http or https address, and nothing that a browser or a system would run?</summary>
	public static bool IsSafe(string address) =>
		Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);
}
