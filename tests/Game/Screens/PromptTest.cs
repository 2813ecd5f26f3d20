/*
 * Checks the prompt drawn on the camp's screen while a player builds, moves, removes or lays a
 * path. Each test puts the screen into a mode, brings the cursor to a cell through Player, and
 * then looks for words in all the text that is drawn. The prompt follows the cursor, so PointAt or
 * Choose has to come before Expect.
 */
using System;
using System.Linq;
using data;
using form;
using Xunit;
using zorva.vessa.type;

namespace Game.Tests.Screens;

/// <summary>The bar below the map tells a player what he can do, and what it costs.</summary>
public sealed class PromptTest
{
	private readonly Player player_ = new(static game => game.frmGame_);
	/// <summary>
	/// The table can hold null rows, hence the question mark.
	/// </summary>
	private readonly ChipModel toilet_ = ChipModel.data.First(static row => row?.type_ == ChipModel.TYPE_TOIRE);

	private MapFormBase Screen => player_.Screen;

	private Location Reception
	{
		get
		{
			map.Building reception = player_.Map.GetBuildingList2(ChipModel.TYPE_KANRIGOYA)[0];
			return new Location(reception.xi_, reception.yi_, 0);
		}
	}

	/// <summary>
	/// Player's new game exists by now, since field initialisers run first. The fixed cells of the
	/// tests, such as 24,22 and 30,28, lie in the mown rectangle.
	/// </summary>
	public PromptTest() => Map.Camp.Mow(player_.Map, new Rect(22, 20, 17, 10));

	[Fact]
	public void WhoBuildsLearnsWhereAndWhatTheNextOneCosts()
	{
		Screen.BuildMode(toilet_, -1);
		player_.PointAt(Reception);
		Expect("そこには設置できません");
		// FindPlace gives another cell in each pass, because the last one is taken by then. The
		// tenfold price is announced only after ten.
		for (int i = 0; i < 10; i++)
		{
			Location place = player_.FindPlace();
			player_.PointAt(place);
			Expect($"トイレ ({place.Xi},{place.Yi})");
			player_.Choose(place);
			// The next one lies on it until he moves that.
			player_.Wait(60);
			Assert.DoesNotContain("そこには設置できません", player_.Text, StringComparison.Ordinal);
		}
		player_.PointAt(player_.FindPlace());
		Expect("値段が10倍です！");
	}

	[Fact]
	public void WhoMovesSomethingLearnsWhatHappensToIt()
	{
		Screen.BuildMode(toilet_, -1);
		Location place = player_.FindPlace();
		player_.Choose(place);
		Screen.ReplaceMode(null);
		player_.PointAt(new Location(30, 28, 0));
		Expect("どの施設を配置換えしますか？");
		player_.PointAt(place);
		Expect("『トイレ』を配置換え");
		player_.Choose(place);
		Expect("どこに移動しますか？");
		// The cursor is still on the toilet's own cell, so the prompt changes from asking for a
		// destination to turning on the spot.
		Screen.Rotate();
		player_.Wait(1);
		Expect("その場で回転します");
		player_.PointAt(new Location(30, 28, 0));
		Expect("どこに配置しますか？");
		player_.PointAt(Reception);
		Expect("そこには設置できません");
	}

	[Fact]
	public void WhoRemovesThingsLearnsWhatCanGo()
	{
		Screen.BuildMode(toilet_, -1);
		Location place = player_.FindPlace();
		player_.Choose(place);
		Screen.DestructMode();
		player_.PointAt(place);
		Expect("『トイレ』を撤去");
		// Removing goes on after one removal, so the prompt asks for the next facility.
		player_.Choose(place);
		Expect("どの施設を撤去しますか？");
	}

	[Fact]
	public void WhoLaysAWayOrRemovesOneChoosesBothEnds()
	{
		Screen.BuildMode(ChipModel.data[ChipModel.ID_MICHI], -1);
		player_.PointAt(new Location(24, 22, 0));
		Expect("どこから 小道 を敷きますか？");
		player_.Choose(new Location(24, 22, 0));
		Expect("どこまで敷きますか？");
		player_.Choose(new Location(24, 26, 0));

		Screen.DestructMode();
		player_.PointAt(new Location(24, 22, 0));
		Expect("小道");
		player_.Choose(new Location(24, 22, 0));
		Expect("どこまで撤去しますか？");
	}

	/// <summary>Spaces aren't among the letters that are drawn.</summary>
	private void Expect(string text) => Assert.Contains(text.Replace(" ", ""), player_.Text.Replace(" ", ""), StringComparison.Ordinal);
}
