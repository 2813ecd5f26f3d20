using System;
using System.Linq;
using zorva.vessa.util;

namespace zorva.vessa.ui;

public sealed partial class ImageAtlas
{
	private AtlasHint hint_ = AtlasHint.None;

	/// <summary>The text that tells where everything in this atlas is.</summary>
	public string GetHint()
	{
		AtlasRegion[] named = [.. regions_.Where(region => !string.IsNullOrEmpty(region.Image.GetName()))];
		if (named.Length < regions_.Count)
			Log.Info("GetHint : 名前が設定されてないイメージがあります");
		return new AtlasHint(map_.HeightMap.ToArray(), named.Select(region => new AtlasHint.Region(
			region.Image.GetFullName(), region.X, region.Y, region.Width, region.Height, region.Image.GetAlphaType()))).ToString();
	}

	/// <summary>Empties the atlas, and keeps the places that such a text tells for their pictures.</summary>
	/// <param name="data">One that is damaged, or doesn't fit the atlas, counts for nothing.</param>
	/// <param name="excludeFiles">Names of pictures that it is ignored for, with or without ".png".</param>
	public void SetHint(string data, params string[] excludeFiles)
	{
		try
		{
			hint_ = AtlasHint.Parse(data, excludeFiles);
			Reset();
		}
		catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or IndexOutOfRangeException)
		{
			Log.Info($"ImageAtlas.SetHint: {e.Message}");
			hint_ = AtlasHint.None;
			Reset();
		}
	}

	/// <summary>A picture of a ready-made atlas; null when it has none of that name and size.</summary>
	/// <param name="data">The picture file, which tells the size.</param>
	public Image LoadImageFromAtlas(string file, byte[] data)
	{
		(int width, int height) = Image.GetAreaSize(data);
		if (!prebuilt_ || hint_.Find(file, width, height) is not { IsInside: true } hint)
			return null;
		Image image = new() { imageAtlasId_ = id_ };
		image.SetName(file);
		image.SetAlphaType(hint.AlphaType);
		AtlasRegion region = Add(image, width, height);
		region.Hint = true;
		region.SetPlace(hint.X, hint.Y);
		return image;
	}

	/// <summary>Lets all pictures go. Those that can load again do so, and come back, when they are next drawn.</summary>
	private void Reset()
	{
		foreach (AtlasRegion region in regions_)
		{
			if (!region.Image.IsReloadable)
				TakeOut(region);
			region.Image.atlasRegion_ = null;
		}
		regions_.Clear();
		ResetMap();
		change_ = false;
	}

	/// <summary>Frees all places but those that a hint keeps.</summary>
	private void ResetMap()
	{
		map_.Reset();
		foreach (AtlasHint.Region region in hint_.Regions)
			if (region.IsInside)
				map_.Regist(region.Place);
		hint_.HeightMap.AsSpan(0, Math.Min(hint_.HeightMap.Length, map_.HeightMap.Length)).CopyTo(map_.HeightMap);
	}
}
