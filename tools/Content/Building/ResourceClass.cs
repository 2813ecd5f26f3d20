using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using Content.Sprites;
using R.Library;
using zorva.vessa.ui;

namespace Content.Building;

/// <summary>A class by which the code names the entries of a pack. Its constants are the list that the pack is held to.</summary>
/// <param name="type">The class.</param>
/// <param name="resource">Its property that holds the loaded pack.</param>
internal sealed class ResourceClass(Type type, PropertyInfo resource)
{
	private const string NAMESPACE = "R";

	/// <summary>Such a constant names a picture; all others name sprites or sounds, which have a property besides.</summary>
	private const string PICTURE = "IMG_";

	/// <summary>This program and those parts of the game that it uses.</summary>
	public static readonly Assembly[] Assemblies =
		[typeof(ResourceClass).Assembly, typeof(Zorvalib).Assembly, Assembly.Load("Framework"), Assembly.Load("Game")];

	/// <summary>The file or folder of the pack, without an ending.</summary>
	public string Pack { get; } = GetPack(type);

	/// <inheritdoc cref="Pack"/>
	public static string GetPack(Type type) => type.GetProperty("Folder")?.GetValue(null) as string ?? type.Name.ToLowerInvariant();

	/// <summary>All that name any entry.</summary>
	public static IEnumerable<ResourceClass> FindAll() =>
		from assembly in Assemblies
		from type in assembly.GetExportedTypes()
		where type.Namespace?.Split('.')[0] == NAMESPACE && type.GetProperties().Any(IsEntry)
		let resource = type.GetProperties().First(property => property.PropertyType == typeof(ResourceManager))
		select new ResourceClass(type, resource);

	/// <summary>The names of the entries that a pack lacks.</summary>
	public IEnumerable<string> FindMissing(string pack)
	{
		ResourceManager entries = new()
		{
			seb = Fill<Seb>(FindNamed(pack, PackFiles.SPRITES)),
			sound = Fill<SoundOGG>(FindNamed(pack, PackFiles.SOUNDS)),
		};
		Dictionary<int, string> pictures = PackFiles.ReadNames(pack, PackFiles.PICTURES);
		object? before = resource.GetValue(null);
		resource.SetValue(null, entries);
		try
		{
			return
			[
				.. type.GetProperties().Where(IsEntry).Where(IsMissing).Select(entry => $"{type.Name}.{entry.Name}"),
				.. type.GetFields()
					.Where(field => field.Name.StartsWith(PICTURE, StringComparison.Ordinal))
					.Where(field => !pictures.ContainsKey((int)field.GetRawConstantValue()!))
					.Select(field => $"{type.Name}.{field.Name}"),
			];
		}
		finally
		{
			resource.SetValue(null, before);
		}
	}

	/// <summary>The numbers of the entries that a list of a pack calls as the code does.</summary>
	private HashSet<int> FindNamed(string pack, string list) =>
	[
		.. from entry in PackFiles.ReadNames(pack, list)
			where entry.Key.Equals(type.GetField(entry.Value.ToUpperInvariant())?.GetRawConstantValue())
			select entry.Key,
	];

	private static bool IsEntry(PropertyInfo property) =>
		property.PropertyType == typeof(Seb) || property.PropertyType == typeof(SoundBase);

	private static bool IsMissing(PropertyInfo entry)
	{
		try
		{
			return entry.GetValue(null) == null;
		}
		catch (TargetInvocationException error) when (error.InnerException is IndexOutOfRangeException)
		{
			return true;
		}
	}

	/// <summary>Puts something into each place that has a number.</summary>
	private static T[] Fill<T>(HashSet<int> numbers)
		where T : class
	{
		T[] entries = new T[numbers.Count == 0 ? 0 : numbers.Max() + 1];
		T entry = (T)RuntimeHelpers.GetUninitializedObject(typeof(T));
		foreach (int number in numbers)
			entries[number] = entry;
		return entries;
	}
}
