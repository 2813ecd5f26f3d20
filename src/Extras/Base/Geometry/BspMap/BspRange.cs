namespace zorva.vessa.util;

/// <summary>The columns and rows of buckets from the first to the last.</summary>
public record struct BspRange(int X1, int Y1, int X2, int Y2)
{
	public readonly bool Contains(int column, int row) => X1 <= column && column <= X2 && Y1 <= row && row <= Y2;
}
