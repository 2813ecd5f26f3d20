using savedata;
using zorva.framework.data;
using zorva.framework.script;

namespace data;

/// <summary>A line that tells the player what to do next.</summary>
public class YuudouTextData : FindableData<YuudouTextData>
{
	public const int STATE_FINISHED = 2;

	/// <summary>Asks to invite the legendary guest, so it rests while a tour goes on.</summary>
	public const int ID_LEGEND = 11;

	public string explain_;

	// When it is shown, and when it goes.
	[Conditions]
	public ScriptData findTermScript_;
	[Conditions]
	public ScriptData finishTermScript_;

	public override DataFormat GetFormat() => new("yuudou_text.txt", DataLoad.FieldOrder, SaveData.SAVEB_YUUDOU_TEXT, []);

	/// <summary>Its conditions alone say when it comes.</summary>
	public override void OnNewGame()
	{
	}
}
