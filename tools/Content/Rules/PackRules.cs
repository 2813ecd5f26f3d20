using System;
using System.Collections.Generic;
using System.Linq;
using Content.Building;
using Content.Maps;
using Content.Sprites;
using data;
using R;
using zorva.framework.data;
using zorva.vessa.ui;

namespace Content.Rules;

/// <summary>
/// The sprites and pictures that rows and maps name have to be in the packs, with their frames: behind its last one a sprite would begin
/// anew, and show something else.
/// </summary>
/// <param name="folder">Holds the packs.</param>
internal sealed class PackRules(string folder) : RuleSet
{
	/// <summary>The models of the maps count on through several packs, which have so many numbers each.</summary>
	private const int PACK_SIZE = 1000;
	private static readonly Type[] MODELS = [typeof(Chip), typeof(ChipTent), typeof(Schip)];

	/// <summary>By the type of who has the body.</summary>
	private static readonly Type[] BODIES = [typeof(Body), typeof(BodyAnimal), typeof(Vehicle)];

	/// <summary>How many frames the entries have that were asked for, by their numbers.</summary>
	private readonly Dictionary<(Type, string), Dictionary<int, int>?> lengths_ = [];

	/// <summary>An entry of a pack.</summary>
	/// <param name="List">Has it.</param>
	/// <param name="Number">-1 for none.</param>
	/// <param name="Frame">Of a sprite; -1 for none.</param>
	private readonly record struct Entry(Type Pack, string List, int Number, int Frame = 0);

	public override IEnumerable<Fault> FindFaults() =>
	[
		.. FindFaults(ChipModel.data, "seb", model =>
		[
			GetModelSprite(model.seb_, model.frame_), .. model.random_.Select(choice => GetModelSprite(model.seb_, choice[0])),
			.. model.rotation_?.Frames.Select(frame => GetModelSprite(model.seb_, frame)) ?? [],
		]),
		.. FindFaults(ChipModel.data, "tentConstructingSeb", model => [GetModelSprite(model.tentConstructingSeb_)]),
		.. FindFaults(VehicleData.data, "seb", vehicle => [GetSprite(typeof(Vehicle), vehicle.seb_)]),
		.. FindFaults(VehicleData.data, "sebHuman", vehicle => [GetSprite(typeof(Body), vehicle.sebHuman_)]),
		.. FindFaults(ItemData.data, "beforeSyuukakuSeb", item => [GetSprite(typeof(Body), item.beforeSyuukakuSeb_)]),
		.. FindFaults(ItemData.data, "icon", item => [GetIcon(item)]),
		.. FindFaults(UrimonoData.data, "icon", goods => [GetSprite(typeof(Com), Com.ICON_URIMONO, goods.icon_)]),
		.. FindFaults(SyouhinData.data, "icon", carried =>
			[GetSprite(typeof(Body), Body.RYOURI_ICON000, carried.icon_), GetSprite(typeof(Body), Body.RYOURI_ICON000, carried.iconTyourityuu_)]),
		.. FindFaults(VisitAnimeData.data, "icon", pastime => [GetSprite(typeof(Body), Body.RYOURI_ICON000, pastime.icon_)]),
		.. FindFaults(VisitAnimeData.data, "sebChara", pastime => [GetSprite(typeof(Body), pastime.sebChara_)]),
		.. FindFaults(Character.data, "body", chara => [new Entry(BODIES[chara.type_], PackFiles.PICTURES, chara.body_)]),
		.. FindFaults(BoushiData.data, "imgId", hat => [new Entry(typeof(BodyBoushi), PackFiles.PICTURES, hat.imgId_)]),
		.. FindFaults(KabanData.data, "imgId", bag => [new Entry(typeof(BodyKaban), PackFiles.PICTURES, bag.imgId_)]),
	];

	/// <summary>Fails with the frames and the moving parts of models that show what isn't there.</summary>
	public void Check(MapPackage package) => ContentException.ForEach(package.Shown, shown =>
	{
		int sprite = shown.Sprite ?? ChipModel.Find(shown.Model)?.seb_ ?? NONE;
		if (FindFault(GetModelSprite(sprite, shown.Frame)) is { } fault)
			throw shown.Line.Error(fault);
	});

	private static Entry GetSprite(Type pack, int number, int frame = 0) => new(pack, PackFiles.SPRITES, number, frame);

	private static Entry GetModelSprite(int number, int frame = 0)
	{
		int pack = int.Clamp(number / PACK_SIZE, 0, MODELS.Length - 1);
		return new Entry(MODELS[pack], PackFiles.SPRITES, number == NONE ? NONE : number - pack * PACK_SIZE, frame);
	}

	private static Entry GetIcon(ItemData item) => item.type_ switch
	{
		ItemData.TYPE_SYOUHI or ItemData.TYPE_ITTEI_KIKAN => GetSprite(typeof(Com), Com.ICON_ITEM, item.icon_),
		ItemData.TYPE_CAMP_DOUGU => GetSprite(typeof(Body), Body.ITEM000, item.icon_),
		_ => GetSprite(typeof(Body), Body.ICON_ITEM, item.icon_),
	};

	private IEnumerable<Fault> FindFaults<T>(T[] rows, string column, Func<T, Entry[]> getEntries)
		where T : BaseData =>
		from row in rows
		where row != null
		from fault in getEntries(row).Select(FindFault).Distinct()
		where fault != null
		select new Fault(typeof(T), row, $"{column}: {fault}");

	/// <summary>Null for an entry that is there, and for none.</summary>
	private string? FindFault(Entry entry)
	{
		if (entry.Number == NONE || entry.Frame == NONE || FindLengths(entry.Pack, entry.List) is not { } lengths)
			return null;
		string source = SpriteStep.GetSource(ResourceClass.GetPack(entry.Pack));
		if (!lengths.TryGetValue(entry.Number, out int length))
			return $"{source} has no {(entry.List == PackFiles.SPRITES ? "sprite" : "figure")} {entry.Number}";
		return Seb.GetRemoveFlipFrame(entry.Frame) < length ? null : $"sprite {entry.Number} of {source} has no frame {entry.Frame}, only {length}";
	}

	/// <summary>Null for a pack that isn't there, which whoever looks for the entries of the code tells.</summary>
	private Dictionary<int, int>? FindLengths(Type type, string list)
	{
		if (!lengths_.TryGetValue((type, list), out Dictionary<int, int>? lengths))
		{
			lengths = PackFiles.Find(folder, ResourceClass.GetPack(type)) is not { } pack ? null
				: list == PackFiles.SPRITES ? PackFiles.ReadLengths(pack)
				: PackFiles.ReadFigures(pack).ToDictionary(figure => figure, _ => 1);
			lengths_.Add((type, list), lengths);
		}
		return lengths;
	}
}
