/*
 * Fills the set of people's animations in its constructor, through two helpers of ActionSet that
 * each add one group with an entry for every direction. Actions drawn from four sides come first
 * and need only the number of their upward view; those drawn from two sides name both. The last
 * argument is how many frames of the game one frame of the animation lasts, so a smaller one plays
 * faster. GetResource has to give the resource that these numbers belong to.
 */
using R;
using zorva.vessa.ui;

namespace game;

/// <summary>What people do, and how fast.</summary>
public class BodySet : ActionSet<BodySet>
{
	public BodySet()
	{
		// Up, right, down and left get WALK_U, WALK_U + 1, WALK_U + 2 and WALK_U + 3, so the four
		// views must stay together and in this order when Body is renumbered.
		AddAction(Body.WALK_U, 4);
		AddAction(Body.WALK2_U, 4);
		AddAction(Body.WAIT_U, 10);
		AddAction(Body.WAIT2_U, 10);
		AddAction(Body.SIT_U, 10);
		AddAction(Body.SIT_EAT_U, 10);
		AddAction(Body.SIT_EAT_KATATE_U, 10);
		AddAction(Body.MONYOMONYO_U, 10);
		AddAction(Body.KYORO_U, 4);
		AddAction(Body.UTSUBUSE_U, 4);
		AddAction(Body.TATAKU_U, 4);
		AddAction(Body.CAMERA_U, 4);
		AddAction(Body.TSURI_U, 4);
		AddAction(Body.HORU_U, 4);
		AddAction(Body.ZITENSYA_U, 4);
		AddAction(Body.ANIMAL02_NORU_WAIT_U, 10);
		AddAction(Body.ANIMAL02_NORU_WALK_U, 4);
		AddAction(Body.SKETCH_U, 4);
		AddAction(Body.RAZICON_U, 4);
		AddAction(Body.BIRD_WATCHING_U, 4);
		AddAction(Body.NAGERU_U, 4);
		AddAction(Body.CATCH_U, 4);
		AddAction(Body.HORU2_U, 4);

		// Up and right share the first number, down and left the second; swapped arguments would
		// turn people the wrong way.
		AddSideAction(Body.YOROKOBU_R, Body.YOROKOBU_L, 2);
		AddSideAction(Body.YOROKOBU_OTOKO_R, Body.YOROKOBU_OTOKO_L, 2);
		AddSideAction(Body.HAKUSYU_R, Body.HAKUSYU_L, 4);
		AddSideAction(Body.KANASHIMU_R, Body.KANASHIMU_L, 4);
		AddSideAction(Body.TENT0_R, Body.TENT0_L, 4);
		AddSideAction(Body.TENT1_R, Body.TENT1_L, 4);
		AddSideAction(Body.TENT2_R, Body.TENT2_L, 4);
		AddSideAction(Body.MUSHITORI_R, Body.MUSHITORI_L, 4);
		// The upward view takes the place of the right one here, and so serves for up and right.
		AddSideAction(Body.TENTAI_KANSOKU_U, Body.TENTAI_KANSOKU_L, 10);
		AddSideAction(Body.NEBUKURO_R, Body.NEBUKURO_L, 10);
		AddSideAction(Body.BAKETSU_R, Body.BAKETSU_L, 4);
		AddSideAction(Body.NAIHU_R, Body.NAIHU_L, 4);
		AddSideAction(Body.ROUPU_R, Body.ROUPU_L, 4);
		AddSideAction(Body.TAIMATSU_R, Body.TAIMATSU_L, 4);
		AddSideAction(Body.NOKOGIRI_R, Body.NOKOGIRI_L, 4);
		AddSideAction(Body.OMOTYABAKO_R, Body.OMOTYABAKO_L, 4);
		AddSideAction(Body.TAKOAGE_R, Body.TAKOAGE_L, 4);
		AddSideAction(Body.UTAU_R, Body.UTAU_L, 4);
		AddSideAction(Body.UKIWA_R, Body.UKIWA_L, 4);
		AddSideAction(Body.NAWATOBI_R, Body.NAWATOBI_L, 4);
		AddSideAction(Body.TENT10_R, Body.TENT10_L, 4);
		AddSideAction(Body.TENT20_R, Body.TENT20_L, 2);
		AddSideAction(Body.TENT30_R, Body.TENT30_L, 2);
		AddSideAction(Body.PUNCH_R, Body.PUNCH_L, 4);
		AddSideAction(Body.NOBORU_R, Body.NOBORU_L, 4);
		AddSideAction(Body.HURO_R, Body.HURO_L, 10);
		AddSideAction(Body.ASE_R, Body.ASE_L, 4);
		AddSideAction(Body.ODOROKU_R, Body.ODOROKU_L, 4);
		AddSideAction(Body.MOGU_R, Body.MOGU_L, 4);
		AddSideAction(Body.TORIDASU_R, Body.TORIDASU_L, 4);
		// The downward view takes the place of the left one here, and so serves for down and left.
		AddSideAction(Body.TORIDASU_ROUZIN_R, Body.TORIDASU_ROUZIN_D, 4);
		AddSideAction(Body.HINOTYOUSEI_R, Body.HINOTYOUSEI_L, 8);
		AddSideAction(Body.HINOTYOUSEI_ROUZI_R, Body.HINOTYOUSEI_ROUZI_L, 8);
		AddSideAction(Body.MOGU2_R, Body.MOGU2_L, 4);
		AddSideAction(Body.AOMUKE_R, Body.AOMUKE_L, 4);
		AddSideAction(Body.HEAD_R, Body.HEAD_L, 4);
		AddSideAction(Body.UKIWA_OTOKO_R, Body.UKIWA_OTOKO_L, 4);
		AddSideAction(Body.KAGONI_IRERU_R, Body.KAGONI_IRERU_L, 4);
		AddSideAction(Body.KENKYU_R, Body.KENKYU_L, 4);
	}

	public override ResourceManager GetResource() => Body.Resource;
}
