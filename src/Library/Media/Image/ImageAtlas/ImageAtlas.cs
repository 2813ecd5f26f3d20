using System.Collections.Generic;
using System.Linq;
using Host;

namespace zorva.vessa.ui;

/// <summary>
/// A large picture that holds the pixels of many small ones, so that these can be drawn together. It is filled while the
/// program runs, or comes ready made with a text that tells where everything is. Main thread only.
/// </summary>
public sealed partial class ImageAtlas
{
	private readonly int id_;

	/// <summary>Came the picture with everything in it?</summary>
	private readonly bool prebuilt_;

	private readonly Image imgAtlas_;
	private readonly AtlasMap map_;

	/// <summary>Every picture that belongs here, whether it is in or not.</summary>
	private readonly List<AtlasRegion> regions_ = [];

	/// <summary>Has anything moved since everything was packed?</summary>
	private bool change_;

	/// <summary>An empty atlas.</summary>
	public ImageAtlas(int id, int width, int height, Image.Filter filterMode)
		: this(id, new Image(Image.GetPowerOf2Value(width), Image.GetPowerOf2Value(height))) =>
		imgAtlas_.SetFilterMode(filterMode);

	/// <summary>A ready-made atlas.</summary>
	public ImageAtlas(int id, Image image, string hint, string[] excludeFiles)
		: this(id, image)
	{
		prebuilt_ = true;
		SetHint(hint, excludeFiles);
	}

	private ImageAtlas(int id, Image image)
	{
		id_ = id;
		imgAtlas_ = image;
		imgAtlas_.SetName("ImageAtlas" + id);
		map_ = new AtlasMap(image.Width, image.Height);
	}

	/// <summary>The pictures that there are, the highest and then widest first: they are packed best in this order.</summary>
	public static Image[] SortForAtlas(Image[] images) =>
		[.. images.Where(image => image != null).OrderByDescending(image =>
			image.imageAtlasId_ == -1 ? 0 : image.Height * 100 + image.Width)];

	public IReadOnlyList<AtlasRegion> Regions => regions_;

	public Image GetImage() => imgAtlas_;

	/// <summary>Pixels in all, pixels taken, pixels given back, pictures in all and pictures placed.</summary>
	public (int TotalPixels, int UsedPixels, int FragmentPixels, int TotalImages, int AtlasImages) GetAtlasInfo() =>
	(
		imgAtlas_.Width * imgAtlas_.Height,
		regions_.Where(region => region.IsValid()).Sum(region => region.Width * region.Height),
		map_.SpacePixels,
		regions_.Count,
		regions_.Count(region => region.IsValid())
	);

	/// <summary>Takes a picture in. One that doesn't fit belongs here all the same, but keeps its own pixels.</summary>
	public AtlasRegion ImageToAtlas(Image image)
	{
		if (image.atlasRegion_ == null)
			Pack(Add(image, image.Width, image.Height));
		return image.atlasRegion_;
	}

	/// <summary>Gives a picture its own pixels back and lets it go.</summary>
	public void AtlasToImage(Image image)
	{
		TakeOut(image.atlasRegion_);
		RemoveAtlas(image);
	}

	public void AtlasToImages()
	{
		while (regions_.Count > 0)
			AtlasToImage(regions_[^1].Image);
	}

	/// <summary>Lets a picture go, without its pixels.</summary>
	public void RemoveAtlas(Image image)
	{
		AtlasRegion region = image.atlasRegion_;
		if (region.IsValid())
			Free(region);
		regions_.Remove(region);
		image.atlasRegion_ = null;
		image.imageAtlasId_ = -1;
	}

	/// <summary>Packs everything anew, the highest pictures first, if anything has changed since.</summary>
	public void Compaction()
	{
		if (!change_)
			return;
		AtlasRegion[] regions =
			[.. regions_.Where(region => !region.Hint).OrderByDescending(region => region.Height * 100 + region.Width)];
		foreach (AtlasRegion region in regions.Where(region => region.IsValid()))
		{
			TakeOut(region);
			Free(region);
		}
		ResetMap();
		foreach (AtlasRegion region in regions)
			Pack(region);
		AtlasRegion[] over = [.. regions.Where(region => !region.IsValid())];
		if (over.Length > 0)
			map_.RaiseHeightMap();
		foreach (AtlasRegion region in over)
			Pack(region);
		change_ = false;
	}

	/// <inheritdoc cref="AtlasMap.RaiseHeightMap"/>
	public void RaiseHeightMap() => map_.RaiseHeightMap();

	/// <summary>The atlas as a PNG file.</summary>
	/// <param name="trim">Only as far right and down as there are pictures.</param>
	public byte[] GetPng(bool trim = false)
	{
		AtlasRegion[] placed = [.. regions_.Where(region => region.IsValid())];
		if (!trim || placed.Length == 0)
			return Machine.Current.Pictures.EncodePng(imgAtlas_.Picture ?? new Picture(imgAtlas_.Width, imgAtlas_.Height));
		int width = placed.Max(region => region.X + region.Width);
		int height = placed.Max(region => region.Y + region.Height);
		return Machine.Current.Pictures.EncodePng(
			new Picture(width, height, imgAtlas_.GetARGBPixels(0, 0, width, height, null, 0)));
	}

	/// <summary>Gives all pictures their own pixels back, and frees the atlas.</summary>
	public void Dispose()
	{
		AtlasToImages();
		imgAtlas_.Dispose();
	}

	private AtlasRegion Add(Image image, int width, int height)
	{
		AtlasRegion region = new(this, image, width, height);
		regions_.Add(region);
		image.SetAtlasRegion(region);
		return region;
	}

	private void Pack(AtlasRegion region)
	{
		if (hint_.Find(region.Image.GetFullName(), region.Width, region.Height) is { } hint)
		{
			region.Hint = true;
			if (hint.IsInside)
				PutIn(region, hint.X, hint.Y);
			return;
		}
		change_ = true;
		if (map_.Pack(region.Width, region.Height) is { } place)
			PutIn(region, place.X, place.Y);
	}

	private void PutIn(AtlasRegion region, int x, int y)
	{
		region.Image.KeepAlpha();
		imgAtlas_.Fill(x, y, region.Image.Picture);
		region.Image.Release();
		region.SetPlace(x, y);
	}

	/// <summary>Gives the picture of a region its own pixels back.</summary>
	private void TakeOut(AtlasRegion region)
	{
		if (region.IsValid())
			region.Image.SetPicture(new Picture(
				region.Width, region.Height, region.Image.GetARGBPixels(0, 0, region.Width, region.Height, null, 0)));
	}

	/// <summary>Frees a region's place. One that a hint keeps for the picture stays its own, with the pixels in it.</summary>
	private void Free(AtlasRegion region)
	{
		if (!region.Hint)
		{
			map_.Free(new PixelRect(region.X, region.Y, region.Width, region.Height));
			imgAtlas_.Clear(region.X, region.Y, region.Width, region.Height, 0);
			change_ = true;
		}
		region.SetPlace(-1, -1);
	}
}
