using ui;
using zorva.framework.data;

namespace data;

/// <summary>What somebody says, and what is said next.</summary>
public class TalkData : BaseData<TalkData>, ITalkData
{
	/// <summary>-1 for whoever speaks already.</summary>
	[RowOf<Character>]
	public int chara_;

	/// <summary>-1 at the end.</summary>
	[RowOf<TalkData>]
	public int next_;
	[ManyTexts]
	public string[] text_;

	public override DataFormat GetFormat() => new("talk.txt", DataLoad.FieldOrder, -1, null);

	public virtual ITalkData GetNext() => Find(next_);

	public virtual string[] GetText() => text_;

	public virtual ZvDataPack GetChara() =>
		Character.Find(chara_ == -1 ? S.TalkChara : chara_) is { } speaker ? DataPack.Make(speaker) : null;
}
