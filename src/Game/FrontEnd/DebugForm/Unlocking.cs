using System;
using System.Collections.Generic;
using data;
using ui;

namespace form;

// Gives the player all that there is of a kind. What he didn't have before is marked as new.
public partial class DebugForm
{
	private const int PLENTY = 99;

	/// <summary>All facilities, sites and goods.</summary>
	public static void KenchikuAll()
	{
		foreach (ChipModel model in Rows<ChipModel>())
		{
			if (!model.IsBuildEnable() && !model.IsCampChipModel())
				continue;
			model.ChangeState(ChipModel.STATE_FINDED);
			if (model.IsStock())
				model.AddStockNum(PLENTY);
			if (model.category_ == ChipModel.CATEGORY_03)
				model.Level = model.GetLevelMax();
		}
		FindAll<KukakuData>();
		foreach (KukakuData site in Rows<KukakuData>())
		{
			if (site.Check(KukakuData.FLAG_UNIQUE))
				site.AddStockNum(PLENTY);
		}
		FindAll<UrimonoData>();
	}

	public static void ItemAll()
	{
		foreach (ItemData item in Rows<ItemData>())
		{
			if (item.type_ is ItemData.TYPE_SYOUHI or ItemData.TYPE_ITTEI_KIKAN)
				item.AddStockNum(PLENTY);
		}
	}

	/// <summary>All customers, animals and vehicles.</summary>
	public static void CharacterAll()
	{
		foreach (Character chara in Rows<Character>())
		{
			if (chara.IsCustomer() || chara.type_ != Character.TYPE_CHARACTER)
				chara.ChangeState(Character.STATE_FINDED);
		}
	}

	public static void KenkyuuAll()
	{
		foreach (KenkyuuData research in FindAll<KenkyuuData>())
		{
			if (research.nyuukaType_ != KenkyuuData.NYUUKATYPE_NASHI)
				research.Zaiko = PLENTY;
		}
	}

	public static void MachiAll() => FindAll<MachiData>();

	[Obsolete("Nothing in the game calls this.")]
	public static void AisyouAll() => FindAll<CombinationData>();

	[Obsolete("Nothing in the game calls this.")]
	public static void NorimonoAll() => FindAll<VehicleData>();

	/// <summary>All achievements, without their rewards.</summary>
	public static void ZissekiAll()
	{
		foreach (ZissekiData row in Rows<ZissekiData>())
		{
			if (row.state_ == ZissekiData.STATE_CLEAR)
				continue;
			row.state_ = ZissekiData.STATE_CLEAR;
			Announce(row);
		}
	}

	/// <summary>Tells the player of an achievement at the edge of the map.</summary>
	private static void Announce(ZissekiData row) =>
		AppData.GetInstance().AddHistory(row.GetName4Popup(), row.GetCharacter(), 0, row.ninnki_);

	/// <returns>Those that weren't found before.</returns>
	private static List<T> FindAll<T>()
		where T : FindableData<T>, new()
	{
		List<T> unknown = [.. Rows<T>()];
		unknown.RemoveAll(static row => row.state_ != FindableData<T>.STATE_UNFINDED);
		unknown.ForEach(static row => row.ChangeState(FindableData<T>.STATE_FINDED));
		return unknown;
	}

	private static void Finish(params int[] events)
	{
		foreach (int id in events)
		{
			if (EventData.Find(id) is { } story)
				story.executed_ = true;
		}
	}
}
