using System;
using data;

namespace ui;

// Happy guests fill a gauge, and a full one starts a fever: for a while everybody wants to camp.
public partial class AppData
{
	public const int FEVER_MAX = 5000;

	private const int GAIN_FRAMES = 20;

	// The last gain, and for how long it could be shown. Nothing shows it.
	public int effFeverFrame_;
	public int effFeverValue_;

	public bool IsFever() => S.FeverFrameNokori > 0;

	/// <summary>Fills the gauge or prolongs the fever.</summary>
	/// <param name="doubutsu">Is it because of an animal, which has an event of its own?</param>
	public void AddFeverValue(int add, bool doubutsu)
	{
		S.FeverValue = Math.Min((IsFever() ? S.FeverFrameNokori : S.FeverValue) + add, FEVER_MAX);
		if (IsFever())
		{
			S.FeverFrameNokori = S.FeverValue;
			return;
		}
		(effFeverFrame_, effFeverValue_) = (GAIN_FRAMES, add);
		// The fire burns on until the player has time for a fever.
		if (S.FeverValue < FEVER_MAX || !doubutsu && !News.HasRoom(News.NOW))
			return;
		if (!doubutsu)
			ExecEvent(
				CheckAlreadyEvent(EventData.ID_HAZIMETE_CAMPNETSU_SAIKOU)
					? EventData.ID_MAIKAI_CAMPNETSU_SAIKOU
					: EventData.ID_HAZIMETE_CAMPNETSU_SAIKOU,
				null, null);
		S.FeverFrameNokori = FEVER_MAX;
	}
}
