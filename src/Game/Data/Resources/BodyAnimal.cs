using System.Collections.Generic;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace R;

/// <summary>What animals do, in four directions: up, right, down, left.</summary>
public static class BodyAnimal
{
	public const int WALK_U = 0;
	public const int WALK_R = 1;
	public const int WALK_D = 2;
	public const int WALK_L = 3;
	public const int WAIT_U = 4;
	public const int WAIT_R = 5;
	public const int WAIT_D = 6;
	public const int WAIT_L = 7;
	public const int KYUUKEI_U = 8;
	public const int KYUUKEI_R = 9;
	public const int KYUUKEI_D = 10;
	public const int KYUUKEI_L = 11;
	public const int SYOKUZI_U = 12;
	public const int SYOKUZI_R = 13;
	public const int SYOKUZI_D = 14;
	public const int SYOKUZI_L = 15;
	public const int TOBU_U = 16;
	public const int TOBU_R = 17;
	public const int TOBU_D = 18;
	public const int TOBU_L = 19;
	public const int WALK_SARU_U = 20;
	public const int WALK_SARU_R = 21;
	public const int WALK_SARU_D = 22;
	public const int WALK_SARU_L = 23;
	public const int ICON = 100;

	private static readonly Package package_ = new("body_animal", isFolder: false);

	public static ResourceManager Resource
	{
		get => data.Resource.bodyAnimal;
		set => data.Resource.bodyAnimal = value;
	}

	public static Seb[] seb => Resource.seb;
	public static Image[] img => Resource.img;
	public static SoundBase[] sound => Resource.sound;
	public static Dictionary<int, Image> CustomImages => Resource.CustomImages;
	public static string Folder => package_.Folder;

	public static Seb WalkU => seb[WALK_U];
	public static Seb WalkR => seb[WALK_R];
	public static Seb WalkD => seb[WALK_D];
	public static Seb WalkL => seb[WALK_L];
	public static Seb WaitU => seb[WAIT_U];
	public static Seb WaitR => seb[WAIT_R];
	public static Seb WaitD => seb[WAIT_D];
	public static Seb WaitL => seb[WAIT_L];
	public static Seb KyuukeiU => seb[KYUUKEI_U];
	public static Seb KyuukeiR => seb[KYUUKEI_R];
	public static Seb KyuukeiD => seb[KYUUKEI_D];
	public static Seb KyuukeiL => seb[KYUUKEI_L];
	public static Seb SyokuziU => seb[SYOKUZI_U];
	public static Seb SyokuziR => seb[SYOKUZI_R];
	public static Seb SyokuziD => seb[SYOKUZI_D];
	public static Seb SyokuziL => seb[SYOKUZI_L];
	public static Seb TobuU => seb[TOBU_U];
	public static Seb TobuR => seb[TOBU_R];
	public static Seb TobuD => seb[TOBU_D];
	public static Seb TobuL => seb[TOBU_L];
	public static Seb WalkSaruU => seb[WALK_SARU_U];
	public static Seb WalkSaruR => seb[WALK_SARU_R];
	public static Seb WalkSaruD => seb[WALK_SARU_D];
	public static Seb WalkSaruL => seb[WALK_SARU_L];
	public static Seb Icon => seb[ICON];

	/// <summary>Loads the package anew; null takes its usual lists.</summary>
	public static void Load(string imgList, string sebList) => package_.Load(ref data.Resource.bodyAnimal, imgList, sebList);

	public static void Dispose() => Package.Dispose(ref data.Resource.bodyAnimal);

	public static JarInflater Open() => package_.Open();
}
