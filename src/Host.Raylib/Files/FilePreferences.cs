using System;
using System.Collections.Generic;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Host.Raylib;

/// <summary>Preferences in one file of the player's folder.</summary>
internal sealed class FilePreferences : PreferenceTable
{
	private const string FILE = "preferences.json";
	private const string DAMAGED_FILE = "preferences.damaged.json";

	private static readonly JsonSerializerOptions FORMAT = new()
	{
		WriteIndented = true,
		RespectNullableAnnotations = true,
		RespectRequiredConstructorParameters = true,
		NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
	};

	private readonly IFiles files_;

	public FilePreferences(IFiles files)
	{
		files_ = files;
		if (files.Read(FILE) is not { } bytes)
			return;
		try
		{
			Stored stored = JsonSerializer.Deserialize<Stored>(bytes, FORMAT) ?? throw new JsonException("It is empty");
			foreach ((string key, int value) in stored.Numbers)
				Set(key, value);
			foreach ((string key, float value) in stored.Fractions)
				Set(key, value);
			foreach ((string key, string value) in stored.Texts)
				Set(key, value);
		}
		catch (JsonException error)
		{
			files.Write(DAMAGED_FILE, bytes);
			Console.Error.WriteLine($"The preferences are damaged and start anew; the old ones are kept in {DAMAGED_FILE}. {error.Message}");
		}
	}

	public override void Save()
	{
		Stored stored = new([], [], []);
		foreach ((string key, object value) in Values)
		{
			if (value is int number)
				stored.Numbers.Add(key, number);
			else if (value is float fraction)
				stored.Fractions.Add(key, fraction);
			else
				stored.Texts.Add(key, (string)value);
		}
		files_.Write(FILE, JsonSerializer.SerializeToUtf8Bytes(stored, FORMAT));
	}

	private sealed record Stored(
		SortedDictionary<string, int> Numbers, SortedDictionary<string, float> Fractions, SortedDictionary<string, string> Texts);
}
