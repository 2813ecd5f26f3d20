using System;
using System.Collections.Generic;
using System.Linq;
using ui;

namespace data;

// The goods that it owns, and what comes with them.
public partial class Character
{
	/// <summary>It owns something now. What it had already changes nothing.</summary>
	public void AddKounyuu(Kounyuu kounyuu)
	{
		UrimonoData goods = kounyuu.urimono_;
		if (syozi_.Contains(goods))
			return;
		int place = syozi_.FindIndex(owned => owned.id_ > goods.id_);
		syozi_.Insert(place == -1 ? syozi_.Count : place, goods);
		RefreshHosiimono();
		// The screens tell of it, and only once if he has got several things.
		if (!juyou_.Contains(goods.id_) || EffectFrame > 0)
			return;
		EffectFrame = 1;
		AppData.GetInstance().effCharacter_.Add(this);
	}

	/// <summary>Counts the wishes that have come true.</summary>
	public void RefreshHosiimono()
	{
		hoshiimonoCompleteNum_ = syozi_.Count(goods => juyou_.Contains(goods.id_));
		hosiimonoCheck_ = true;
	}

	public int GetHoshiimonoCompleteNum() => hoshiimonoCompleteNum_;

	/// <summary>A visit begins: it may come with other things than last time.</summary>
	public void Randomize() => randomSeed_ = AppData.Random(256);

	// What it comes with this time; null for nothing of the kind.
	public ChipModel GetRandomTent() => Choose(FindTents(false));

	public ChipModel GetRandomTarp() => Choose(FindTents(true));

	public BoushiData GetRandomBoushiData() => ChooseOutfit(static goods => goods.boushi_, BoushiData.Find);

	public KabanData GetRandomKabanData() => ChooseOutfit(static goods => goods.kaban_, KabanData.Find);

	/// <summary>An animal without goods has a tent all the same.</summary>
	public List<ChipModel> GetTentList() =>
		type_ == TYPE_ANIMAL && syozi_.Count == 0 ? [ChipModel.data[ChipModel.ID_TENT_SAMPLE]] : [.. FindTents(false)];

	/// <summary>What it puts up beside its tent.</summary>
	public List<ChipModel> GetEquipmentList() =>
	[
		.. FindModels().Where(
			static model => model.type_ is ChipModel.TYPE_RENTAL_SHISETSU or ChipModel.TYPE_TABLE or ChipModel.TYPE_GRIRU),
	];

	/// <summary>Its bicycle, or null.</summary>
	public VehicleData GetZitensya() => Find(static goods => goods.vehicle_, VehicleData.Find).FirstOrDefault();

	/// <summary>The campfire, if it can make one; else null.</summary>
	public ChipModel GetTakibi() => FindModels().FirstOrDefault(static model => model.id_ == ChipModel.ID_TAKIBI);

	/// <summary>What it carries.</summary>
	public List<SyouhinData> GetTabemonoList() => [.. Find(static goods => goods.syouhin_, SyouhinData.Find)];

	/// <summary>Does it carry this?</summary>
	public bool CheckUrimono(SyouhinData check) => syozi_.Exists(goods => goods.syouhin_.Contains(check.id_));

	/// <summary>Does it own what this takes?</summary>
	public bool ExistSyozihinVisitAnime(VisitAnimeData anine) => syozi_.Exists(goods => goods.visitAnim_.Contains(anine.id_));

	/// <summary>Has it got a flashlight?</summary>
	public bool ExistKaityuuDentou() => HasLight(UrimonoData.FLAG_KAITYUUDENTOU);

	/// <summary>Has it got a lantern?</summary>
	public bool ExistRantan() => HasLight(UrimonoData.FLAG_RANTAN);

	// Nobody has these yet.
	[Obsolete("Nothing in the game calls this. Nobody has a camping car.")]
	public bool IsEnableCampingCar() => false;

	[Obsolete("Nothing in the game calls this. Nobody has a pet.")]
	public bool IsEnablePet() => false;

	[Obsolete("Nothing in the game calls this. Nobody has a camping car.")]
	public VehicleData GetCampingCar() => null;

	[Obsolete("Nothing in the game calls this. Nobody has a pet.")]
	public List<Character> GetPetList() => [];

	[Obsolete("Nothing in the game calls this.")]
	public int GetParam(int p) => 0;

	private bool HasLight(int flag)
	{
		foreach (UrimonoData goods in syozi_)
			if (goods.Check(flag))
				return true;
		return false;
	}

	/// <summary>The rows that its goods name, in the order of the goods.</summary>
	private IEnumerable<T> Find<T>(Func<UrimonoData, int[]> column, Func<int, T> find) => syozi_.SelectMany(column).Select(find);

	private IEnumerable<ChipModel> FindModels() => Find(static goods => goods.chipModel_, ChipModel.Find);

	private IEnumerable<ChipModel> FindTents(bool tarps) =>
		FindModels().Where(model => model.type_ == ChipModel.TYPE_TENT && model.IsTarp() == tarps);

	/// <summary>Whoever owns nothing has the first row, which stands for none.</summary>
	private T ChooseOutfit<T>(Func<UrimonoData, int[]> column, Func<int, T> find)
		where T : class =>
		syozi_.Count == 0 ? find(0) : Choose(Find(column, find));

	/// <summary>Draws one of them, which stays the same through all of a visit; null when there is nothing to choose from.</summary>
	private T Choose<T>(IEnumerable<T> candidates)
		where T : class =>
		candidates.ToArray() is { Length: > 0 } all ? all[(randomSeed_ + id_) % all.Length] : null;
}
