using System;
using System.Collections.Generic;
using game;
using savedata;
using ui;
using zorva.framework.data;
using zorva.framework.script;

namespace data;

/// <summary>A kind of visitor: a person, an animal or a vehicle, and all that the camp has learnt of it over its visits.</summary>
public partial class Character : FindableData<Character>
{
	// The secretary, the two mascots, a letter, the guide, the dummy that shows hats and bags, and a horse.
	public const int ID_HISYOKO = 0;
	public const int ID_ZORVA = 1;
	public const int ID_MASCOT2 = 2;
	public const int ID_LETTER = 3;
	public const int ID_GUIDE = 80;
	public const int ID_MANEKIN = 107;
	public const int ID_UMA = 202;

	// A person, an animal, a vehicle.
	public const int TYPE_CHARACTER = 0;
	public const int TYPE_ANIMAL = 1;
	public const int TYPE_NORIMONO = 2;

	public const int GENDER_MALE = 0;
	public const int GENDER_FEMALE = 1;

	// The build: grown up, a child, old.
	public const int TAIKAKU_NORMAL = 0;
	public const int TAIKAKU_KODOMO = 1;
	public const int TAIKAKU_ROUZIN = 2;

	/// <summary>It pays; others live in the camp.</summary>
	public const int FLAG_CUSTOMER = 2;

	/// <summary>It would come with its owner, but nobody has a pet.</summary>
	public const int FLAG_PET = 4;

	/// <summary>A bird.</summary>
	public const int FLAG_TORI = 8;

	/// <summary>An animal that walks upright.</summary>
	public const int FLAG_HUTSUUNO_HOKOU = 16;

	/// <summary>It lives in a bird house. Means nothing: <c>combinations.tsv</c> says where animals live.</summary>
	public const int FLAG_TORI_SUMIKA = 32;
	public const int FLAG_SHADOW = 64;

	/// <summary>A mascot, who doesn't fit on a bicycle as people do.</summary>
	public const int FLAG_ZORVAKUN_KEI = 128;

	/// <summary>It needs no home.</summary>
	public const int FLAG_IE_HUYOU = 256;
	public const int FLAG_GUIDE = 512;

	// It is found by the camp's environment, or by its popularity.
	public const int FLAG_KANKYOU_HAKKEN = 1024;
	public const int FLAG_NINKI_HAKKEN = 2048;

	/// <summary>The hour at which animals get up.</summary>
	public const int DOUBUTSU_ASA_HOUR = 6;

	/// <summary>The excitement that makes somebody glow.</summary>
	public const int TENSYON_MAX = 100;

	public const int PARAM_MAX = 2;
	public const int PARAM0 = 0;
	public const int PARAM1 = 1;
	public const int PARAM2 = 2;
	public const int PARAM3 = 3;
	public const int PARAM_END = 4;
	public const int ICON_SAINOU = 4;

	public static readonly string[] PARAM_NAME = ["ｻﾊﾞｲﾊﾞﾙ", "体力", "器用", "移動距離"];

	/// <summary>Guests who turn up by themselves, once their conditions hold. The game looks at all rows for them instead.</summary>
	public static Character[] autoEvents_ = [];

	public int type_;
	public int gender_;
	public int body_;

	/// <summary>-1 for whoever has a body of the usual kind; others have portraits of their own.</summary>
	public int talk_;

	/// <summary>What it comes in; -1 for nothing.</summary>
	[RowOf<VehicleData>]
	public int vehicleId_;
	public float moveSpeed_;
	public int taikaku_;

	// What it wears and owns when a game begins.
	[RowOf<BoushiData>]
	public int initBoushi_;
	[RowOf<KabanData>]
	public int initKaban_;
	[RowOf<UrimonoData>]
	public int[] initUrimono_;

	// How far its head is from that of a grown-up: forward and down.
	public int atamaX_;
	public int atamaY_;

	/// <summary>The kind of customer; -1 for none.</summary>
	[RowOf<KyakusouData>]
	public int kyakusou_;

	/// <summary>The town that it comes from; -1 for none.</summary>
	[RowOf<MachiData>]
	public int machi_;

	/// <summary>How many minutes an animal is up.</summary>
	public int katsudouZikan_;

	/// <summary>When it turns up by itself, and what happens then.</summary>
	[Conditions]
	public ScriptData termsScript_;
	public ScriptData execsScript_;

	/// <summary>The goods that it wishes for.</summary>
	[RowOf<UrimonoData>]
	public int[] juyou_;

	[PlayState]
	public BoushiData boushi_;
	public KabanData kaban_;

	/// <summary>How great a fan it is, and how far on the way to being a greater one.</summary>
	public int manzokuNum_;
	public int manzoku_;

	/// <summary>Its excitement, and how many frames the glow lasts that came of it.</summary>
	public int tensyon_;
	public int auraFrame_;

	public List<Kounyuu> kounyuuRireki_ = [];

	/// <summary>The goods that it owns, in the order of their ids.</summary>
	public List<UrimonoData> syozi_ = [];

	/// <summary>Drawn for each visit: chooses its tent, its hat and its bag.</summary>
	public int randomSeed_;

	/// <summary>How many of its wishes have come true, once that was counted.</summary>
	public int hoshiimonoCompleteNum_;
	public bool hosiimonoCheck_;

	/// <summary>Frames since the screens tell of a goal that it has reached, from 1 while it waits for that; 0 for none.</summary>
	public int EffectFrame { get; set; }

	/// <summary>How often it came.</summary>
	public int RaijyouNum { get; set; }

	/// <summary>Its picture in the package of people or in that of animals.</summary>
	public int Body => body_;

	public KyakusouData Kyakusou => KyakusouData.Find(kyakusou_);

	public override DataFormat GetFormat() => new("charas.txt", DataLoad.FieldOrder, SaveData.SAVEB_CHARAS, [])
	{
		OnLoadAll = static () => autoEvents_ = Array.FindAll(data, static row => !ScriptData.CheckEmpty(row?.termsScript_)),
	};

	/// <summary>How far from its place it walks for fun, in cells.</summary>
	public int GetWalkRange() => type_ == TYPE_ANIMAL && Check(FLAG_TORI) ? 10 : 5;

	/// <summary>An hour after nightfall.</summary>
	[Obsolete("Nothing in the game calls this. Guests go to bed as Human/Control/Day.cs says.")]
	public void GetTimeBed(out int hour, out int minute) => (hour, minute) = (StayTime.NIGHT_HOUR + 1, 0);

	/// <summary>The animal of this kind that is on the camp; null for none.</summary>
	public Human GetAnimal() => Array.Find(
		AppData.GetInstance().world_.GetObjects<Human>(),
		human => human.type_ == Human.TYPE_ANIMAL && (human.flag_ & Human.FLAG_EXIT) == 0 && human.GetCharacter() == this);

	/// <summary>Whoever is found brings his hat and bag along.</summary>
	public override void ChangeState(int state)
	{
		if (state == STATE_FINDED && state_ != STATE_FINDED)
		{
			boushi_?.ChangeState(STATE_FINDED);
			kaban_?.ChangeState(STATE_FINDED);
		}
		base.ChangeState(state);
	}
}
