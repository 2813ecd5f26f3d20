namespace zorva.vessa.ui;

public partial class Image
{
	/// <summary>The atlas in which the picture belongs, or -1. It goes there when it is loaded.</summary>
	internal int imageAtlasId_ = -1;

	/// <summary>Its place there, or null.</summary>
	internal ImageAtlas.AtlasRegion atlasRegion_;

	public int ImageAtlasId => imageAtlasId_;

	/// <summary>Moves the picture into an atlas, or out of all for -1.</summary>
	public Result SetImageAtlasId(int id)
	{
		ImageAtlasManager manager = ImageAtlasManager.GetInstance();
		if (!manager.IsEnable())
			return Result.Failure;
		CheckUse();
		manager.AtlasToImage(this);
		imageAtlasId_ = id;
		if (id == -1)
			return Result.Success;
		return !HasPixels ? Result.Failure : manager.ImageToAtlas(id, this);
	}

	internal void SetAtlasRegion(ImageAtlas.AtlasRegion region)
	{
		atlasRegion_ = region;
		(Width, Height) = (region.Width, region.Height);
	}
}
