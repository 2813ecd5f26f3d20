using System;
using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>Layers of a sprite's frame that lie at the same depth among the things of a map.</summary>
public class DepthInfo(Seb seb)
{
	// A depth line in depthLines.
	public const int DLINE_X1 = 0;
	public const int DLINE_Y1 = 1;
	public const int DLINE_X2 = 2;
	public const int DLINE_Y2 = 3;
	public const int DLINE_SIZE = 4;

	public Seb seb_ = seb;

	/// <summary>In steps of <see cref="scale"/>.</summary>
	public int depth;

	/// <summary>The point that tells the depth where the map knows one for every point.</summary>
	public int x;
	public int y;
	public int scale = 1;

	/// <summary>The first layer.</summary>
	public int start;

	/// <summary>Number of layers.</summary>
	public int length;

	/// <summary>Is the depth that of everything without a depth of its own?</summary>
	public bool isDefaultDepth;

	/// <summary>One or two lines, or null without any.</summary>
	public int[] depthLines;

	private Rect bound_;

	public int GetLast() => start + length - 1;

	public void SetBoundingRect(int x, int y, int width, int height) => bound_ = new Rect(x, y, width, height);

	/// <summary>X, y, width and height of what the layers show, with the sprite's origin at a point.</summary>
	public int[] GetBoundingRect(int x, int y) =>
	[
		(seb_.IsFlipHorizontal() ? SebData.Flip(bound_.X, bound_.Width) : bound_.X) + x,
		(seb_.IsFlipVertical() ? SebData.Flip(bound_.Y, bound_.Height) : bound_.Y) + y,
		bound_.Width,
		bound_.Height,
	];

	/// <summary>Takes the lines of a marker: its source and its size are the ways from its position to their ends.</summary>
	public void CreateDepthLines(int[] sp, int scale)
	{
		bool first = (sp[Seb.SP_U], sp[Seb.SP_V]) != (0, 0);
		bool second = (sp[Seb.SP_W], sp[Seb.SP_H]) != (0, 0);
		depthLines = new int[first && second ? 2 * DLINE_SIZE : DLINE_SIZE];
		Span<int> lines = depthLines;
		if (first)
			SetLine(lines, sp[Seb.SP_U], sp[Seb.SP_V]);
		if (second)
			SetLine(lines[^DLINE_SIZE..], sp[Seb.SP_W], sp[Seb.SP_H]);

		void SetLine(Span<int> line, int width, int height)
		{
			line[DLINE_X1] = sp[Seb.SP_TRANS_X];
			line[DLINE_Y1] = sp[Seb.SP_TRANS_Y] * scale;
			line[DLINE_X2] = sp[Seb.SP_TRANS_X] + width;
			line[DLINE_Y2] = (sp[Seb.SP_TRANS_Y] + height) * scale;
		}
	}
}
