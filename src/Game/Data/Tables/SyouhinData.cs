using System;
using java.io;
using savedata;
using zorva.framework.data;
using zorva.vessa.util;

namespace data;

/// <summary>Something that a visitor carries and uses: food, firewood, a treasure map.</summary>
public class SyouhinData : FindableData<SyouhinData>
{
	// Where it is used: at a model, or at any of a group.
	public const int TARGET_TYPE_CHIP = 0;
	public const int TARGET_TYPE_GROUP = 1;

	// A campfire, a rice ball, cup noodles.
	public const int ID_TAKIBI = 1;
	public const int ID_ONIGIRI = 3;
	public const int ID_CUPRAMEN = 4;

	/// <summary>Means nothing.</summary>
	public const int FLAG_UNVISIBLE = 2;

	/// <summary>It is used at once.</summary>
	public const int FLAG_SUGU_TSUKAU = 4;

	/// <summary>Food.</summary>
	public const int FLAG_TABEMONO = 8;

	/// <summary>Food that is eaten on the spot.</summary>
	public const int FLAG_SONOBADETABERU = 16;

	/// <summary>Its icon, and the one while it is cooked.</summary>
	public int icon_;
	public int iconTyourityuu_;

	// Where it is used.
	public int targetType_;
	public int targetId_;

	/// <summary>What its owner does with it there; -1 for nothing.</summary>
	[RowOf<VisitAnimeData>]
	public int visitAnime_;

	// Where he takes it next; a type of -1 for nowhere.
	public int nextType_;
	public int nextId_;

	/// <summary>What it would turn into in <c>Syouhin.STATE_CONTINUE</c>; -1 for nothing.</summary>
	[RowOf<SyouhinData>]
	public int continueSyouhin_;

	/// <summary>What he can build with it; -1 for nothing.</summary>
	[RowOf<ChipModel>]
	public int makeChip_;

	/// <summary>How often it was used.</summary>
	[PlayState]
	public int count_;

	public VisitAnimeData VisitAnime => VisitAnimeData.Find(visitAnime_);

	public override DataFormat GetFormat() => new("syouhin.txt", DataLoad.FieldOrder, SaveData.SAVEB_SYOUHIN, []);

	public bool IsTargetChip() => targetType_ == TARGET_TYPE_CHIP;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsTargetGroup() => targetType_ == TARGET_TYPE_GROUP;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsNextChip() => nextType_ == TARGET_TYPE_CHIP;

	[Obsolete("Nothing in the game calls this.")]
	public bool IsNextGroup() => nextType_ == TARGET_TYPE_GROUP;

	/// <summary>Is it used at this model?</summary>
	[Obsolete("Nothing in the game calls this. Where goods lead, the pastime knows: VisitAnimeData.CheckNextChipModel.")]
	public bool CheckTargetModel(ChipModel model) => model.Matches(targetType_, targetId_);

	/// <summary>Does its owner take it on to this model?</summary>
	public bool CheckNextChipModel(ChipModel model) => model.Matches(nextType_, nextId_);

	/// <summary>The model at which it is used; null when a whole group will do.</summary>
	public ChipModel GetModel() => IsTargetChip() ? ChipModel.Find(targetId_) : null;

	public ChipModel GetMakeChipModel() => ChipModel.Find(makeChip_);

	public void CountUp() => count_ = Math.Min(count_, int.MaxValue - 1) + 1;

	public bool IsTabemono() => Check(FLAG_TABEMONO);

	public int GetRyouriIcon() => icon_;

	[Obsolete("Nothing in the game calls this. name_ has it.")]
	public string GetName() => name_;

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		StreamUtil.WriteInt(stream, count_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		count_ = StreamUtil.ReadInt(stream);
	}
}
