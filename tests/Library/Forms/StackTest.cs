/*
 * Checks in which order a stack of forms changes, starts, updates, draws and ends. Each test
 * begins with A, B and C shown from the bottom up, asks for changes through forms_ or through a
 * form, and runs frames with machine_.Step where starts and ends must happen. Read then gives the
 * calls that the forms noted, a letter (i start, u update, d draw, f end) and the name of the
 * form, while Stack gives the names from the bottom up.
 */
using System;
using System.Linq;
using System.Threading;
using Xunit;
using zorva.vessa.ui;

public sealed class StackTest : FormsTest
{
	private readonly NotingForm a_;
	private readonly NotingForm b_;
	private readonly NotingForm c_;

	public StackTest()
	{
		(a_, b_, c_) = (Make("A"), Make("B"), Make("C"));
		Show(a_, b_, c_);
	}

	/// <summary>
	/// An empty position finds no form, so place is null and the form goes to the top, or to the
	/// bottom if before is true. A leading "-" pops the place first: B still shows in "ABCD", but D
	/// lands on top and not beside it. A form that is its own place, as B is in the last row, goes
	/// on top too.
	/// </summary>
	[Theory]
	[InlineData("", "D", false, "ABCD")]
	[InlineData("", "D", true, "DABC")]
	[InlineData("A", "D", false, "ADBC")]
	[InlineData("B", "D", true, "ADBC")]
	// One that leaves is no place to stand at.
	[InlineData("-B", "D", false, "ABCD")]
	[InlineData("A", "C", false, "ACB")]
	[InlineData("", "A", false, "BCA")]
	[InlineData("B", "B", false, "ACB")]
	public void AFormIsPutNextToAnother(string position, string name, bool before, string expected)
	{
		FormBase? place = Find(position.TrimStart('-'));
		if (position.StartsWith('-'))
			place!.Pop();
		FormBase form = Find(name) ?? Make(name);
		// A form from the stack only moves and must keep its mode; the new D has to wait in
		// MODE_INIT.
		int mode = form.GetProcessMode();
		forms_.Push(place, form, before);
		Assert.Equal(expected, Stack);
		Assert.Equal(name == "D" ? FormManagerBase.MODE_INIT : mode, form.GetProcessMode());
		Assert.Equal(expected[^1].ToString(), forms_.Top.ToString());
		Assert.Equal(expected[0].ToString(), forms_.Down.ToString());
	}

	[Fact]
	public void FormsLeaveFromTheTopDownAndComeFromTheBottomUp()
	{
		NotingForm d = Make("D");
		NotingForm e = Make("E");
		// D pushes E during its own start, so E has to start and be updated within the same frame.
		d.Starting = () => forms_.Push(e);
		forms_.Pop();
		b_.Push(d);
		b_.Pop();
		machine_.Step();
		Assert.Equal("fC fB iD iE uE dA dD dE", Read());
		Assert.Equal("ADE", Stack);
	}

	[Fact]
	public void AFormThatLeavesBeforeItHasComeIsNeverCalled()
	{
		NotingForm d = Make("D");
		forms_.Push(d);
		d.Pop();
		machine_.Step();
		Assert.DoesNotContain("D", Read());
		Assert.Equal("ABC", Stack);
	}

	[Theory]
	// The current form starts anew, without an end. One that lay below comes back as it was.
	[InlineData("C", "fB fA iC uC dC")]
	[InlineData("A", "fC fB uA dA")]
	[InlineData("D", "fC fB fA iD uD dD")]
	public void OneFormTakesThePlaceOfAll(string name, string expected)
	{
		c_.Updating = () =>
		{
			// This comes before the change, because C is updated again in the same frame when it
			// takes its own place, and would ask for the change once more.
			c_.Updating = () => true;
			return forms_.ChangeCurrentForm(Find(name) ?? Make(name), false);
		};
		machine_.Step();
		Assert.Equal("uC " + expected, Read());
		Assert.Equal(name, Stack);
	}

