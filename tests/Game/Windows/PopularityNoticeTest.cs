/*
 * Checks when closing the popularity window starts the event of thanks: from grade 10 on, and only
 * while the thanked mark is 0. Both the event's own flag and the text on the screen have to agree.
 */
using System;
using data;
using form;
using Game.Tests.Screens;
using Host;
using Xunit;

namespace Game.Tests.Windows;

/// <summary>The secretary thanks the player for a high grade, once in all his games.</summary>
public sealed class PopularityNoticeTest
{
	private readonly Player player_ = new(static hub => hub.frmGame_);

	[Theory]
	[InlineData(9, 0, false)]
	[InlineData(10, 0, true)]
	[InlineData(12, 0, true)]
	[InlineData(12, 1, false)]
	public void HeIsThankedWhenTheWindowCloses(int grade, int thanked, bool expected)
	{
		(S.NinkiKakudukeSaikou, S.System.ReviewOnegai) = (grade, thanked);
		EventData thanks = EventData.data[EventData.ID_REVIEW_ONEGAI];
		// Event data outlives a single case, so the flag is reset.
		thanks.executed_ = false;
		player_.Screen.Push(SubForm.MakePopularity(grade));
		player_.Wait(50);
		player_.Press(Key.Enter);
		// The first Enter must not start the event yet; the second one closes the window.
		Assert.False(thanks.executed_);
		player_.Press(Key.Enter);
		player_.Wait(20);
		Assert.Equal((expected, expected), (thanks.executed_, player_.Text.Contains("ここまで", StringComparison.Ordinal)));
		player_.Press(Key.Enter, Key.Enter, Key.Enter);
		Assert.True(player_.Screen.IsTop());
	}
}
