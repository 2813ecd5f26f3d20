/*
 * Tests the window in which the points of a finished game are spent on a new one. The constructor
 * leaves such a game and strikes Enter on a slot, so each test starts with the cursor on the first
 * row and nothing chosen. Choices lower the points left, which may go below zero; only the start
 * button, reached by going up from the first row, refuses that.
 */
using System.Linq;
using data;
using form;
using Host;
using savedata;
using ui;
using Xunit;
using zorva.framework.form;

namespace Game.Tests.Windows;

/// <summary>The window opens over an empty slot, with 500 points to spend.</summary>
public sealed class CarryOverWindowTest
{
	private const string REFUSAL = "オーバーしています";

	private readonly RunningGame game_ = RunningGame.Instance;

	public CarryOverWindowTest()
	{
		FinishedGame.Leave();
		game_.OpenSlots();
		game_.Strike(Key.Enter);
	}

	private static SubForm Window => (SubForm)FormManager.GetInstance().GetTopForm();

	private string Screen => game_.Machine.DrawnText;

	[Fact]
	public void TheKeysLeadToAGameForAllThePointsButNoMore()
	{
		// Left does nothing at zero. Six steps up and one down make 5,000,000, which takes all 500
		// points.
		game_.Strike(Key.Left, Key.Right, Key.Right, Key.Right, Key.Right, Key.Right, Key.Right, Key.Left, Key.Enter);
		Assert.Contains("お金+5,000,000", Screen);
		// Enter takes the campfire for 5 more points, hence -5.
		game_.Strike(Key.Down, Key.Down, Key.Right, Key.Enter);
		Assert.Contains(":-5", Screen);
		game_.Strike(Key.Up, Key.Up, Key.Up, Key.Enter);
		Assert.Contains(REFUSAL, Screen);

		// The first Enter closes the refusal. Going down from the button leads to row 0 again, and
		// Enter on the campfire gives it back.
		game_.Strike(Key.Enter, Key.Down, Key.Down, Key.Down, Key.Enter, Key.Up, Key.Up, Key.Up);
		// The answer has to be ready before the button asks for the name.
		game_.Machine.Dialogs.Enter("二周目");
		game_.Strike(Key.Enter);
		game_.BeginPlaying();
		Assert.Equal((5_300_000, 0), (S.Money, ChipModel.data[ChipModel.ID_CAMPFIRE].stock_));
		Assert.Equal(FinishedGame.SCORE, AppData.GetInstance().GetHighScore());
	}

	[Fact]
	public void TheMouseLeadsThereToo()
	{
		foreach (string left in (string[])[":495", ":500", ":495"])
		{
			game_.Click("キャンプファイヤー");
			Assert.Contains(left, Screen);
			// A double click would count once.
			game_.Machine.Step(6);
		}

		game_.Click("研究ポイント");
		for (int i = 0; i < 5; i++)
			game_.Click("研究ポイント", 385);
		Assert.Contains("研究ポイント+1,000", Screen);
		ClickStart();
		Assert.Contains(REFUSAL, Screen);
		game_.Click("了解");
		// A click to the left of the amount lowers it, enough to pay for the campfire as well.
		game_.Click("+1,000", -120);

		// The button doesn't press the row that the cursor is on.
		game_.Click("キャンプファイヤー");
		game_.Machine.Step(6);
		game_.Click("キャンプファイヤー");
		game_.Machine.Dialogs.Enter("二周目");
		ClickStart();
		game_.BeginPlaying();
		Assert.Equal((810, 2), (S.KenkyuuPt0, ChipModel.data[ChipModel.ID_CAMPFIRE].stock_));
	}

	[Theory]
	[InlineData("DDDDD", 5, 0)]
	[InlineData("DDDDDD", 6, 1)]
	[InlineData("DDDDDDDUUUUU", 2, 2)]
	[InlineData("U", 33, 27)]
	[InlineData("UU", 32, 27)]
	[InlineData("UL", 32, 27)]
	[InlineData("UD", 0, 0)]
	[InlineData("UR", 0, 0)]
	public void TheListFollowsTheCursor(string keys, int select, int scroll)
	{
		// Rows 0 to 32 are shown six at a time, and 33 is the button below them. So row 6 scrolls
		// by one, and row 32 by 27. After seven steps down, five steps up reach row 2, still the
		// top one in view.
		game_.Strike([.. keys.Select(key => key switch { 'U' => Key.Up, 'D' => Key.Down, 'L' => Key.Left, _ => Key.Right })]);
		Assert.Equal((select, scroll), (Window.select_, Window.scrollValue_));
		Assert.Equal(0, AppData.Hikitsugi.GetTotalCost());
	}

	[Fact]
	public void WhoeverGoesBackStartsNothing()
	{
		// Kept in a variable, since it is no longer on top once Escape has closed it.
		SubForm window = Window;
		game_.Strike(Key.Right, Key.Escape);
		Assert.IsType<SaveForm>(FormManager.GetInstance().GetTopForm());
		Assert.Equal((0, false), (window.result_, SaveManager.HIKITSUGI));
		// What was chosen before is still there when the window opens again.
		game_.Strike(Key.Enter);
		Assert.Contains("お金+1,000,000", Screen);
	}

	/// <summary>The title has a button of the same name, so this one is found by its neighbour.</summary>
	private void ClickStart() => game_.Click("残り", 520);
}
