using System;

namespace zorva.vessa.ui;

/// <summary>How a phone shows the page of a <see cref="WebBox"/>; without any, in a browser of its own.</summary>
[Flags]
public enum WebBoxFlags
{
	None = 0,
	Old = 1,
	Embedded = 2,
}
