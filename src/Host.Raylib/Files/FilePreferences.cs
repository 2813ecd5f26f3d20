using System;
using System.Buffers;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.Json;

namespace Host.Raylib;

/// <summary>
/// Preferences in one file of the player's folder. It is read and written value by value: the serialiser would take longer to find
/// out what a class holds than all else here, and isn't there when the game is packed.
/// </summary>
internal sealed class FilePreferences : PreferenceTable
{
	private const string FILE = "preferences.json";
	private const string DAMAGED_FILE = "preferences.damaged.json";

	private const string NUMBERS = "Numbers";
	private const string FRACTIONS = "Fractions";
	private const string TEXTS = "Texts";

	private readonly IFiles files_;

	public FilePreferences(IFiles files)
	{
		files_ = files;
		byte[]? bytes = null;
		Try(() => bytes = files.Read(FILE));
		if (bytes == null)
			return;
		try
		{
			Values = Read(bytes);
		}
		catch (Exception error) when (error is JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
		{
			Console.Error.WriteLine($"The preferences are damaged and start anew; the old ones are kept in {DAMAGED_FILE}. {error.Message}");
			Try(() => files.Write(DAMAGED_FILE, bytes));
		}
	}

	public override void Save()
	{
		ArrayBufferWriter<byte> bytes = new();
		using (Utf8JsonWriter writer = new(bytes, new JsonWriterOptions { Indented = true }))
		{
			writer.WriteStartObject();
			Write<int>(writer, NUMBERS, writer.WriteNumber);
			Write<float>(writer, FRACTIONS, (key, value) =>
			{
				if (float.IsFinite(value))
					writer.WriteNumber(key, value);
				else
					writer.WriteString(key, value.ToString(CultureInfo.InvariantCulture));
			});
			Write<string>(writer, TEXTS, writer.WriteString);
			writer.WriteEndObject();
		}
		Try(() => files_.Write(FILE, bytes.WrittenSpan));
	}

	/// <summary>Nobody is kept from playing by a full disk or a folder that he may not use: the preferences last until the game ends.</summary>
	private static void Try(Action access)
	{
		try
		{
			access();
		}
		catch (Exception error) when (error is IOException or UnauthorizedAccessException)
		{
			Console.Error.WriteLine(error.Message);
		}
	}

	private static Dictionary<string, object> Read(byte[] bytes)
	{
		using JsonDocument file = JsonDocument.Parse(bytes);
		Dictionary<string, object> values = [];
		foreach (JsonProperty entry in file.RootElement.GetProperty(NUMBERS).EnumerateObject())
			values[entry.Name] = entry.Value.GetInt32();
		foreach (JsonProperty entry in file.RootElement.GetProperty(FRACTIONS).EnumerateObject())
			values[entry.Name] = entry.Value.ValueKind == JsonValueKind.String
				? float.Parse(entry.Value.GetString()!, CultureInfo.InvariantCulture)
				: entry.Value.GetSingle();
		foreach (JsonProperty entry in file.RootElement.GetProperty(TEXTS).EnumerateObject())
			values[entry.Name] = entry.Value.GetString() ?? throw new JsonException($"{entry.Name} has no text");
		return values;
	}

	private void Write<T>(Utf8JsonWriter writer, string name, Action<string, T> write)
	{
		writer.WriteStartObject(name);
		foreach ((string key, object value) in Values.OrderBy(entry => entry.Key, StringComparer.Ordinal))
			if (value is T own)
				write(key, own);
		writer.WriteEndObject();
	}
}
