using System;
using System.Collections.Generic;
using System.Linq;

namespace Host.Boxes;

internal sealed class MessageBox(IMachine machine, string title, string text, IReadOnlyList<string> buttons, int cancel)
	: Box(machine, title, buttons, cancel)
{
	private List<string> lines_ = [];

	public override string Text => text;

	protected override (int Width, int Height) Measure(int width)
	{
		lines_ = Lines.Wrap(text, width * Brush.Scale, letter => Machine.Glyphs.Get(letter.Value, TextSize).Advance);
		return (
			ToPainted(lines_.Max(line => Brush.Measure(line, TextSize))),
			ToPainted(lines_.Count * Machine.Glyphs.LineHeight(TextSize)));
	}

	protected override void PaintContent(PixelRect area)
	{
		int lineHeight = Machine.Glyphs.LineHeight(TextSize);
		int fitting = Math.Min(lines_.Count, area.Height * Brush.Scale / lineHeight);
		for (int i = 0; i < fitting; i++)
		{
			string line = i == fitting - 1 && fitting < lines_.Count ? "…" : lines_[i];
			Brush.Write(line, area.X * Brush.Scale, area.Y * Brush.Scale + i * lineHeight, TextSize, Colours.INK);
		}
	}
}
