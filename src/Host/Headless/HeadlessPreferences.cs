/*
 * A preference table whose Save does nothing, so it writes nowhere.
 */
namespace Host.Headless;

public sealed class HeadlessPreferences : PreferenceTable
{
	public override void Save()
	{
	}
}
