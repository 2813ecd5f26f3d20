using System;
using Host;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>
/// Says how a picture is put together from pieces of pictures. It is cut into the blocks of a grid, or else has an entry for
/// each rectangle that may be drawn of it; the pieces of either lie on top of each other in their order.
/// </summary>
public sealed class PackedBlocks
{
	/// <summary>Stands in the place of the blocks' width when there is no grid.</summary>
	private const int NO_GRID = 0xFF;

	/// <summary>By rows in a grid.</summary>
	private readonly Piece[][] pieces_;
	private readonly PixelRect[] entries_ = [];

	/// <param name="stream">The packed form.</param>
	/// <param name="images">The pictures that the pieces refer to, or null.</param>
	public PackedBlocks(InputStream stream, Image[] images)
	{
		Images = images ?? [];
		int first = StreamUtil.ReadUnsignedByte(stream);
		IsGrid = first != NO_GRID;
		if (!IsGrid)
			entries_ = new PixelRect[StreamUtil.ReadByte(stream)];
		else
		{
			BlockWidth = first;
			BlockHeight = StreamUtil.ReadUnsignedByte(stream);
			WidthNum = StreamUtil.ReadByte(stream);
			HeightNum = StreamUtil.ReadByte(stream);
		}
		pieces_ = new Piece[IsGrid ? WidthNum * HeightNum : entries_.Length][];
		for (int i = 0; i < pieces_.Length; i++)
		{
			pieces_[i] = new Piece[StreamUtil.ReadByte(stream)];
			if (!IsGrid)
				entries_[i] = new PixelRect(Byte(), Byte(), Byte(), Byte());
			for (int piece = 0; piece < pieces_[i].Length; piece++)
				pieces_[i][piece] = new Piece(Short(), Short(), Short(), Short(), Short(), Short(), Short());
		}

		int Byte() => StreamUtil.ReadUnsignedByte(stream);
		int Short() => StreamUtil.ReadShort(stream);
	}

	/// <summary>A rectangle of one of the pictures, and where its top left corner goes in the block.</summary>
	/// <param name="Ref">Which of <see cref="Images"/>, or -1 for the picture that is put together.</param>
	public readonly record struct Piece(int Ref, int X, int Y, int SrcX, int SrcY, int SrcW, int SrcH);

	public Image[] Images { get; }

	/// <summary>Is the picture cut into blocks, and not given by entries?</summary>
	public bool IsGrid { get; }

	/// <summary>In pixels.</summary>
	public int BlockWidth { get; }
	public int BlockHeight { get; }

	/// <summary>Blocks across and down.</summary>
	public int WidthNum { get; }
	public int HeightNum { get; }

	/// <summary>The pieces of a block of the grid; none outside of it.</summary>
	public Piece[] GetOptimize(int bx, int by) =>
		bx >= 0 && bx < WidthNum && by >= 0 && by < HeightNum ? pieces_[by * WidthNum + bx] : [];

	/// <summary>The pieces of the entry for just this rectangle; none without one.</summary>
	public Piece[] GetOptimizeSeb(PixelRect source)
	{
		int entry = Array.IndexOf(entries_, source);
		return entry < 0 ? [] : pieces_[entry];
	}
}
