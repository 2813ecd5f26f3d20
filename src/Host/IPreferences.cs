namespace Host;

/// <summary>Small values by name that outlive the program. Changes are kept in memory until <see cref="Save"/>.</summary>
public interface IPreferences
{
	bool Has(string key);
	int GetInt(string key, int missing = 0);
	float GetFloat(string key, float missing = 0);
	string? GetText(string key, string? missing = null);
	void Set(string key, int value);
	void Set(string key, float value);
	void Set(string key, string value);
	void Delete(string key);
	void DeleteAll();
	void Save();
}
