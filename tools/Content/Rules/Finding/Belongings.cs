/*
 * Lists what a found row brings along, by its class. It goes one step only: Player.Find asks again
 * for each row it adds, so goods bring a model and the model its activities.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using zorva.framework.data;

namespace Content.Rules.Finding;

/// <summary>What comes with a row that is found.</summary>
internal static class Belongings
{
	/// <summary>
	/// Entries may be null, which Player.Find passes over. An empty shelf brings the stocked one,
	/// STOCKED ids further: 10 brings 60.
	/// </summary>
	public static IEnumerable<BaseData?> Of(BaseData row) => row switch
	{
		UrimonoData goods =>
		[
			.. goods.chipModel_.Select(ChipModel.Find), .. goods.boushi_.Select(BoushiData.Find), .. goods.kaban_.Select(KabanData.Find),
			.. goods.vehicle_.Select(VehicleData.Find), .. goods.syouhin_.Select(SyouhinData.Find),
			.. goods.visitAnim_.Select(VisitAnimeData.Find),
		],
		Character chara => [BoushiData.Find(chara.initBoushi_), KabanData.Find(chara.initKaban_)],
		KukakuData site => [site.BuildingModel],
		ChipModel model =>
		[
			.. model.visitAnime_.SelectMany(ids => ids).Append(model.seisakuAnime_).Select(VisitAnimeData.Find), .. model.GetSyouhinList(),
			model.type_ == ChipModel.TYPE_SYOUHIN_TANA ? ChipModel.Find(model.id_ + GoodsRules.STOCKED) : null,
		],
		CombinationData combination => [combination.Chara],
		_ => [],
	};
}
