/*
 * Shows a text that is only read, wrapped to the width on offer. Measure breaks it into lines_ and
 * PaintContent draws those, so nothing appears before Measure has run.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Host.Boxes;

internal sealed class MessageBox : Box
{
	private List<string> lines_ = [];

	/// <param name="careful">Is the button that cancels chosen at first?</param>
	public MessageBox(IMachine machine, string title, string text, IReadOnlyList<string> buttons, int cancel, bool careful)
		: base(machine, title, buttons, cancel)
	{
		Text = text;
		if (careful)
			Focus = cancel;
	}

	public override string Text { get; }

	protected override (int Width, int Height) Measure(int width)
	{
		// Even an empty text gives one line, without which Max would throw.
		lines_ = Lines.Wrap(Text, width * Brush.Scale, letter => Machine.Glyphs.Get(letter.Value, TextSize).Advance);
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
			// If 4 of 10 lines fit, three are shown and "…" stands for the rest.
			string line = i == fitting - 1 && fitting < lines_.Count ? "…" : lines_[i];
			Brush.Write(line, area.X * Brush.Scale, area.Y * Brush.Scale + i * lineHeight, TextSize, Colours.INK);
		}
	}
}
