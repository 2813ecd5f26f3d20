using System;
using data;
using form;
using ui.formula;
using zorva.framework.script;
using zorva.vessa.ui;

namespace ui;

// The story.
public partial class AppData
{
	/// <summary>Runs an event. A number that no event has does nothing.</summary>
	/// <param name="args">What its texts have in their slots, with tabs between; null for the name of the camp.</param>
	/// <param name="argi">What its script reaches as $0, $1 and so on.</param>
	/// <param name="delay">Updates to wait before it begins. A save that comes meanwhile has it.</param>
	public void ExecEvent(int id, string args, int[] argi, int delay = 0)
	{
		if (EventData.Find(id) is not { } row)
			return;
		row.executed_ = true;
		if (!ScriptData.CheckEmpty(row.execsScript_))
			News.Note();
		ScriptEngine.Execute(row.execsScript_, new CustomArgs(args ?? S.strName, S.TalkChara), argi, delay: delay);
	}

	/// <summary>Goods have reached another level. There is a window for that if there is room for it, or else a line.</summary>
	public void TellOfBetterGoods(UrimonoData goods)
	{
		if (!News.HasRoom(CheckAlreadyEvent(EventData.ID_HAZIMETE_SYOUHIN_LEVEL_UP) ? 0 : News.NOW))
		{
			Tell(Language.LT("<co=25,85,255><0></co>の価格がアップしました!!", goods.name_));
			return;
		}
		News.Note();
		Push(SubForm.MakeGoodsLevelUp(goods));
	}

	/// <summary>Has an event run?</summary>
	public bool CheckAlreadyEvent(int id) => EventData.Find(id)?.executed_ == true;

	/// <summary>The event that a script belongs to, or -1.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public int GetDelayId(ScriptData script) => Array.FindIndex(EventData.data, row => row?.execsScript_ == script);
}
