using System;
using System.Collections.Generic;
using System.Linq;
using data;
using ui.formula;
using zorva.framework.data;
using zorva.framework.script;

namespace Content.Rules.Finding;

/// <summary>Whatever a player can have, he has to be able to come by. Fifteen years are played month by month to find out.</summary>
internal sealed class FindingRules : RuleSet
{
	private const string NEWER =
		"has never come in a long game, so nobody knows whether it does; \"YEARS=16 ./test ASensiblePlayer\" plays one (docs/game.md, Tuning)";

	private const int FIRST_MONTH = 4;
	private const int LAST_MONTH = 16 * 12 + 2;

	/// <summary>When the player looks what there is: some things only come by day.</summary>
	private static readonly int[] HOURS = [23, 12];

	/// <summary>The player has the same reception from the start, by another row.</summary>
	private static readonly int[] SPARE = [ChipModel.ID_KANRIGOYA];

	/// <summary>Who has won the legendary guest by the end hears other words than who hasn't.</summary>
	private static readonly int[] ELSEWISE = [EventData.ID_ED_HIGHSCORE, EventData.ID_ED_LOWSCORE];

	/// <summary>What a flag of these tables says isn't that the player has it.</summary>
	private static readonly Type[] UNFOUND = [typeof(SyoutaiData), typeof(KyakusouData), typeof(NenmatsuData), typeof(ZissekiData)];

	/// <summary>What has to be found of each table.</summary>
	private static readonly Dictionary<Type, Predicate<BaseData>> WANTED = new()
	{
		[typeof(ChipModel)] = row => IsWanted((ChipModel)row),
		[typeof(Character)] = row => row is Character chara && (chara.type_ == Character.TYPE_ANIMAL || chara.IsCustomer()),
		// Some only say that something has happened.
		[typeof(EventData)] = row => row is EventData story && !ScriptData.CheckEmpty(story.execsScript_) && !ELSEWISE.Contains(story.id_),
		// A site turned round comes with the other.
		[typeof(KukakuData)] = row => row is KukakuData site && (site.refId_ == -1 || site.refId_ > site.id_),
		[typeof(BoushiData)] = _ => true,
		[typeof(CombinationData)] = _ => true,
		[typeof(ItemData)] = _ => true,
		[typeof(KabanData)] = _ => true,
		[typeof(KenkyuuData)] = _ => true,
		[typeof(MachiData)] = _ => true,
		[typeof(SyouhinData)] = _ => true,
		[typeof(SyoutaiData)] = _ => true,
		[typeof(UrimonoData)] = _ => true,
		[typeof(VisitAnimeData)] = _ => true,
		[typeof(YuudouTextData)] = _ => true,
		[typeof(ZissekiData)] = _ => true,
	};

	public override IEnumerable<Fault> FindFaults()
	{
		if (EventData.data.Length == 0)
			return [];
		Player player = Play();
		// Whatever else is missing may only be so for a loop.
		Fault[] loops = [.. Loops.Find(player)];
		return loops.Length > 0 ? loops : FindMissing(player).Concat(player.Seen.Newer.Select(row => new Fault(row.GetType(), row, NEWER) { IsNote = true }));
	}

	private static IEnumerable<Fault> FindMissing(Player player) =>
		from table in DataManager.Tables
		where WANTED.ContainsKey(table.RowType)
		from row in table.Rows
		where row != null && WANTED[table.RowType](row) && !player.Has(row)
		select new Fault(table.RowType, row, row is YuudouTextData ? "never comes, or never goes" : "can't be found by anybody");

	private static Player Play()
	{
		Player player = new() { Month = FIRST_MONTH };
		foreach (DataTable table in DataManager.Tables.Where(table => !UNFOUND.Contains(table.RowType)))
			foreach (BaseData row in table.Rows.Where(row => row?.Check(ChipModel.FLAG_INIT_FIND) == true))
				player.Find(row);
		HashSet<int> byScripts = Scripts.FindCalled(CustomFormula.EVENT);
		EventData[] byCode = Array.FindAll(
			EventData.data, story => ScriptData.CheckEmpty(story?.termsScript_) && !ScriptData.CheckEmpty(story?.execsScript_) && !byScripts.Contains(story!.id_));
		for (; player.Month <= LAST_MONTH; player.Month++)
		{
			int before;
			do
			{
				before = player.Count;
				Take(player, Array.FindAll(byCode, story => player.Seen.HasCome(story, player.Month)), static _ => null, static story => story.execsScript_);
				// Some achievements are for who plays better than usual.
				Take(
					player, Array.FindAll(ZissekiData.data, goal => goal != null && player.Seen.HasCome(goal, player.Month)), static _ => null,
					static goal => goal.execsScript_);
				foreach (int hour in HOURS)
				{
					player.Hour = hour;
					PlayMonth(player);
				}
			}
			while (player.Count > before);
		}
		return player;
	}

