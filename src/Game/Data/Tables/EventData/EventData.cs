using System.Linq;
using java.io;
using main;
using savedata;
using ui.formula;
using zorva.framework.data;
using zorva.framework.script;
using zorva.vessa.util;

namespace data;

/// <summary>Something that happens: a part of the story, a lesson, a reward.</summary>
public partial class EventData : BaseData<EventData>
{
	/// <summary>An event that doesn't wait until others have been heard: the player waits for it, or it belongs to the one before.</summary>
	public const int TYPE_AT_ONCE = 1;

	/// <summary>The events about the number of fans, in the order in which they are looked at.</summary>
	public static readonly int[] FAN_EVENT = [ID_FAN10, ID_FAN50, ID_FAN100, ID_FAN250, ID_FAN250, ID_FAN500, ID_FAN1000, ID_FAN1500];

	/// <summary>
	/// The events that happen by themselves, once their conditions hold. Those come first that the player would miss: what belongs to a season,
	/// and lessons that help him on.
	/// </summary>
	public static EventData[] autoEvents_ = [];

	public int type_;

	/// <summary>Empty for what only the code or another script runs.</summary>
	[Conditions]
	public ScriptData termsScript_;
	public ScriptData execsScript_;

	/// <summary>Has it happened?</summary>
	[PlayState]
	public bool executed_;

	/// <summary>The hour in which the clock alone says that it isn't due. Hundreds of events wait for their month.</summary>
	private long quietHour_ = -1;

	public override DataFormat GetFormat() =>
		new("events.txt", DataLoad.FieldOrder, SaveData.SAVEB_EVENTS, [new SerializeField(nameof(executed_))])
		{
			OnLoadAll = static () => autoEvents_ =
				[.. data.Where(static row => !ScriptData.CheckEmpty(row?.termsScript_)).OrderBy(static row => row.sort_)],
		};

	/// <summary>Can it wait until the player has time for it?</summary>
	public bool CanWait => type_ != TYPE_AT_ONCE;

	/// <summary>Do its conditions hold?</summary>
	public bool IsDue()
	{
		long hour = S.Gametime / GameCalender.TIME_HOUR;
		if (hour == quietHour_)
			return false;
		int before = CustomFormula.StateReads;
		bool isDue = ScriptEngine.Execute(termsScript_).ToBoolean();
		if (!isDue && CustomFormula.StateReads == before)
			quietHour_ = hour;
		return isDue;
	}

	/// <summary>Lets it happen, with whoever is speaking now.</summary>
	/// <inheritdoc cref="Execute(int, string, int[])"/>
	public void Execute(string args, int[] argi) => Execute(S.TalkChara, args, argi);

	/// <summary>Lets it happen, again if need be.</summary>
	/// <param name="chara">Who speaks.</param>
	/// <param name="args">What its texts leave open, with tabs between; null for the name of the camp.</param>
	/// <param name="argi">What the script reaches as $0, $1 and so on.</param>
	public void Execute(int chara, string args, int[] argi)
	{
		executed_ = true;
		S.TalkChara = chara;
		ScriptEngine.Execute(execsScript_, new CustomArgs(args ?? S.strName, chara), argi);
		S.TalkChara = 0;
	}

	/// <summary>Lets it happen if it hasn't yet.</summary>
	/// <returns>Whether it did.</returns>
	/// <inheritdoc cref="Execute(int, string, int[])"/>
	public bool CheckAndExecute(int chara, string args, int[] argi)
	{
		if (executed_)
			return false;
		Execute(chara, args, argi);
		return true;
	}

	/// <inheritdoc cref="CheckAndExecute(int, string, int[])"/>
	public bool CheckAndExecute(string args, int[] argi) => CheckAndExecute(S.TalkChara, args, argi);

	/// <summary>Lets it happen if it hasn't yet and there is room for it. Its occasion comes again.</summary>
	/// <param name="chara">Who speaks.</param>
	public void TellOnce(int chara = Character.ID_HISYOKO)
	{
		if (executed_ || !News.HasRoom(News.NOW))
			return;
		News.Note();
		Execute(chara, null, null);
	}

	public override void OnSerialize(OutputStream stream) => StreamUtil.WriteBoolean(stream, executed_);

	public override void OnDeserialize(InputStream stream) => executed_ = StreamUtil.ReadBoolean(stream);
}
