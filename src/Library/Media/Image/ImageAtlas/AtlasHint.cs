using System.Collections.Generic;
using System.Linq;
using Host;
using java.lang;

namespace zorva.vessa.ui;

/// <summary>
/// Tells where everything in an atlas is, so that the same pictures get the same places again and a ready-made atlas can give
/// its pictures out. As a text it has the number of columns, "x,y" for each point of the skyline, the number of pictures, and
/// "name,x,y,width,height,alphaType" for each.
/// </summary>
internal sealed class AtlasHint
{
	public static readonly AtlasHint None = new([], []);

	private readonly Dictionary<(string Name, int Width, int Height), Region> regions_ = [];

	public AtlasHint(AtlasMap.HeightPoint[] heightMap, IEnumerable<Region> regions)
	{
		HeightMap = heightMap;
		foreach (Region region in regions)
			regions_[(region.Name, region.Width, region.Height)] = region;
	}

	/// <summary>A picture's place.</summary>
	/// <param name="X">-1, as Y, for a picture that stays outside.</param>
	public readonly record struct Region(string Name, int X, int Y, int Width, int Height, int AlphaType)
	{
		public bool IsInside => X != -1;
		public PixelRect Place => new(X, Y, Width, Height);
	}

	public AtlasMap.HeightPoint[] HeightMap { get; }
	public IReadOnlyCollection<Region> Regions => regions_.Values;

	/// <param name="text">What <see cref="ToString"/> gave.</param>
	/// <param name="excludeFiles">Names of pictures to leave out, which may do without ".png".</param>
	public static AtlasHint Parse(string text, IReadOnlyCollection<string> excludeFiles)
	{
		HashSet<string> excluded = [.. excludeFiles, .. excludeFiles.Select(name => name + ".png")];
		string[][] lines = [.. text.Split('\n').Select(line => line.Split(','))];
		int points = JInteger.ParseInt(lines[0][0]);
		int pictures = JInteger.ParseInt(lines[points + 1][0]);
		return new AtlasHint(
			[.. lines[1..(points + 1)].Select(line => new AtlasMap.HeightPoint(Number(line, 0), Number(line, 1)))],
			lines[(points + 2)..(points + 2 + pictures)].Where(line => !excluded.Contains(line[0])).Select(line => new Region(
				line[0], Number(line, 1), Number(line, 2), Number(line, 3), Number(line, 4), line.Length > 5 ? Number(line, 5) : 0)));

		static int Number(string[] line, int field) => JInteger.ParseInt(line[field]);
	}

	public Region? Find(string name, int width, int height) =>
		regions_.TryGetValue((name, width, height), out Region region) ? region : null;

	public override string ToString() => string.Join('\n',
	[
		HeightMap.Length.ToString(),
		.. HeightMap.Select(point => $"{point.X},{point.Y}"),
		regions_.Count.ToString(),
		.. Regions.Select(region => string.Join(',', region.Name, region.X, region.Y, region.Width, region.Height, region.AlphaType)),
	]);
}
