/*
 * Checks what a single form does between its engine, its opener and the player: soft labels,
 * answers of closed dialogs, page buttons, the fast run for developers and touch values. The tests
 * drive real frames with machine_.Step, since labels, answers and page turns are worked out there.
 * Form registers one type and one state with labels of their own, and Engine answers for one kind
 * of touch value, so that each test can tell who decided.
 */
using System;
using Host;
using Xunit;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace Framework.Tests;

public class FormTest : GameTest
{
	[Fact]
	public void TheStateDecidesOverTheSoftKeysBeforeTheTypeDoes()
	{
		Form form = new();
		Start(form);
		Assert.Equal(("", ""), Labels());
		form.type_ = Form.LIST;
		Assert.Equal(("決定", "戻る"), Labels());
		form.ChangeState(Form.EDIT);
		Assert.Equal(("完了", ""), Labels());
		// State 9 has no setting of its own, so the labels of the type come back.
		form.ChangeState(new Id(9));
		Assert.Equal(("決定", "戻る"), Labels());
		form.SetEngine(new Engine { SoftR = ZvSoftLabel.HELP });
		// The engine gets the labels already chosen and replaces only the right one. Once
		// CustomSoft is set, its choice is left out again.
		Assert.Equal(("決定", "ヘルプ"), Labels());
		form.Engine.CustomSoft = true;
		Assert.Equal(("決定", "戻る"), Labels());
		// OnChangeState gets the state that is left: -1 before the first change, then 0, the
		// number of EDIT.
		Assert.Equal([-1, 0], form.Left);
		// Settings belong to the class they were registered for, so a plain TestForm finds none
		// for the same state.
		Assert.Null(new TestForm { state_ = Form.EDIT }.CurrentSetting);

		(string, string) Labels()
		{
			machine_.Step();
			return (ZvSoftLabel.Left, ZvSoftLabel.Right);
		}
	}

	[Fact]
	public void AnOpenerHearsOfTheAnswerBeforeItGoesOn()
	{
		TestForm opener = new();
		TestForm dialog = new(FormStyles.Dialog);
		Start(opener);
		machine_.Step();
		opener.dialog_ = dialog;
		opener.Push(dialog, closed => opener.Calls.Add($"answer {closed.result_}"));
		machine_.Step(2);
		dialog.Pop(3);
		opener.Calls.Clear();
		machine_.Step();
		// The answer comes in the frame after Pop, ahead of the opener's update, so the opener can
		// already use the result 3. Its dialog_ is cleared as well.
		Assert.Equal(["answer 3", "update", "draw"], opener.Calls);
		Assert.Null(opener.dialog_);
	}

	[Fact]
	public void AnOpenerThatIsClosedByTheAnswerIsNotUpdated()
	{
		TestForm game = new();
		TestForm opener = new(FormStyles.Dialog);
		TestForm dialog = new(FormStyles.Dialog);
		TestForm next = new(FormStyles.Dialog);
		Start(game);
		game.Push(opener);
		machine_.Step();
		opener.Push(dialog, _ =>
		{
			opener.Pop();
			// This one leaves, so the game hears for it.
			opener.Push(next, _ => game.Calls.Add("heard"));
		});
		machine_.Step();
		dialog.Pop();
		opener.Calls.Clear();
		machine_.Step(2);
		// The opener was popped inside the answer, so its own update has to be left out in that
		// same frame. The form it pushed stays on top all the same.
		Assert.DoesNotContain("update", opener.Calls);
		Assert.Same(next, forms_.GetTopForm());
		next.Pop();
		machine_.Step();
		Assert.Contains("heard", game.Calls);
	}

