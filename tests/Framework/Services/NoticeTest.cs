/*
 * Checks that gifts from messages and from the service pop up over the form being played, one
 * window after another, and are handed over. Start puts the messages into the preferences before
 * the form is shown, then lets the game run a little; Press taps the window away. After the last
 * window the form of the test must be on top again.
 */
using System.Threading;
using Framework.Tests.Core;
using Xunit;
using zorva.framework.form;
using zorva.framework.system;
using zorva.vessa.system.notification.ui;

namespace Framework.Tests.Services;

/// <summary>Gifts come to the player on the screen that he plays on.</summary>
public sealed class NoticeTest : ViewTest
{
	private const string PUSHED = "ﾌﾟｯｼｭ通知により";

	private string Screen => machine_.DrawnText;

	/// <summary>Later messages count first. What the game doesn't allow, or what is none of its gifts, is forgotten.</summary>
	[Fact]
	public void MessagesBringGifts()
	{
		// Lines are taken from the last to the first, so the medal comes before the money.
		// 99999999999 is too large for an int and is dropped like the lines that can't be read.
		Start("hello\nevt_1_3\nmedal_5\nevt_2_4\nevt_1__2\nevt_1_99999999999\nmedal_x");
		Assert.Contains("medal_5x5", Screen);
		Assert.DoesNotContain(PUSHED, Screen);
		Assert.Equal(100, Shop.Money);
		Press();
		machine_.Step(10);
		Assert.Contains(PUSHED, Screen);
		Press();
		machine_.Step(5);
		// Money is the 3 of evt_1_3, which shows that neither the 4 nor the 2 was taken, and no
		// message is left to bring it again.
		Assert.Equal((3, 0), (Shop.Money, NotifyManager.GetInstance().GetValuesNum()));
		Assert.Same(form_, forms_.GetTopForm());
	}

	[Fact]
	public void AGiftIsHandedOverOnceAndSaved()
	{
		Start("");
		TestSaves saves = TestSaves.GetInstance();
		saves.NewGame(0, ["Ann"]);
		ZvZorvaService.GetInstance().AddGift(Gift.Creators.Compensation, "@9", "@x", "@", "", "@1,7", "ticket_x", "coin");
		machine_.Step(20);
		Assert.Equal(7, Shop.Money);
		Assert.Contains("ticket_x", Screen);
		Press();
		Assert.Contains("アイテムが無事に", Screen);
		Press();
		Assert.Contains("coin", Screen);
		// A gift without a number is shown without a count.
		Assert.DoesNotContain("coinx", Screen);
		Assert.InRange(((ZvFormBase)forms_.GetTopForm()).Engine.Frame, 12, 16);
		Press();
		Press();
		// Saving doesn't end after a fixed number of steps, so the game is stepped until the call
		// is noted, for a minute at most.
		Assert.True(SpinWait.SpinUntil(
			() =>
			{
				machine_.Step();
				return saves.Calls.Contains("saved 0");
			},
			60_000));
		Assert.Same(form_, forms_.GetTopForm());
		Assert.False(ZvZorvaService.GetInstance().HasGifts);
	}

	private void Start(string messages)
	{
		Shop.Open();
		machine_.Preferences.Set("_notification_data", messages);
		Show();
		WindowPictures.Show();
		machine_.Step(4);
	}

	private void Press()
	{
		machine_.Step();
		Tap(120, 150);
	}
}
