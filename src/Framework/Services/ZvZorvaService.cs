using zorva.vessa.system;

namespace zorva.framework.system;

/// <summary>The online service of games.</summary>
public class ZvZorvaService : ZorvaBase
{
	private static ZvZorvaService instance_;

	public static string DefaultDevHost { get; set; }
	public static string DefaultPubHost { get; set; }
	public static NetworkLevels DefaultNetworkLevel { get; set; }

	/// <summary>Does the boot form start the service?</summary>
	public static bool AutoConnect { get; set; }

	public static new ZvZorvaService GetInstance() => instance_ ??= (ZvZorvaService)ZorvaEngine.Types.ZorvaService.Create();
}
