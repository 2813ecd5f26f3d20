using System;

namespace zorva.vessa.ui;

/// <summary>Which point of a box lies where it is placed: <see cref="Graphics"/>'s anchors under short names.</summary>
[Flags]
public enum Anchor
{
	Left = Graphics.ANCHOR_LEFT,
	Center = Graphics.ANCHOR_CENTER,
	Right = Graphics.ANCHOR_RIGHT,
	Top = Graphics.ANCHOR_TOP,
	Middle = Graphics.ANCHOR_MIDDLE,
	Bottom = Graphics.ANCHOR_BOTTOM,
}
