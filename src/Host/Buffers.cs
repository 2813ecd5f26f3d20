/*
 * Names sets of buffers by bits: Colour | Depth is 3.
 */
using System;

namespace Host;

[Flags]
public enum Buffers
{
	None = 0,
	Colour = 1,
	Depth = 2,
	Stencil = 4,
	All = Colour | Depth | Stencil,
}
