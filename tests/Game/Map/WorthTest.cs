using System;
using System.Collections.Generic;
using System.Linq;
using game;
using map;
using Tests.Visitors;
using Xunit;

namespace Game.Tests.Map;

/// <summary>Whatever is worth something is worth the same, whoever asks and whenever.</summary>
public sealed class WorthTest : IDisposable
{
	private readonly BusyCamp camp_;

	public WorthTest()
	{
		_ = RunningGame.Instance;
		camp_ = new BusyCamp();
	}

	public void Dispose() => camp_.Dispose();

	[Fact]
	public void AFullCampIsWorthTheSameLater()
	{
		// It gets its rank first.
		camp_.Step();
		string[] before = [.. GetValues()];
		for (int i = 0; i < 6 * BusyCamp.HOUR; i++)
			camp_.Step();
		Assert.Equal(before, GetValues());
		// Guests have put up their tents by now, and animals have come.
		camp_.Map.ClearCacheValue();
		Assert.Equal(before, GetValues());
		camp_.Reload();
		Assert.Equal(before, GetValues());
		camp_.Step();
		Assert.Equal(before, GetValues());
	}

	/// <summary>The values of the camp, and of all that guests didn't bring.</summary>
	private IEnumerable<string> GetValues()
	{
		GameMap map = camp_.Map;
		yield return $"camp {string.Join(' ', Enumerable.Range(0, 4).Select(map.GetParam))}";
		foreach (Building b in map.buildings_.Where(static b => !b.Model.IsCampChipModel()))
			yield return $"{b.Model.id_} {b.xi_} {b.yi_}: {string.Join(' ', Enumerable.Range(0, 4).Select(p => b.GetParam(p, false, true)))} {b.GetRyoukin(null, 0)} {string.Join(' ', b.combinations_.Select(info => info.data_.id_).Order())}";
		foreach (Kukaku site in map.KukakuList)
			yield return $"site {site.Xi} {site.Yi}: {site.GetParam(0)} {site.GetParam(1)} {site.GetParam(3)} {site.GetSyukuhakuRyoukin()}";
	}
}
