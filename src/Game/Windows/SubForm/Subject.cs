using data;
using map;
using ui;

namespace form;

// What the window is about. The opener sets what the window asks for.
public partial class SubForm
{
	/// <summary>A number, an amount or the id of a row.</summary>
	public int value1_;

	/// <inheritdoc cref="value1_"/>
	public int value2_;

	public Building building_;
	public MapChip mapchip_;
	public ChipModel chipModel_;
	public Character chara_;

	/// <summary>What the window lists, or turns its pages through.</summary>
	public DataList dataList_;

	/// <summary>The text of a newsletter, whose title is the form's name.</summary>
	public string text_;

	/// <summary>What <see cref="chara_"/> says.</summary>
	public TalkData talk_;

	/// <summary>What its placeholders stand for, with tabs between.</summary>
	public string talkArg_;

	/// <summary>The events that the window tells of, one after the other, and the text of each.</summary>
	public int[] eventTypes_;

	/// <inheritdoc cref="eventTypes_"/>
	public string[] eventTexts_;
}
