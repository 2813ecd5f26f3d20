using System;
using System.Collections.Generic;
using System.Linq;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>A guide or a present for a tour.</summary>
public partial class SyoutaiSentakushiData : FindableData<SyoutaiSentakushiData>
{
	// By how much the guest likes it.
	private static readonly int[] GUIDE_PERCENT = [0, 10, 20, 30];
	private static readonly int[] PRESENT_PERCENT = [0, 2, 5, 10];
	private static readonly int[] GUIDE_MINUTES = [0, 0, 90, 180];
	private static readonly int[] PRESENT_MINUTES = [0, 0, 30, 60];

	// Who comes along, or what is given; -1 for the other.
	[RowOf<Character>]
	public int chara_;
	[RowOf<UrimonoData>]
	public int urimono_;

	// What it costs of each kind of points.
	public int kenkyuuPt0_;
	public int kenkyuuPt1_;
	public int kenkyuuPt2_;
	public int kenkyuuPt3_;

	/// <summary>How much each guest likes it, by the ids of the tours: up to 3, and 0 or less for not at all.</summary>
	public int[] kitaichi_;

	/// <summary>Has the player tried it?</summary>
	[PlayState]
	public bool selected_;

	public Character Chara => Character.Find(chara_);

	public UrimonoData Urimono => UrimonoData.Find(urimono_);

	public override DataFormat GetFormat() =>
		new("syoutai_sentakushi.txt", DataLoad.FieldOrder, SaveData.SAVEB_SYOUTAI_SENTAKUSHI, []) { OnLoadAll = ScatterSparks };

	/// <summary>A guide has to be found first.</summary>
	public bool IsLock() => Chara is { state_: not Character.STATE_FINDED };

	public string GetName() => Chara?.name_ ?? (Urimono is { targetModel_: not -1 } goods ? goods.name_ : name_);

	/// <summary>As pairs of a kind of points and a number.</summary>
	public List<int[]> GetCostKenkyuuPoint() => Points.Pair(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_);

	/// <summary>How much it adds to what the guest looks forward to.</summary>
	public int GetKitaichiValue(SyoutaiData syoutai) => GetKitaichiPercent(syoutai) * syoutai.GetClearPoint() / 100;

	/// <summary>How much of what makes the tour a success it brings.</summary>
	public int GetKitaichiPercent(SyoutaiData syoutai) => (Chara == null ? PRESENT_PERCENT : GUIDE_PERCENT)[GetLiking(syoutai)];

	/// <summary>How many minutes longer he stays.</summary>
	public int GetKitaichiMinute(SyoutaiData syoutai) => (Chara == null ? PRESENT_MINUTES : GUIDE_MINUTES)[GetLiking(syoutai)];

	/// <summary>How much the guest likes it, from 0 to 3.</summary>
	private int GetLiking(SyoutaiData syoutai) => Math.Clamp(kitaichi_.ElementAtOrDefault(syoutai.id_), 0, GUIDE_PERCENT.Length - 1);

	/// <summary>All of them are there from the start.</summary>
	public override void OnNewGame() => ChangeState(STATE_FINDED);

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteBoolean(stream, selected_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		selected_ = StreamUtil.ReadBoolean(stream);
	}
}
