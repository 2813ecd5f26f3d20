namespace zorva.vessa.ui;

public partial class ImageAtlas
{
	/// <summary>A picture's place in an atlas.</summary>
	public sealed class AtlasRegion(ImageAtlas atlas, Image image, int width, int height)
	{
		public ImageAtlas Atlas { get; } = atlas;
		public Image Image { get; } = image;

		/// <summary>-1, as Y, while the picture isn't in.</summary>
		public int X { get; private set; } = -1;
		public int Y { get; private set; } = -1;
		public int Width { get; } = width;
		public int Height { get; } = height;

		/// <summary>Is there a hint for the picture, which gives it a place of its own or keeps it out?</summary>
		public bool Hint { get; internal set; }

		/// <summary>Are the picture's pixels in the atlas?</summary>
		public bool IsValid() => X != -1;

		internal void SetPlace(int x, int y) => (X, Y) = (x, y);
	}
}
