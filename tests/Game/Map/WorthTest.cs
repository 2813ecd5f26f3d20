using System.Collections.Generic;
using System.Linq;
using game;
using map;
using Tests.Visitors;
using Xunit;

namespace Game.Tests.Map;

/// <summary>Whatever is worth something is worth the same, whoever asks and whenever.</summary>
public sealed class WorthTest
{
	private readonly BusyCamp camp_ = new();

	[Fact]
	public void AFullCampIsWorthTheSameLater()
	{
		// It gets its rank first.
		camp_.Step();
		string[] before = [.. GetValues(false)];
		for (int i = 0; i < 6 * BusyCamp.HOUR; i++)
			camp_.Step();
		Assert.Equal(before, GetValues(false));
		// Guests have put up their tents by now, and animals have come.
		string[] all = [.. GetValues(true)];
		int chance = S.RandomSeed;
		camp_.Map.ClearCacheValue();
		Assert.Equal(all, GetValues(true));
		Assert.Equal(chance, S.RandomSeed);
		camp_.Reload();
		Assert.Equal(all, GetValues(true));
		camp_.Step();
		Assert.Equal(before, GetValues(false));
	}

	/// <summary>The values of the camp, of its sites and of all that stands there.</summary>
	/// <param name="withGear">Even what guests have brought?</param>
	private IEnumerable<string> GetValues(bool withGear)
	{
		GameMap map = camp_.Map;
		yield return $"camp {string.Join(' ', Enumerable.Range(0, 4).Select(map.GetParam))}";
		foreach (Building b in map.buildings_.Where(b => withGear || !b.Model.IsCampChipModel()))
			yield return $"{b.Model.id_} {b.xi_} {b.yi_}: {string.Join(' ', Enumerable.Range(0, 4).Select(p => b.GetParam(p, false, true)))} {b.GetRyoukin(null, 0)} {string.Join(' ', b.combinations_.Select(info => info.data_.id_).Order())}";
		foreach (Kukaku site in map.KukakuList)
			yield return $"site {site.Xi} {site.Yi}: {site.GetParam(0)} {site.GetParam(1)} {site.GetParam(3)} {site.GetSyukuhakuRyoukin()}";
	}
}
