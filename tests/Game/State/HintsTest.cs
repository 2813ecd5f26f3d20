using data;
using ui;
using Xunit;

namespace Game.Tests;

/// <summary>The lines at the lower edge that say what to do next.</summary>
public sealed class HintsTest
{
	public HintsTest() => Hub.NewGame(0, ["森", 1L]);

	private static AppData Hub => AppData.GetInstance();

	[Fact]
	public void NobodyIsAskedToInviteTheLegendWhileATourGoesOn()
	{
		YuudouTextData.data[YuudouTextData.ID_LEGEND].ChangeState(YuudouTextData.STATE_FINDED);
		Assert.True(IsLegendAskedFor());
		Hub.map_.syoutai_ = SyoutaiData.data[0];
		Assert.False(IsLegendAskedFor());
		// She may not have been happy.
		Hub.map_.syoutai_ = null;
		Assert.True(IsLegendAskedFor());
	}

	private static bool IsLegendAskedFor()
	{
		for (int frame = 0; frame < 10; frame++)
			Hub.CheckAutoEvents();
		return Hub.popup_.Get($"{YuudouTextData.ID_LEGEND}") != null;
	}
}
