using System;

namespace Host;

/// <summary>The one machine of this process. The program sets it before anything else runs.</summary>
public static class Machine
{
	private static IMachine? current_;

	public static IMachine Current
	{
		get => current_ ?? throw new InvalidOperationException("No machine has been set");
		set => current_ = value;
	}
}
