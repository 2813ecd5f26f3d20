using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// What can't be loaded is reported, and its number stays empty. Wrong numbers among its options end the loading.
public partial class ResourceManager
{
	private const int IMAGE_NAMES = 1;
	private const int SEB_NAMES = 2;
	private const int SOUND_NAMES = 4;

	private int recordNameBits_ = IMAGE_NAMES | SEB_NAMES | SOUND_NAMES;

	/// <summary>Says what is given the name of its file: pictures for bit 0, sprites for bit 1, sounds for bit 2.</summary>
	public ResourceManager SetRecordNameBits(int bits)
	{
		recordNameBits_ = bits;
		return this;
	}

	public int GetRecordNameBits() => recordNameBits_;

	private Image LoadImage(JarInflater jar, (int RsId, int RcId)? record, string file, ImageOptions options)
	{
		try
		{
			Image image = LoadImageFile(jar, record, file, options);
			image.Resource = this;
			image.useBin_ = options.KeepsFile;
			image.renderQueue_ = options.RenderQueue;
			image.SetStandardResolution(options.StandardSize.Width, options.StandardSize.Height);
			if (image.atlasRegion_ == null)
				image.imageAtlasId_ = options.AtlasId;
			if ((recordNameBits_ & IMAGE_NAMES) != 0)
				image.SetName(file);
			if (jar.Exist(Image.GetOptionFile(file)))
				image.LoadOptimize(jar.GetData(Image.GetOptionFile(file)), img);
			return image;
		}
		catch (Exception e)
		{
			Log.Error("loadImageに失敗:" + file, e);
			hasGaps_ = true;
			return null;
		}
	}

	private Image LoadImageFile(JarInflater jar, (int RsId, int RcId)? record, string file, ImageOptions options)
	{
		if (record is var (rsId, rcId))
			return new Image(rsId, rcId, file, options.PaletteFile, options.Format, options.Filter);
		if (options is { IsPackagedFile: true, KeepsFile: false })
			return new Image(jar.GetDirectory() + file, options.PaletteFile, options.Format, options.Filter);
		byte[] data = jar.GetData(file);
		if (!options.KeepsFile && FindInAtlas(file, data) is { } image)
			return image;
		if (options.PaletteFile != null)
			data = Image.OverwritePaletteData(data, jar.GetData(options.PaletteFile));
		return options.KeepsFile
			? new Image(data, options.Format, options.Filter)
			: Image.LoadLater(data, options.Format, options.Filter);
	}

	private Image FindInAtlas(string file, byte[] data)
	{
		ImageAtlasManager atlases = ImageAtlasManager.GetInstance();
		if (!atlases.LoadAtlas)
			return null;
		return (folderName_ == null ? null : atlases.LoadImageFromAtlas(folderName_ + "/" + file, data))
			?? atlases.LoadImageFromAtlas(file, data);
	}

	/// <summary>Options: "u" turns the sprite round from left to right, "v" upside down, "c8" keeps eight records of each layer.</summary>
	/// <param name="loaded">The sprites that were loaded before, by their files. Those of one file share its frames.</param>
	private Seb LoadSeb(JarInflater jar, string file, string entry, Dictionary<string, Seb> loaded)
	{
		string[] options = [.. entry.Split(',', StringSplitOptions.TrimEntries).Skip(1)];
		int cache = options.Where(option => option.StartsWith('c')).Select(option => int.Parse(option.AsSpan(1))).LastOrDefault();
		try
		{
			Seb seb = loaded.TryGetValue(file, out Seb same) ? new Seb(same) : loaded[file] = new Seb(jar.GetData(file));
			seb.Resource = this;
			if ((recordNameBits_ & SEB_NAMES) != 0)
				seb.SetName(file);
			seb.Reverse(options.Any(option => option.StartsWith('u')), options.Any(option => option.StartsWith('v')));
			if (cache > 0)
				seb.SetCacheSize(cache);
			return seb;
		}
		catch (Exception e)
		{
			Log.Error("loadSebに失敗:" + file, e);
			hasGaps_ = true;
			return null;
		}
	}

	/// <summary>Only OGG files can be played; others leave their number empty. One that can't be loaded is silent.</summary>
	private SoundBase LoadSound(JarInflater jar, string file)
	{
		string name = Config.ConvertExtension(file.ToLowerInvariant());
		if (!name.EndsWith(".ogg", StringComparison.Ordinal))
			return null;
		SoundOGG sound;
		try
		{
			sound = SoundOGG.Load(jar.GetData(name) ?? throw new FileNotFoundException(null, name));
		}
		catch (Exception e)
		{
			Log.Error("loadSoundに失敗:" + name, e);
			LostSound ??= name;
			sound = SoundOGG.Load(null);
		}
		if ((recordNameBits_ & SOUND_NAMES) != 0)
			sound.SetName(name);
		return sound;
	}

	private void SendToAtlases() => IApplication.OnUiThread(() =>
	{
		foreach (IGrouping<int, Image> atlas in img.OfType<Image>().GroupBy(image => image.ImageAtlasId))
		{
			Image[] images = [.. atlas.Where(image => image.atlasRegion_ == null)];
			if (atlas.Key != -1 && images.Length > 0)
				ImageAtlasManager.GetInstance().ImageToAtlas(atlas.Key, -1, images, null);
		}
	});
}
