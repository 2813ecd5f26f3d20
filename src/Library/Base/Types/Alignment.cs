namespace zorva.vessa.type;

/// <summary>The side of the screen that something sits on.</summary>
public enum Alignment
{
	None,
	Left,
	Top,
	Right,
	Bottom,
}
