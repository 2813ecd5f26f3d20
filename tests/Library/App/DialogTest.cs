/*
 * Checks the game's dialogs against the boxes of the headless machine. A test starts the
 * application, lays an answer ready by caption or by place, and then shows the dialog; the button
 * comes back through the callback of Show or as the result of ShowSelection. The boxes shown are
 * kept, so their title, text and buttons can be checked afterwards.
 */
using System.Threading.Tasks;
using Host;
using Host.Headless;
using Xunit;
using zorva.vessa.ui;

public sealed class DialogTest : ApplicationTest
{
	[Theory]
	[InlineData(Dialog.DIALOG_INFO, "了解", Dialog.BUTTON_OK)]
	[InlineData(Dialog.DIALOG_YESNO, "はい", Dialog.BUTTON_YES)]
	[InlineData(Dialog.DIALOG_YESNO, "いいえ", Dialog.BUTTON_NO)]
	[InlineData(Dialog.DIALOG_YESNOCANCEL, "中止", Dialog.BUTTON_CANCEL)]
	public void EachButtonHasItsAnswer(int type, string caption, int answer)
	{
		Start();
		machine_.Dialogs.Answer(caption);
		int heard = 0;
		// The callback has run by the time Show returns, so the answer can be checked at once.
		new Dialog(type, "").Show(result => heard = result);
		Assert.Equal(answer, heard);
	}

	[Theory]
	[InlineData("送る", 1)]
	[InlineData("いいえ", 0)]
	public void AgreeingOpensTheAddress(string caption, int opened)
	{
		Start();
		machine_.Dialogs.Answer(caption);
		Dialog dialog = new(Dialog.DIALOG_YESNO, "確認");
		// The tab parts the text from the address: what follows it is opened on agreeing and is
		// not shown. The <br> becomes a line break.
		dialog.SetText("一行目<br>二行目\thttps://example.com/");
		dialog.SetButtons(["送る"]);
		dialog.Show();
		HeadlessDialogs.Box box = Assert.Single(machine_.Dialogs.Shown);
		Assert.Equal(("確認", "一行目\n二行目"), (box.Title, box.Text));
		// One caption was given for two buttons, so the second keeps its usual one.
		Assert.Equal(["送る", "いいえ"], box.Buttons);
		Assert.Equal(opened, machine_.Surroundings.Opened.Count);
	}

	[Theory]
	[InlineData(false)]
	[InlineData(true)]
	public void TheKeyThatAnswersIsNotForTheGame(bool text)
	{
		Canvas canvas = Canvas.GetInstance();
		string pressed = "";
		app_.Updating = () =>
		{
			canvas.DecideKeyState();
			pressed += canvas.CheckKeyPulse(Keys.Select) ? 'x' : '.';
		};
		Start();
		machine_.Input.Press(Key.Enter);
		// Takes the press into an update before the box opens, so Enter is already held when the
		// box is answered.
		machine_.Input.Next();
		machine_.Dialogs.Answer(0);
		if (text)
			canvas.ImeOnBlock("", 0, 0);
		else
			new Dialog(Dialog.DIALOG_INFO, "").Show();
		machine_.Step(2);
		machine_.Input.Release(Key.Enter);
		machine_.Step();
		machine_.Input.Press(Key.Enter);
		machine_.Step(2);
		// One mark for each frame: two with the old press still held, one after the release, then
		// the new press, which pulses once. An x among the first three would mean that the game
		// got the key of the box.
		Assert.Equal("...x.", pressed);
	}

	[Fact]
	public async Task AWorkerCanAskThePlayer()
	{
		Start();
		machine_.Dialogs.Answer("はい");
		Task<int> worker = Task.Factory.StartNew(() => new Dialog(Dialog.DIALOG_YESNO, "").ShowSelection(), TaskCreationOptions.LongRunning);
		// The worker waits for its answer while this thread runs the frames that let the box be
		// shown. Awaiting the worker straight away would stop those frames.
		app_.Wait(() => worker.IsCompleted, 1, 0);
		Assert.Equal(Dialog.BUTTON_YES, await worker);
	}
}
