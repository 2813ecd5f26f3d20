using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Host;
using Host.Raylib;
using Tests;
using Tests.Camp;
using zorva.framework.component;

namespace Bench;

/// <summary>Something that a camp of 60 x 60 cells with 200 buildings takes.</summary>
/// <param name="isEmpty">Is it a mere meadow instead?</param>
internal abstract class LargeCamp(bool isEmpty = false) : IMeasurement
{
	/// <summary>The time of a frame in milliseconds.</summary>
	protected const double FRAME = 50;

	private const string PACKAGE = "camp";
	private const int SIDE = 60;
	private const int BUILDINGS = 200;

	/// <summary>Cells from one building to the next.</summary>
	private const int SPACE = 4;

	/// <summary>What grows and lies between the buildings, as the text of the camp names it.</summary>
	private const string LETTERS = "......,,;T==~^";

	public abstract string Name { get; }
	public abstract double Limit { get; }

	public double Measure()
	{
		using TemporaryFolder content = new();
		File.WriteAllBytes(Path.Join(content.Path, PACKAGE + ".dat"), Sources.MakeMaps(PACKAGE, MakeText));
		using DesktopMachine machine = new(new DesktopOptions
		{
			ApplicationName = "CampgroundBench", Title = "Bench", Width = 1280, Height = 720, ContentFolder = content.Path,
		});
		Machine.Current = machine;
		_ = new CampApplication();
		Sources.LoadThings(PACKAGE);
		CampMap map = new() { World = new WorldComponent(PACKAGE) };
		map.Load(PACKAGE, "camp.mab");
		for (int i = 0; i < BUILDINGS && !isEmpty; i++)
			map.Build(5 + i % 4, i * SPACE % SIDE + SPACE - 1, i * SPACE / SIDE * SPACE + SPACE - 1, true);
		return Measure(map);
	}

	/// <summary>As a ratio.</summary>
	protected abstract double Measure(CampMap map);

	/// <summary>Puts a large map in place of the small one.</summary>
	private string MakeText(string text)
	{
		Random random = new(1);
		string letters = isEmpty ? LETTERS[..1] : LETTERS;
		IEnumerable<string> rows = Enumerable.Range(0, SIDE).Select(_ => "\t" + string.Concat(random.GetItems<char>(letters, SIDE)));
		return text[..text.IndexOf("map ", StringComparison.Ordinal)] + "map camp\n" + string.Join('\n', rows);
	}
}
