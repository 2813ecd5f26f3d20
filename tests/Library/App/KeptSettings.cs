/*
 * Notes the public static fields of Config and the fix of JRandom when it is made, and writes them
 * back in Dispose, so a test may change them freely in between.
 */
using System;
using System.Collections.Generic;
using System.Reflection;
using java.util;
using zorva.common.cfg;

/// <summary>Puts all settings back as they were.</summary>
internal sealed class KeptSettings : IDisposable
{
	private readonly List<(FieldInfo Field, object? Value)> values_ = [];
	private readonly bool fixedRandom_ = JRandom.fix;

	public KeptSettings()
	{
		foreach (FieldInfo field in typeof(Config).GetFields(BindingFlags.Public | BindingFlags.Static))
		{
			// Constants cannot be set again, so they are left out. Of an object the reference is
			// kept: changes made inside it are not undone.
			if (!field.IsLiteral)
				values_.Add((field, field.GetValue(null)));
		}
	}

	public void Dispose()
	{
		values_.ForEach(kept => kept.Field.SetValue(null, kept.Value));
		JRandom.fix = fixedRandom_;
	}
}