	[Fact]
	public void AFormThatIsNotReadyIsCalledAgain()
	{
		int calls = 0;
		NotingForm d = Make("D");
		// One counter serves both: the fifth call lets D come alive, the tenth lets it leave.
		d.Starting = d.Ending = () => ++calls % 5 == 0;
		forms_.Push(d);
		while (!d.IsAlive())
			machine_.Step();
		Assert.Equal(5, calls);
		Assert.Equal(FormManagerBase.MODE_PREUPDATE, d.GetProcessMode());
		d.Pop();
		while (forms_.Count > 3)
			machine_.Step();
		Assert.Equal(10, calls);
	}

	[Fact]
	public void OnlyTheFormsOverTheMainWindowAreDialogs()
	{
		// D lies below B and C, so the first removal takes only E. D goes once those two have
		// left.
		forms_.Push(a_, new NotingForm("D", notes_) { Filled = false });
		forms_.Push(new NotingForm("E", notes_) { Filled = false });
		forms_.RemoveAllDialogs();
		machine_.Step();
		Assert.Equal("ADBC", Stack);
		b_.Pop();
		c_.Pop();
		machine_.Step();
		forms_.RemoveAllDialogs();
		machine_.Step();
		Assert.Equal("A", Stack);
	}

	[Fact]
	public void TheSoftKeysBelongToTheTopForm()
	{
		Canvas canvas = Canvas.GetInstance();
		c_.SetSoftLabel("OK", "Back", null, "4");
		machine_.Step();
		Assert.Equal(["OK", "Back", null, "4"], Enumerable.Range(0, 4).Select(canvas.GetSoftLabel));
		forms_.Push(Make("D"));
		machine_.Step();
		Assert.Equal("", canvas.GetSoftLabelL());
		forms_.Pop();
		machine_.Step();
		Assert.Equal("OK", canvas.GetSoftLabelL());
		forms_.MoveToDown(c_);
		Assert.Equal("CAB", Stack);
		machine_.Step(2);
		Assert.Equal("", canvas.GetSoftLabelL());

		FormBase stranger = Make("E");
		stranger.SetSoftLabel("No", "No", "No", "No");
		Assert.True(stranger.Push(Make("F")) && stranger.Pop());
		Assert.Equal(("", "CAB"), (stranger.GetLeftSoftLabel(), Stack));
	}

	[Fact]
	public void AnotherThreadChangesTheFormsToo()
	{
		NotingForm d = Make("D");
		RunFramesUntil(() =>
		{
			forms_.Push(d);
			forms_.Pop(b_);
			forms_.ChangeCurrentForm(a_, false);
			// B was popped above and is no place any more, so E goes on top of A.
			forms_.Push(b_, Make("E"));
		});
		machine_.Step(2);
		Assert.Equal("AE", Stack);
	}

	[Fact]
	public void TheFormsCanChangeBehindALoadingScreen()
	{
		using ManualResetEventSlim loaded = new();
		NotingForm d = Make("D");
		d.Starting = () =>
		{
			// The start of D must run on another thread than the frames: Step(10) below has to
			// return while this still waits.
			loaded.Wait();
			return forms_.Push(Make("E"));
		};
		forms_.ChangeCurrentForm(d, true);
		Assert.Equal((true, 120), (forms_.IsFormChanging(), forms_.GetTargetFps()));
		long shown = -1;
		forms_.SetAsyncMethod((_, time) => shown = time);
		machine_.Step(10);
		Assert.InRange(shown, 1, 10_000);
		loaded.Set();
		RunFramesUntil(() => SpinWait.SpinUntil(() => !forms_.IsFormChanging()));
		machine_.Step();
		Assert.Equal(20, forms_.GetTargetFps());
		Assert.StartsWith("fC fB fA iD iE uE", Read());
	}

	[Fact]
	public void AnErrorBehindTheLoadingScreenReachesThePlayer()
	{
		NotingForm d = Make("D");
		d.Starting = () => throw new InvalidOperationException("no map");
		forms_.ChangeCurrentForm(d, true);
		forms_.SetAsyncMethod((_, _) => { });
		machine_.Dialogs.Answer("了解");
		RunFramesUntil(() => SpinWait.SpinUntil(() => machine_.Dialogs.Shown.Count > 0));
		Assert.Contains("no map", machine_.Dialogs.Shown[0].Text);
	}

	private FormBase? Find(string name) =>
		Enumerable.Range(0, forms_.Count).Select(forms_.GetForm).FirstOrDefault(form => form.ToString() == name);
}
