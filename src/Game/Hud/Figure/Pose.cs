using data;
using zorva.vessa.type;
using static R.Body;
using static ui.AppDraw;

namespace ui;

/// <summary>
/// Somebody in a frame of an animation. Most animations are made for grown-ups; this says how their layers are moved to fit other
/// builds. All offsets are in pixels, to the right and down.
/// </summary>
/// <param name="Chara">Who it is.</param>
/// <param name="Seb">The animation, as <see cref="Character.ConvSeb"/> gives it.</param>
/// <param name="Frame">Of that animation.</param>
internal readonly record struct Pose(Character Chara, int Seb, int Frame)
{
	private int Facing => Seb % Dir.END;
	private bool IsFromBehind => Facing is Dir.UP or Dir.LEFT;

	private bool IsChild => Chara.taikaku_ == Character.TAIKAKU_KODOMO;
	private bool IsOld => Chara.taikaku_ == Character.TAIKAKU_ROUZIN;

	/// <summary>1 in odd frames, else 0.</summary>
	private int Odd => Frame % 2;

	/// <summary>Do the things that a grown-up holds stay where they are, whatever his height?</summary>
	private bool IsFixed => Seb is >= ZITENSYA_U and <= TSURI_L or UKIWA_R or UKIWA_L or NAWATOBI_R or NAWATOBI_L or PUNCH_R or PUNCH_L
		or NOBORU_R or NOBORU_L or HURO_R or HURO_L or HEAD_R or HEAD_L or UKIWA_OTOKO_R or UKIWA_OTOKO_L;

	/// <summary>Does the animation fit a child or an old person as it is?</summary>
	private bool IsFitted => Seb is >= ZITENSYA_KODOMO_U and <= TSURI_ROUZIN_L or MUSHITORI_KODOMO_R or MUSHITORI_KODOMO_D
		or MUSHITORI_ROUZIN_R or MUSHITORI_ROUZIN_D or NEBUKURO_R or NEBUKURO_L or UKIWA_R or UKIWA_L or PUNCH_KODOMO_R or PUNCH_KODOMO_D
		or AOMUKE_R or AOMUKE_L or TENT2_KODOMO_R or TENT2_KODOMO_D or ROUPU_KODOMO_R or ROUPU_KODOMO_D or UKIWA_OTOKO_R or UKIWA_OTOKO_L
		|| IsOld && Seb is >= TSURI_U and <= TSURI_L;

	/// <summary>Has somebody of this build the layer at all?</summary>
	public bool Shows(int layer) => layer switch
	{
		LAY_BODY or LAY_BODY2 when !IsChild && !IsOld && Seb is ZITENSYA_R or ZITENSYA_D =>
			Chara.Check(Character.FLAG_ZORVAKUN_KEI) == (layer == LAY_BODY2),
		LAY_KABAN_TEMAE when IsChild || IsOld => IsFromBehind,
		LAY_OBJ_TEMAE when IsChild => Seb is not (SIT_EAT_R or SIT_EAT_D),
		_ => true,
	};

	/// <param name="layer">One of <c>AppDraw.LAY_*</c>.</param>
	/// <param name="looksLeft">Does its picture?</param>
	public (int X, int Y) GetOffset(int layer, bool looksLeft)
	{
		// A shadow lies on the ground, whoever casts it.
		if (layer == LAY_OBJ_OKU2)
			return (0, 0);
		bool isHeld = layer is not (LAY_ICON_OKU or LAY_BODY or LAY_BODY2 or LAY_BOUSHI or >= LAY_SONOTA);
		if (!IsChild && !IsOld)
			return (0, isHeld && !IsFixed ? Chara.atamaY_ : 0);
		if (IsFitted)
			return (0, 0);
		if (layer == LAY_BOUSHI)
			return GetHatOffset(looksLeft);
		return (0, layer switch
		{
			LAY_OBJ_NAKA when Seb is HURO_R or HURO_L => 0,
			LAY_ICON_OKU when IsChild =>
				Seb is SIT_EAT_U or SIT_EAT_L or SIT_EAT_KATATE_U or SIT_EAT_KATATE_L ? 2 : Chara.atamaY_ / 2,
			LAY_BODY when IsChild => Seb is NAWATOBI_KODOMO_R or NAWATOBI_KODOMO_D or NOBORU_KODOMO_R or NOBORU_KODOMO_D ? 3 : 0,
			LAY_BODY => Seb is TAKOAGE_R or TAKOAGE_L or UTAU_R or UTAU_L or NAWATOBI_R or NAWATOBI_L or NOBORU_R or NOBORU_L ? 1 : 0,
			_ => isHeld ? Chara.atamaY_ / 2 : 0,
		});
	}

	/// <summary>Is a basket or a light seen on one side of the body, and how?</summary>
	/// <param name="basket">Its animation.</param>
	/// <param name="behind">The side.</param>
	/// <param name="frame">Of its animation.</param>
	/// <param name="dx">Its offset.</param>
	/// <param name="dy">Its offset.</param>
	public bool Holds(int basket, bool behind, out int frame, out int dx, out int dy)
	{
		// Flashlights are carried with both hands, baskets with one, and lanterns either way.
		bool isLight = basket is >= ITEM_LIGHT00_U and <= ITEM_LIGHT01_L;
		bool isLantern = isLight && basket <= ITEM_LIGHT00_L;
		int action = Seb - Facing;
		bool walks = isLight && action == WALK2_U || (!isLight || isLantern) && action == WALK_U;
		bool waits = isLight && action == WAIT2_U || (!isLight || isLantern) && action == WAIT_U;
		bool stoops = IsOld && IsFromBehind;
		bool limps = stoops && Seb <= WALK_L;

		frame = walks && !limps ? Frame : 0;
		dx = Forward(Facing) * ((Chara.atamaX_ >= 2 ? Chara.atamaX_ : 0) - (stoops ? 6 : 0));
		dy = Chara.atamaY_ - (Chara.atamaY_ >= 3 ? 2 : 0) - (limps ? 1 - Odd : 0) + (waits && !isLight ? Odd : 0);
		return (walks || waits) && basket switch
		{
			>= ITEM_LIGHT00_U => behind == IsFromBehind,
			> BAG01_L => !behind && !IsFromBehind,
			_ => !behind,
		};
	}

	/// <summary>1 for a direction that leads to the right of the screen, else -1.</summary>
	private static int Forward(int dir) => dir is Dir.UP or Dir.RIGHT ? 1 : -1;

	private (int X, int Y) GetHatOffset(bool looksLeft)
	{
		(int ahead, int down) = (Chara.atamaX_, Chara.atamaY_ - 1);
		(ahead, down) = IsChild ? FitChildsHat(ahead, down) : FitOldHat(ahead, down);
		int facing = Facing;
		// When he looks round, only the picture of the hat tells where his head is turned.
		if (Seb is >= KYORO_U and <= KYORO_L)
			facing = facing is Dir.RIGHT or Dir.LEFT ? looksLeft ? Dir.LEFT : Dir.RIGHT : looksLeft ? Dir.DOWN : Dir.UP;
		if (facing is Dir.LEFT or Dir.UP)
			ahead--;
		return (Forward(facing) * ahead, down);
	}

	private (int Ahead, int Down) FitChildsHat(int ahead, int down) => Seb switch
	{
		>= UTSUBUSE_U and <= UTSUBUSE_L => (ahead, down - 4),
		NOBORU_KODOMO_R or NOBORU_KODOMO_D or NAWATOBI_KODOMO_R or NAWATOBI_KODOMO_D => (0, 3),
		>= TENT0_R and <= TENT1_L or BAKETSU_R or BAKETSU_L or NAIHU_R or NAIHU_L => (ahead, down - (1 - Odd)),
		HORU_R or HORU_D or HAKUSYU_R or HAKUSYU_L => (ahead, 4),
		HURO_R or HURO_L => (1, 1),
		TENT10_R or TENT10_L or TENT30_R or TENT30_L => (1, 3),
		TENT20_R or TENT20_L => (1, 4),
		_ => (ahead, down),
	};

	private (int Ahead, int Down) FitOldHat(int ahead, int down) => Seb switch
	{
		UTSUBUSE_R or UTSUBUSE_L or PUNCH_R or PUNCH_L or HURO_R or HURO_L or TORIDASU_ROUZIN_R or TORIDASU_ROUZIN_D or TENT20_ROUZIN_R
			or TENT20_ROUZIN_D => (0, 0),
		WALK2_U or WALK2_L => (ahead - Odd, down),
		MONYOMONYO_U or MONYOMONYO_L => (ahead + 1, down - Odd),
		CAMERA_R or CAMERA_D => (0, down),
		YOROKOBU_OTOKO_R or YOROKOBU_OTOKO_L => (0, 2),
		NOKOGIRI_R or NOKOGIRI_L or BIRD_WATCHING_R or BIRD_WATCHING_D or SIT_R or SIT_D or SIT_EAT_R or SIT_EAT_D or SIT_EAT_KATATE_R
			or SIT_EAT_KATATE_D or TENT0_ROUZIN_R or TENT0_ROUZIN_D or BAKETSU_ROUZIN_R or BAKETSU_ROUZIN_D or NAIHU_ROUZIN_R
			or NAIHU_ROUZIN_D or TENT1_ROUZIN_R or TENT1_ROUZIN_D => (1, 1),
		SIT_U or SIT_L or SIT_EAT_U or SIT_EAT_L or SIT_EAT_KATATE_U or SIT_EAT_KATATE_L or TENTAI_KANSOKU_U => (3, 1),
		TENTAI_KANSOKU_L => (-2, 1),
		TENT2_R or TENT2_L or ROUPU_R or ROUPU_L or TAIMATSU_R or TAIMATSU_L or NAWATOBI_R or NAWATOBI_L or TENT10_R or TENT10_L
			or TENT30_R or TENT30_L or NOBORU_R or NOBORU_L => (0, 1),
		MONYOMONYO_R or MONYOMONYO_D or SKETCH_R or SKETCH_D => (2, down),
		TATAKU_R or TATAKU_D => (1, 2),
		HORU_R or HORU_D or CATCH_R or CATCH_D => (1, down),
		SKETCH_U or SKETCH_L => (3 + Odd, down - Odd),
		TAKOAGE_R or TAKOAGE_L or UTAU_R or UTAU_L => (2, 3),
		_ => (ahead, down),
	};
}
