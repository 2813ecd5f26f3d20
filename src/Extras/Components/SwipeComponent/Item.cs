namespace zorva.framework.component;

public partial class SwipeComponent
{
	/// <summary>One of the things on a strip.</summary>
	public class Item : StripItem
	{
		/// <summary>Where it was last drawn, as <see cref="y_"/>.</summary>
		public int x_;
		public int y_;

		/// <summary>Its place among the items.</summary>
		public int Index { get; set; }

		/// <summary>Is it being drawn as the one that is pressed?</summary>
		public bool Focus { get; set; }

		public int Width { get; set; }
		public int Height { get; set; }

		/// <summary>Can it be chosen?</summary>
		public bool Enable { get; set; } = true;

		public bool Visible { get; set; } = true;

		/// <summary>How far from its place it is drawn, as <see cref="OffsetY"/>.</summary>
		public int OffsetX { get; set; }
		public int OffsetY { get; set; }
	}
}
