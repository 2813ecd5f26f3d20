using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Content.Building;
using Content.Sprites;
using data;
using R;
using zorva.framework.data;

namespace Content.Rules;

/// <summary>
/// The sprites and pictures that rows name have to be in the packs. Icons needn't be looked at: they are frames, which begin anew
/// behind the last one.
/// </summary>
/// <param name="folder">Holds the packs.</param>
internal sealed class PackRules(string folder) : RuleSet
{
	/// <summary>The models of the maps count on through several packs, which have so many numbers each.</summary>
	private const int PACK_SIZE = 1000;
	private static readonly Type[] MODELS = [typeof(Chip), typeof(ChipTent), typeof(Schip)];

	/// <summary>By the type of who has the body.</summary>
	private static readonly Type[] BODIES = [typeof(Body), typeof(BodyAnimal), typeof(Vehicle)];

	private readonly Dictionary<(Type, string), ICollection<int>?> numbers_ = [];

	public override IEnumerable<Fault> FindFaults() =>
	[
		.. FindFaults(ChipModel.data, "seb", model => GetModelSprite(model.seb_)),
		.. FindFaults(ChipModel.data, "tentConstructingSeb", model => GetModelSprite(model.tentConstructingSeb_)),
		.. FindFaults(VehicleData.data, "seb", vehicle => (typeof(Vehicle), PackFiles.SPRITES, vehicle.seb_)),
		.. FindFaults(VehicleData.data, "sebHuman", vehicle => (typeof(Body), PackFiles.SPRITES, vehicle.sebHuman_)),
		.. FindFaults(ItemData.data, "beforeSyuukakuSeb", item => (typeof(Body), PackFiles.SPRITES, item.beforeSyuukakuSeb_)),
		.. FindFaults(VisitAnimeData.data, "sebChara", pastime => (typeof(Body), PackFiles.SPRITES, pastime.sebChara_)),
		.. FindFaults(Character.data, "body", chara => (BODIES[chara.type_], PackFiles.PICTURES, chara.body_)),
		.. FindFaults(BoushiData.data, "imgId", hat => (typeof(BodyBoushi), PackFiles.PICTURES, hat.imgId_)),
		.. FindFaults(KabanData.data, "imgId", bag => (typeof(BodyKaban), PackFiles.PICTURES, bag.imgId_)),
	];

	/// <summary>Fails with the moving parts of models that show what isn't there.</summary>
	/// <param name="maps">The text of the models; there may be none.</param>
	public void CheckParts(string maps)
	{
		if (File.Exists(maps))
			ContentException.ForEach(SourceLine.ReadBlocks(maps).SelectMany(block => block), CheckPart);
	}

	private void CheckPart(SourceLine line)
	{
		if (line.Words is ["part", .. string[] words]
			&& int.TryParse(words.SkipWhile(word => word != "sprite").ElementAtOrDefault(1), out int number)
			&& FindFault(GetModelSprite(number)) is { } fault)
			throw line.Error(fault);
	}

	private static (Type Pack, string List, int Number) GetModelSprite(int number)
	{
		int pack = int.Clamp(number / PACK_SIZE, 0, MODELS.Length - 1);
		return (MODELS[pack], PackFiles.SPRITES, number == NONE ? NONE : number - pack * PACK_SIZE);
	}

	private IEnumerable<Fault> FindFaults<T>(T[] rows, string column, Func<T, (Type Pack, string List, int Number)> getEntry)
		where T : BaseData =>
		from row in rows
		where row != null
		let fault = FindFault(getEntry(row))
		where fault != null
		select new Fault(typeof(T), row, $"{column}: {fault}");

	/// <summary>Null for an entry that is there, and for none.</summary>
	private string? FindFault((Type Pack, string List, int Number) entry) =>
		entry.Number == NONE || FindNumbers(entry.Pack, entry.List)?.Contains(entry.Number) != false
			? null
			: $"{SpriteStep.GetSource(ResourceClass.GetPack(entry.Pack))} has no {(entry.List == PackFiles.SPRITES ? "sprite" : "picture")} {entry.Number}";

	/// <summary>Null for a pack that isn't there, which whoever looks for the entries of the code tells.</summary>
	private ICollection<int>? FindNumbers(Type type, string list)
	{
		if (!numbers_.TryGetValue((type, list), out ICollection<int>? numbers))
		{
			numbers = PackFiles.Find(folder, ResourceClass.GetPack(type)) is { } pack ? PackFiles.ReadNames(pack, list).Keys : null;
			numbers_.Add((type, list), numbers);
		}
		return numbers;
	}
}
