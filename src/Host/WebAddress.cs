using System;

namespace Host;

public static class WebAddress
{
	/// <summary>A whole http or https address in its plain escaped form; null for anything else.</summary>
	public static string? Check(string address) =>
		Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)
			? uri.AbsoluteUri
			: null;
}
