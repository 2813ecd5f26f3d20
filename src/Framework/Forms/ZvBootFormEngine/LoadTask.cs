using System;

namespace zorva.framework.form;

public partial class ZvBootFormEngine
{
	/// <summary>Parts of the framework that start while the game loads.</summary>
	public enum SystemLoadings
	{
		/// <summary>The online service.</summary>
		ZorvaService = 1,
	}

	/// <summary>Something to load.</summary>
	/// <param name="Name">For the log.</param>
	/// <param name="Load">Does it, on the thread that loads.</param>
	/// <param name="Order">Lower ones come first; the same ones in the order in which they are added.</param>
	public sealed record LoadTask(string Name, Action Load, int Order)
	{
		/// <summary>The part of the framework that starts; null for what the game loads.</summary>
		public SystemLoadings? SystemLoading { get; init; }

		/// <summary>Its share of the progress.</summary>
		public int Weight { get; set; } = 1;
	}
}
