using zorva.vessa.ui;

namespace zorva.framework.map;

public partial class LightMap
{
	/// <summary>A colour in the making, whose parts may be any numbers.</summary>
	public class ColorElement
	{
		public int a;
		public int r;
		public int g;
		public int b;

		public void Set(int r, int g, int b, int a = 255) => (this.r, this.g, this.b, this.a) = (r, g, b, a);

		public void Set(ColorElement color) => Set(color.r, color.g, color.b, color.a);

		/// <summary>Adds to it, and makes it opaque.</summary>
		public void Add(int r, int g, int b) => Set(this.r + r, this.g + g, this.b + b);

		public void Add(int r, int g, int b, int a) => Set(this.r + r, this.g + g, this.b + b, this.a + a);

		/// <summary>Cuts all parts off at 0 and 255.</summary>
		public int GetArgbColor()
		{
			(a, r, g, b) = (int.Clamp(a, 0, 255), int.Clamp(r, 0, 255), int.Clamp(g, 0, 255), int.Clamp(b, 0, 255));
			return Graphics.GetColorOfRGB(r, g, b, a);
		}

		public override string ToString() => $"ARGB({a},{r},{g},{b})";
	}
}
