using System.Collections.Generic;

namespace Host.Headless;

public sealed class HeadlessPreferences : PreferenceTable
{
	private Dictionary<string, object> saved_ = [];

	public override void Save() => saved_ = new Dictionary<string, object>(Values);

	/// <summary>Falls back to what was last saved, as after a crash.</summary>
	public void Reload() => Values = new Dictionary<string, object>(saved_);
}
