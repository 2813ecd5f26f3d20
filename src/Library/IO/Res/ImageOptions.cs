using System;
using System.Linq;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>What a package's list says of a picture behind the name of its file.</summary>
internal sealed record ImageOptions
{
	/// <summary>"bin": keep the file's bytes, and decode them when the picture is first drawn.</summary>
	public bool KeepsFile { get; private init; }

	/// <summary>"res": read the packaged file when the picture is first drawn.</summary>
	public bool IsPackagedFile { get; private init; }

	/// <summary>"pt", "bi" or "tri".</summary>
	public Image.Filter Filter { get; private init; } = Image.Filter.Default;

	/// <summary>"24", "565", "32" or "4444".</summary>
	public Image.Format Format { get; private init; } = Image.Format.Default;

	/// <summary>"name.pal": colours that replace those of a GIF; null for none.</summary>
	public string PaletteFile { get; private init; }

	/// <summary>"q+1": added to the number that orders what is drawn.</summary>
	public int RenderQueue { get; private init; }

	/// <summary>"@" or "@1": the atlas in which the picture belongs; -1 for none.</summary>
	public int AtlasId { get; private init; } = -1;

	/// <summary>"480x320": the size at which it is drawn, 0 for its own. With "e" in front it counts only in English.</summary>
	public (int Width, int Height) StandardSize { get; private init; }

	/// <param name="entry">The file's name and the options, with commas between them.</param>
	public static ImageOptions Parse(string entry) =>
		entry.Split(',', StringSplitOptions.TrimEntries).Skip(1).Aggregate(
			new ImageOptions(),
			(options, option) => options.With(option) ?? options.Ignore(entry));

	/// <summary>Null for an option that isn't known.</summary>
	private ImageOptions With(string option) => option.ToLowerInvariant() switch
	{
		"bin" => this with { KeepsFile = true },
		"res" => this with { IsPackagedFile = true },
		"pt" => this with { Filter = Image.Filter.Point },
		"bi" => this with { Filter = Image.Filter.Bilinear },
		"tri" => this with { Filter = Image.Filter.Trilinear },
		"24" => this with { Format = Image.Format.RGB24 },
		"565" => this with { Format = Image.Format.RGB565 },
		"32" => this with { Format = Image.Format.ARGB32 },
		"4444" => this with { Format = Image.Format.ARGB4444 },
		"@" => this with { AtlasId = 0 },
		['@', .. string id] => this with { AtlasId = int.Parse(id) },
		['q', '+' or '-', ..] => this with { RenderQueue = int.Parse(option.AsSpan(1)) },
		var name when name.EndsWith(".pal", StringComparison.Ordinal) => this with { PaletteFile = option },
		['e', .. string size] when size.Contains('x') => Language.English() ? WithSize(size) : this,
		var size when size.Contains('x') => WithSize(size),
		_ => null,
	};

	private ImageOptions WithSize(string size)
	{
		string[] sides = size.Split('x');
		return this with { StandardSize = (int.Parse(sides[0]), int.Parse(sides[1])) };
	}

	private ImageOptions Ignore(string entry)
	{
		Log.Info("ｲﾒｰｼﾞのｵﾌﾟｼｮﾝが[bin][res][pt][bi][tri][24][32][565][4444][*.pal][q][@]のどれにも当てはまりません:" + entry);
		return this;
	}
}
