/*
 * Holds one named setting: its current value, the setter that applies it, and whether that happens
 * before the game is created. InterfaceBase finds it by Name, lets Read replace the default with
 * parsed text, and later calls Set. The base class hides the value's type, so that settings of
 * different types fit in one list.
 */
using System;
using System.Text.RegularExpressions;
using zorva.vessa.type;

namespace zorva.framework.host;

/// <summary>One setting of an <see cref="InterfaceBase"/>.</summary>
internal abstract partial class ZorvaFrameworkFieldAccessor(string name, bool onCreate)
{
	public string Name => name;

	/// <summary>Is it made before the game is created?</summary>
	public bool OnCreate => onCreate;

	/// <summary>Takes over a value from the file.</summary>
	public abstract void Read(string text);

	/// <summary>Makes the setting.</summary>
	public abstract void Set();

	/// <summary>Choices are told by their names.</summary>
	protected static object Parse(Type type, string text) => type switch
	{
		_ when type == typeof(int) => int.Parse(text),
		_ when type == typeof(float) => float.Parse(text),
		_ when type == typeof(bool) => bool.Parse(text),
		_ when type == typeof(string) => text,
		_ when type == typeof(Color) => new Color(int.Parse(text)),
		_ when type == typeof(RectF) => ParseRect(text),
		_ when type.IsEnum && Enum.IsDefined(type, text) => Enum.Parse(type, text),
		_ => throw new FormatException("No such value"),
	};

	/// <summary>
	/// Expects x, y, width and height in this order, without signs: "x:0, y:0, width:320,
	/// height:240" gives RectF(0, 0, 320, 240).
	/// </summary>
	private static RectF ParseRect(string text)
	{
		Match match = Rectangle().Match(text);
		return match.Success
			? new RectF(Number(1), Number(2), Number(3), Number(4))
			: throw new FormatException("No rectangle");

		float Number(int group) => float.Parse(match.Groups[group].Value);
	}

	[GeneratedRegex(@"x\s*:\s*([0-9.]+).*y\s*:\s*([0-9.]+).*width\s*:\s*([0-9.]+).*height\s*:\s*([0-9.]+)")]
	private static partial Regex Rectangle();
}

/// <inheritdoc/>
internal sealed class ZorvaFrameworkFieldAccessor<T>(string name, T value, Action<T> setMethod, bool onCreate)
	: ZorvaFrameworkFieldAccessor(name, onCreate)
{
	private T value_ = value;

	/// <summary>
	/// Parse chooses by the same T, so the cast fits. If it throws, the former value stays; of
	/// several valid lines for one name, the last wins.
	/// </summary>
	public override void Read(string text) => value_ = (T)Parse(typeof(T), text);

	public override void Set() => setMethod(value_);
}
