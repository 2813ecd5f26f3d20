using System;
using savedata;
using zorva.framework.data;

namespace data;

/// <summary>What is remembered of a place when a tour ends there.</summary>
public class SyoutaiKekkaTextData : FindableData<SyoutaiKekkaTextData>
{
	[RowOf<ChipModel>]
	public int chipModel_;

	// What the guest says when he was pleased, and when he wasn't.
	public string text_;
	public string textShippai_;

	// Where he is shown, and where he looks: people, and animals.
	public int offX_;
	public int offY_;
	public int humanDir_;
	public int animalDir_;

	/// <summary>Null for none.</summary>
	public static SyoutaiKekkaTextData GetData(ChipModel model) => Array.Find(data, row => row?.chipModel_ == model.id_);

	/// <summary>-1 for a place without any.</summary>
	public static int GetDir(ChipModel model, Character chara) => GetData(model) switch
	{
		null => -1,
		var row => chara.type_ == Character.TYPE_CHARACTER ? row.humanDir_ : row.animalDir_,
	};

	public override DataFormat GetFormat() =>
		new("syoutai_kekka_text.txt", DataLoad.FieldOrder, SaveData.SAVEB_SYOUTAI_KEKKA_TEXT, []);

	/// <summary>All of them are there from the start.</summary>
	public override void OnNewGame() => ChangeState(STATE_FINDED);
}
