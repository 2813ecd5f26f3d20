using System;
using System.Collections.Generic;
using data;
using form;
using ui.formula;
using zorva.framework.script;

namespace ui;

// The story.
public partial class AppData
{
	/// <summary>Goods that have reached another level, until the player has heard of it.</summary>
	private readonly List<UrimonoData> betterGoods_ = [];

	/// <summary>Runs an event. A number that no event has does nothing.</summary>
	/// <param name="args">What its texts have in their slots, with tabs between; null for the name of the camp.</param>
	/// <param name="argi">What its script reaches as $0, $1 and so on.</param>
	/// <param name="delay">Updates to wait before it begins. A save that comes meanwhile has it.</param>
	public void ExecEvent(int id, string args, int[] argi, int delay = 0)
	{
		if (EventData.Find(id) is not { } row)
			return;
		row.executed_ = true;
		News.Note(News.CountWindows(row.execsScript_));
		ScriptEngine.Execute(row.execsScript_, new CustomArgs(args ?? S.strName, S.TalkChara), argi, delay: delay);
	}

	/// <summary>Goods have reached another level. The player hears of it when there isn't much else.</summary>
	public void AddBetterGoods(UrimonoData goods)
	{
		if (!betterGoods_.Contains(goods))
			betterGoods_.Add(goods);
	}

	/// <summary>Tells of the next ones, if there is room for that. The first time, it is explained, too.</summary>
	public void TellOfBetterGoods()
	{
		bool isFirst = !CheckAlreadyEvent(EventData.ID_HAZIMETE_SYOUHIN_LEVEL_UP);
		if (betterGoods_ is not [var goods, ..] || StayTime.IsNight || !News.HasRoom(isFirst ? 2 : 1))
			return;
		betterGoods_.RemoveAt(0);
		News.Note();
		Push(SubForm.MakeGoodsLevelUp(goods));
	}

	/// <summary>Has an event run?</summary>
	public bool CheckAlreadyEvent(int id) => EventData.Find(id)?.executed_ == true;

	/// <summary>The event that a script belongs to, or -1.</summary>
	public int GetDelayId(ScriptData script) => Array.FindIndex(EventData.data, row => row?.execsScript_ == script);
}
