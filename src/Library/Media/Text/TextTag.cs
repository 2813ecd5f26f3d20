using System;
using System.Globalization;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>A mark in a text that changes how it goes on, or stands for a picture.</summary>
/// <param name="Kind">What it does.</param>
/// <param name="End">Index behind it.</param>
internal readonly record struct TextTag(TextTag.Kinds Kind, int End)
{
	/// <summary>How far from its beginning a tag ends at most.</summary>
	private const int LONGEST = 32;

	private static readonly (string Start, Kinds Kind)[] TAG =
	[
		("<co=", Kinds.Color), ("</co>", Kinds.EndColor),
		("<si=", Kinds.Size), ("</si>", Kinds.EndSize),
		("<st=", Kinds.Style), ("</st>", Kinds.EndStyle),
		("<bl=", Kinds.Blink), ("</bl>", Kinds.EndBlink),
		("<po=", Kinds.Position),
		("<pic=", Kinds.Pictograph),
		("<bo=", Kinds.Border), ("</bo>", Kinds.EndBorder),
		("<btn=", Kinds.Button),
	];

	/// <summary>The last damaged tag, which is told once.</summary>
	private static string damaged_;

	public enum Kinds
	{
		/// <summary>An ordinary letter.</summary>
		None,

		/// <summary>A bracket whose other one is too far away: it takes no room.</summary>
		Open,
		Color,
		EndColor,
		Size,
		EndSize,
		Style,
		EndStyle,
		Blink,
		EndBlink,
		Position,
		Border,
		EndBorder,
		Pictograph,
		Button,
	}

	/// <summary>A size, a style, a period in frames, or an opaque colour.</summary>
	public int Value { get; private init; }

	/// <summary>Letters that stand for sides.</summary>
	public string Sides { get; private init; }

	/// <summary>The picture that it stands for, or null.</summary>
	public TextIcon Icon { get; private init; }

	/// <summary>Reads the tag at an index, if one begins there.</summary>
	public static TextTag Find(string text, int at)
	{
		int end = text[at] == '<' ? text.IndexOf('>', at) : -1;
		if (end < 0)
			return default;
		if (end - at > LONGEST)
			return new TextTag(Kinds.Open, at + 1);
		ReadOnlySpan<char> tag = text.AsSpan(at..(end + 1));
		foreach ((string start, Kinds kind) in TAG)
		{
			if (tag.StartsWith(start, StringComparison.Ordinal))
				return new TextTag(kind, end + 1).Read(tag);
		}
		return default;
	}

	private TextTag Read(ReadOnlySpan<char> tag)
	{
		ReadOnlySpan<char> argument = tag[(tag.IndexOf('=') + 1)..^1];
		switch (Kind)
		{
			case Kinds.Color or Kinds.Border:
				return this with { Value = TextLayout.ReplaceColor(ReadColor(argument)) };
			case Kinds.Position:
				return this with { Sides = argument.ToString() };
			case Kinds.Pictograph or Kinds.Button:
				string[] pieces = StringUtil.Split(argument.ToString(), ",");
				TextIcon icon = Kind == Kinds.Button ? ButtonIcon.Create(pieces) : PictographIcon.Create(pieces);
				if (icon != null)
					return this with { Icon = icon };
				if (!tag.SequenceEqual(damaged_))
					Log.Info($"The tag {damaged_ = tag.ToString()} is damaged, so it is shown as it is");
				return default;
			default:
				return this with { Value = ReadNumber(argument) };
		}
	}

	/// <summary>Six hexadecimal digits, or red, green and blue from 0 to 255. What can't be read is black.</summary>
	private static int ReadColor(ReadOnlySpan<char> text)
	{
		if (int.TryParse(text, NumberStyles.HexNumber, null, out int rgb) && rgb != 0)
			return rgb | Graphics.BLACK;
		Span<int> parts = [0, 0, 0];
		int count = 0;
		foreach (Range part in text.Split(','))
		{
			if (count < parts.Length)
				parts[count++] = ReadNumber(text[part]);
		}
		return Graphics.GetColorOfRGB(parts[0], parts[1], parts[2]);
	}

	/// <summary>0 for what is no number.</summary>
	private static int ReadNumber(ReadOnlySpan<char> text) => int.TryParse(text, out int number) ? number : 0;
}
