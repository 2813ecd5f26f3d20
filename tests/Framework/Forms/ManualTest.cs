/*
 * Checks the pages of the manual by pressing keys and reading the drawn text. Open shows a game
 * form, lays the manual with its engine above it and runs three frames, and Press plays one whole
 * key stroke.
 */
using Xunit;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Framework.Tests;

public sealed class ManualTest : ViewTest
{
	[Fact]
	public void PagesGoRoundAndTheLastTellsWhoMadeTheGame()
	{
		Open("first", "second", "third");
		Config.APPLI_TITLE = "Camp";
		Assert.Contains("遊び方1/3first", machine_.DrawnText);
		Press(Canvas.KEY_SELECT);
		Assert.Contains("second", machine_.DrawnText);
		Press(Canvas.KEY_RIGHT);
		// The last page shows the credits with APPLI_TITLE in place of its own text, yet it counts
		// among the three.
		Assert.Contains("このゲームについてCamp制作", machine_.DrawnText);
		Assert.DoesNotContain("third", machine_.DrawnText);
		Press(Canvas.KEY_SELECT);
		Assert.Contains("first", machine_.DrawnText);
		Press(Canvas.KEY_LEFT);
		Assert.Contains("3/3", machine_.DrawnText);
		ZvSoftLabel.MODORU.Push();
		machine_.Step(2);
		Assert.Same(form_, forms_.GetTopForm());
	}

	[Fact]
	public void AnEmptyManualHasNoPages()
	{
		Open();
		Press(Canvas.KEY_SELECT);
		// Without pages the key has nothing to turn to, and the heading still stands.
		Assert.Contains("遊び方", machine_.DrawnText);
	}

	private void Open(params string[] pages)
	{
		Show();
		WindowPictures.Show();
		ManualForm manual = new();
		manual.SetEngine(new ZvManualFormEngine(pages));
		forms_.Push(manual);
		machine_.Step(3);
	}

	private void Press(int key)
	{
		// The key stays down for one full frame, so that the game notices it, and two more frames
		// draw the new page.
		Canvas.GetInstance().KeyDown(key, true);
		machine_.Step();
		Canvas.GetInstance().KeyUp(key);
		machine_.Step(2);
	}

	private sealed class ManualForm() : ZvFormBase(FormStyles.Dialog)
	{
		protected override void OnUpdateSoftLabel(ref int softL, ref int softR) => softR = ZvSoftLabel.MODORU.Id;
	}
}
