namespace zorva.vessa.ui;

/// <summary>A large picture that holds the pixels of many small ones.</summary>
public class ImageAtlas(Image imgAtlas)
{
	public Image GetImage() => imgAtlas;

	/// <summary>The place of one picture.</summary>
	public class AtlasRegion
	{
		public ImageAtlas Atlas;
		public Image Image;
		public int X;
		public int Y;
		public int Width;
		public int Height;
		public bool Valid;

		/// <summary>Are the picture's pixels there?</summary>
		public bool IsValid() => Valid;
	}
}
