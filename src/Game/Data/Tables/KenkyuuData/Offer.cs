using System;
using ui.formula;
using zorva.framework.data;

namespace data;

// What is offered: whatever the first action of its script gives. All but one of these are null, or all.
public partial class KenkyuuData
{
	public ChipModel Model => Get(CustomFormula.MAPCHIP, ChipModel.Find);

	public ItemData Item => Get(CustomFormula.ITEM, ItemData.Find);

	public Character Chara => Get(CustomFormula.FIND_CHARACTER, Character.Find);

	public KukakuData Kukaku => Get(CustomFormula.FIND_KUKAKU, KukakuData.Find);

	public Character Animal => Get(CustomFormula.FIND_ANIMAL, Character.Find);

	public VehicleData Vehicle => Get(CustomFormula.FIND_VEHICLE, VehicleData.Find);

	public UrimonoData Urimono => Get(CustomFormula.URIMONO, UrimonoData.Find);

	/// <summary>The name of what is offered, or else its own.</summary>
	public string GetName()
	{
		BaseData offered = Item ?? Model ?? Vehicle ?? Kukaku ?? Urimono ?? Chara ?? (BaseData)Animal;
		return (offered ?? this).name_ ?? "";
	}

	private T Get<T>(int word, Func<int, T> find)
		where T : class
	{
		offer_ ??= execScript_?.GetProperty(-1) ?? [];
		return offer_ is [var offered, var id, ..] && offered == word ? find(id) : null;
	}
}