	/// <summary>Takes whatever the player can have now.</summary>
	private static void PlayMonth(Player player)
	{
		Take(player, EventData.autoEvents_, story => story.termsScript_, story => story.execsScript_);
		Take(player, Character.autoEvents_, chara => chara.termsScript_, chara => chara.execsScript_);
		if (player.HasEvent("research-open"))
			Take(player, KenkyuuData.data, offer => offer.termsScript_, offer => offer.execScript_);
		if (player.HasEvent("tours-open"))
			Take(player, SyoutaiData.data, tour => tour.termsScript_, tour => tour.execsScript_);
		Take(player, ZissekiData.data, goal => goal.clearTermsScript_, goal => goal.execsScript_);
		Take(player, YuudouTextData.data, hint => player.Holds(hint.findTermScript_, hint) && player.Holds(hint.finishTermScript_, hint));
		Take(player, CombinationData.data, combination => combination.chips_.All(partner => Meets(player, partner)));
		Take(player, ItemData.data, item => item.type_ == ItemData.TYPE_SYUUKAKU && IsYielded(player, item));
		Take(player, ChipModel.data, model => model.seisakuSeasonFlag_ > 0 || player.HasLand && model.type_ == ChipModel.TYPE_JAMAMONO);
	}

	private static void Take<T>(Player player, T[] rows, Predicate<T> isThere)
		where T : BaseData
	{
		foreach (T row in rows)
		{
			if (row != null && !player.Has(row) && isThere(row))
				player.Find(row);
		}
	}

	private static void Take<T>(Player player, T[] rows, Func<T, ScriptData?> getConditions, Func<T, ScriptData> getActions)
		where T : BaseData
	{
		foreach (T row in rows)
		{
			if (row == null || player.Has(row) || !player.Holds(getConditions(row), row))
				continue;
			player.Find(row);
			player.Do(getActions(row));
		}
	}

	/// <summary>Is there anything for one side of a combination?</summary>
	private static bool Meets(Player player, int[] partner) => partner[0] switch
	{
		CombinationData.PARAMTYPE_MODEL => player.Has(ChipModel.Find(partner[1])),
		CombinationData.PARAMTYPE_GROUP => CountGroup(player, partner[1]) > 0,
		CombinationData.PARAMTYPE_GROUP_COUNT => CountGroup(player, partner[1]) >= partner[2],
		CombinationData.PARAMTYPE_RANK => player.HasRank(partner[1]),
		CombinationData.PARAMTYPE_PARAM0 => player.GetUsual(UsualGame.APPEAL) >= partner[1],
		CombinationData.PARAMTYPE_PARAM1 => player.GetUsual(UsualGame.SCENERY) >= partner[1],
		_ => true,
	};

	private static int CountGroup(Player player, int group) =>
		ChipModel.data.Count(model => model?.CheckGroupType(group) == true && player.Has(model));

	/// <summary>
	/// The first thing that a model yields is always there, others wait for a combination. Insects and fish live anywhere.
	/// </summary>
	private static bool IsYielded(Player player, ItemData item) => ChipModel.Find(item.seisanChipModel_) is not { } model
		? item.Check(ItemData.FLAG_MUSHI | ItemData.FLAG_SAKANA)
		: player.Has(model) && (model.GetItemList()[0] == item || CombinationData.data.Any(row => row?.Item == item && player.Has(row)));

	private static bool IsWanted(ChipModel model) => model.type_ == ChipModel.TYPE_TENT
		|| model.Check(ChipModel.FLAG_BUILDING) && model.buildPrice_ > 0 && !SPARE.Contains(model.id_);
}
