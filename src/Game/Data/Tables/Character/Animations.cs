/*
 * Chooses the package that holds a character's pictures, by its type, and swaps an animation for
 * the variant that suits its build and gender. ConvSeb asks for the build first, so a boy gets the
 * animations of a child and not those of a man. Whatever has no variant keeps its number.
 */
using zorva.vessa.ui;
using static R.Body;

namespace data;

// Where its figure comes from.
public partial class Character
{
	/// <summary>
	/// Null for a type other than these three.
	/// </summary>
	public ResourceManager GetResource() => type_ switch
	{
		TYPE_CHARACTER => Resource.body,
		TYPE_ANIMAL => Resource.bodyAnimal,
		TYPE_NORIMONO => Resource.vehicle,
		_ => null,
	};

	/// <summary>The animation that takes the place of another for somebody of this build and gender.</summary>
	public int ConvSeb(int sebId) => taikaku_ switch
	{
		TAIKAKU_KODOMO => ForChild(sebId),
		TAIKAKU_ROUZIN => ForOld(sebId),
		_ => gender_ == GENDER_MALE ? ForMan(sebId) : sebId,
	};

	/// <summary>
	/// Keeps the distance from the first animation of a group: UKIWA_L becomes UKIWA_OTOKO_R plus
	/// UKIWA_L minus UKIWA_R. So a variant group must have the same order and spacing as the usual
	/// one.
	/// </summary>
	private static int ForMan(int seb) => seb switch
	{
		YOROKOBU_R or YOROKOBU_L => seb - YOROKOBU_R + YOROKOBU_OTOKO_R,
		UKIWA_R or UKIWA_L => seb - UKIWA_R + UKIWA_OTOKO_R,
		_ => seb,
	};

	/// <summary>
	/// The first case takes a whole run of numbers, so the children's run must match it entry by
	/// entry. Cheering has no case here: children do it as women do.
	/// </summary>
	private static int ForChild(int seb) => seb switch
	{
		>= ZITENSYA_U and <= TSURI_L => seb - ZITENSYA_U + ZITENSYA_KODOMO_U,
		TENT2_R or TENT2_L => seb - TENT2_R + TENT2_KODOMO_R,
		MUSHITORI_R or MUSHITORI_L => seb - MUSHITORI_R + MUSHITORI_KODOMO_R,
		ROUPU_R or ROUPU_L => seb - ROUPU_R + ROUPU_KODOMO_R,
		NAWATOBI_R or NAWATOBI_L => seb - NAWATOBI_R + NAWATOBI_KODOMO_R,
		PUNCH_R or PUNCH_L => seb - PUNCH_R + PUNCH_KODOMO_R,
		NOBORU_R or NOBORU_L => seb - NOBORU_R + NOBORU_KODOMO_R,
		_ => seb,
	};

	/// <summary>
	/// This run goes on to ANIMAL02_NORU_WALK_L, where that of children ends with TSURI_L. Gender
	/// isn't asked for, so old women also cheer with the men's animation.
	/// </summary>
	private static int ForOld(int seb) => seb switch
	{
		>= ZITENSYA_U and <= ANIMAL02_NORU_WALK_L => seb - ZITENSYA_U + ZITENSYA_ROUZIN_U,
		YOROKOBU_R or YOROKOBU_L => seb - YOROKOBU_R + YOROKOBU_OTOKO_R,
		TENT0_R or TENT0_L => seb - TENT0_R + TENT0_ROUZIN_R,
		TENT1_R or TENT1_L => seb - TENT1_R + TENT1_ROUZIN_R,
		MUSHITORI_R or MUSHITORI_L => seb - MUSHITORI_R + MUSHITORI_ROUZIN_R,
		BAKETSU_R or BAKETSU_L => seb - BAKETSU_R + BAKETSU_ROUZIN_R,
		NAIHU_R or NAIHU_L => seb - NAIHU_R + NAIHU_ROUZIN_R,
		TENT20_R or TENT20_L => seb - TENT20_R + TENT20_ROUZIN_R,
		TORIDASU_R or TORIDASU_L => seb - TORIDASU_R + TORIDASU_ROUZIN_R,
		HINOTYOUSEI_R or HINOTYOUSEI_L => seb - HINOTYOUSEI_R + HINOTYOUSEI_ROUZI_R,
		_ => seb,
	};
}
