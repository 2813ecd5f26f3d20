using System.Linq;
using data;
using form;
using main;
using map;
using ui;

namespace Album;

/// <summary>
/// The end of the map at all times of the day, and what falls from the sky. Time stands still, since the player is removing something.
/// </summary>
internal sealed class Skies : Chapter
{
	private static GameForm Camp => AppData.GetInstance().frmGame_;

	protected override Page[] Pages =>
	[
		// The next one brings the effects back.
		Look("plain", 5, 12, 0, 0),
		Look("day", 5, 12), Look("evening", 5, StayTime.SUNSET_TIMEZONE[4][2]), Look("night", 5, 23), Look("morning", 5, StayTime.SUNSET_TIMEZONE[4][0]),
		Look("winter", 1, 12),
		Look("fever", 5, 12, AppData.FEVER_MAX),
	];

	private static Page Look(string name, int month, int hour, int fever = 0, int quality = 1) => new(name, Editing.Calm, () =>
	{
		S.Gametime = new GameCalender(3, month, hour, 20, 0, 0).time_;
		(S.FeverFrameNokori, S.Quality) = (fever, quality);
		foreach (ItemData row in ItemData.data.Where(static row => row != null))
			row.activeTime_ = 0;
		AppData.GetInstance().LoadSeasonResource();
		Camp.DestructMode();
		Camp.map_.UpdateBrightness();
		Camp.world_.Refresh();
		Camp.world_.SetCursor(0, 82 * GameMap.STEP_Y);
	});
}
