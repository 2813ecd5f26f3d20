using System;

namespace zorva.framework.data;

/// <summary>A cursor over the cells of a table's line.</summary>
public partial class DataPointer
{
	private readonly string[] splits_;

	public DataPointer(string source)
		: this(source.Split('\t')) =>
		Source = source;

	public DataPointer(string[] cells) => splits_ = cells;

	/// <summary>The line; null when only its cells are known.</summary>
	public string Source { get; private init; }

	/// <summary>The number of the cell that is read next. It may lie behind the last one.</summary>
	public int Position { get; private set; }
	public int Length => splits_.Length;
	public string Text => Position < Length ? splits_[Position] : throw new FormatException("The line has no such cell");

	public static DataPointer operator ++(DataPointer p)
	{
		p.Next(1);
		return p;
	}

	public static DataPointer operator --(DataPointer p)
	{
		p.Next(-1);
		return p;
	}

	/// <summary>A cursor of its own, so many cells further.</summary>
	public static DataPointer operator +(DataPointer p, int n)
	{
		DataPointer copy = p.Clone();
		copy.Next(n);
		return copy;
	}

	/// <summary>A cursor of its own, so many cells back.</summary>
	public static DataPointer operator -(DataPointer p, int n) => p + -n;

	public DataPointer Clone() => new(splits_) { Source = Source, Position = Position };

	public void Next(int step) => Position += step;

	/// <summary>The cell, or "[EOL]" behind the last one.</summary>
	public override string ToString() => Position < Length ? Text : "[EOL]";
}