	[Theory]
	[InlineData(ZvGameView.ID_PAGE_L, -1)]
	[InlineData(ZvGameView.ID_PAGE_R, 1)]
	public void AHeldPageButtonTurnsOnePageAndThenAllOfThem(int button, int add)
	{
		TestForm form = new();
		Start(form);
		machine_.Step();
		form.windowPage_ = new ZvFormBase.WindowPage { keyEnable_ = true };
		TouchComponent touched = new() { id = button };
		form.OnTouchPagePress(new TouchEvent(TouchEvent.TYPE_DOWN, touched));
		// A press turns one page in the first frame and none in the second, although the button is
		// still held.
		Assert.Equal((add, 0), (Turn(), Turn()));
		machine_.Clock.Advance(350);
		// After the wait one more frame passes without a turn. From then on each frame turns a
		// page until the touch leaves the button.
		Assert.Equal(0, Turn());
		Assert.Equal((add, add), (Turn(), Turn()));
		form.OnTouchPagePress(new TouchEvent(TouchEvent.TYPE_LEAVE, touched));
		Assert.Equal(0, Turn());

		int Turn()
		{
			machine_.Step();
			return form.windowPage_.add_;
		}
	}

	[Fact]
	public void DevelopersRunASecondInAFrame()
	{
		TestForm form = new();
		Start(form);
		machine_.Step();
		machine_.Input.Press(Key.D4);
		machine_.Step();
		// One update came from the first step and 20 from the single step with the key held: 1 +
		// 20 = 21.
		Assert.Equal(21, form.update_);
		form.Updating = () => forms_.Push(new TestForm());
		// The first of the 20 updates pushes another form, which ends the run at once: 21 + 1 =
		// 22.
		machine_.Step();
		Assert.Equal(22, form.update_);
	}

	[Fact]
	public void TheEngineAnswersBeforeTheForm()
	{
		Form form = new();
		form.SetEngine(new Engine { Kind = 2 << 16 });
		// The kind sits above the lower 16 bits, which hold the index. The engine knows kind 2 and
		// answers 7. For kind 1 it returns Empty, so the form's 5 counts.
		Assert.Equal((7, 5), (form.DoGetTouchValue(2 << 16 | 3, 0), form.DoGetTouchValue(1 << 16 | 3, 0)));
		form.DoSetTouchValue(2 << 16, 1);
		form.DoSetTouchValue(1 << 16 | 9, 1);
		// The engine took kind 2, so the form never saw it. Kind 1 arrived without its index 9.
		Assert.Equal([1 << 16], form.Set);
		Assert.Throws<NotSupportedException>(() => form.DoSetTouchValue(3 << 16, 0));
		Assert.Equal((false, true), (form.DoTouchEvent(new TouchEvent(TouchEvent.TYPE_UP, null)), form.DoTouchEvent(new TouchEvent())));
	}

	private sealed class Form : TestForm
	{
		public static readonly Id LIST = Type<Form>(ZvSoftLabel.KETTEI, ZvSoftLabel.MODORU);
		public static readonly Id EDIT = State<Form>(ZvSoftLabel.KANRYOU, ZvSoftLabel.NONE);

		/// <summary>The states that it left.</summary>
		public System.Collections.Generic.List<int> Left { get; } = [];

		/// <summary>The kinds of touch values that were set.</summary>
		public System.Collections.Generic.List<int> Set { get; } = [];

		public override int GetTouchValue(int type, int index) => 5;

		public override void SetTouchValue(int type, int value)
		{
			if (type == 3 << 16)
				throw new NotSupportedException();
			Set.Add(type);
		}

		protected override void OnChangeState(int before) => Left.Add(before);
	}

	private sealed class Engine : FormEngine
	{
		public SoftButton? SoftR { get; init; }
		public int Kind { get; init; }

		public override TouchValue GetTouchValue(int type, int index) => type == Kind ? 7 : TouchValue.Empty;

		public override bool SetTouchValue(int type, int value) => type == Kind;

		/// <summary>
		/// Refuses just TYPE_UP, so that both answers can be seen coming out of DoTouchEvent.
		/// </summary>
		public override bool OnTouchEvent(TouchEvent e) => e.type != TouchEvent.TYPE_UP;

		public override void GetSoftLabels(ref SoftButton softL, ref SoftButton softR) => softR = SoftR!;
	}
}
