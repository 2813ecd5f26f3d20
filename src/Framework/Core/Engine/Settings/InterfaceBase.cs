using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using java.lang;
using zorva.vessa.util;

namespace zorva.framework.host;

/// <summary>
/// A group of settings. Each has a value of its own, which a line "name = value" of a packaged file may change, and sets
/// something of the library or the framework.
/// </summary>
public abstract class InterfaceBase
{
	private const string FOLDER = "SerializedObjects/";

	private readonly List<ZorvaFrameworkFieldAccessor> fieldAccessors_ = [];

	protected InterfaceBase() => OnInitFieldAccessor();

	/// <summary>Reads the file, and makes all settings that the game is created with. A line that makes no sense changes nothing.</summary>
	public void OnCreate()
	{
		if (Machine.Current.Files.ReadContent(FOLDER + GetType().Name) is { } file)
		{
			foreach (string line in JString.New(file).TrimEnd().Split('\n'))
			{
				try
				{
					Read(line);
				}
				catch (FormatException e)
				{
					Log.Info($"{GetType().Name}: {line}", e);
				}
			}
		}
		InitField(true);
	}

	/// <summary>Takes over a line of the file.</summary>
	/// <exception cref="FormatException">It makes no sense.</exception>
	public void Read(string line)
	{
		string[] parts = line.Split('=', 2, StringSplitOptions.TrimEntries);
		ZorvaFrameworkFieldAccessor field = fieldAccessors_.Find(field => field.Name == parts[0])
			?? throw new FormatException($"there is no setting \"{parts[0]}\"");
		try
		{
			field.Read(parts.Length == 2 ? parts[1] : throw new FormatException());
		}
		catch (Exception e) when (e is FormatException or OverflowException)
		{
			throw new FormatException($"{field.Name} can't be \"{parts.ElementAtOrDefault(1)}\"", e);
		}
	}

	/// <summary>Makes the settings that wait until the game has been created.</summary>
	public void Start() => InitField(false);

	/// <summary>Adds the settings.</summary>
	protected abstract void OnInitFieldAccessor();

	/// <param name="name">Its name in the file.</param>
	/// <param name="value">Its value unless the file has another.</param>
	/// <param name="setMethod">Makes it.</param>
	/// <param name="onCreate">Make it before the game is created?</param>
	protected void Add<T>(string name, T value, Action<T> setMethod, bool onCreate = true) =>
		fieldAccessors_.Add(new ZorvaFrameworkFieldAccessor<T>(name, value, setMethod, onCreate));

	private void InitField(bool onCreate)
	{
		foreach (ZorvaFrameworkFieldAccessor field in fieldAccessors_)
		{
			if (field.OnCreate == onCreate)
				field.Set();
		}
	}
}
