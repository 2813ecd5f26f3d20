using System.Globalization;
using savedata;

namespace form;

public partial class SaveForm
{
	/// <summary>By page and row.</summary>
	private readonly Slot[,] slots_ = new Slot[PAGES, 2];

	private void ReadSlots()
	{
		for (int page = 0; page < PAGES; page++)
		{
			slots_[page, MANUAL] = ReadSlot(SystemData.SAVESLOT_SAVE1 + page);
			slots_[page, AUTO] = ReadSlot(SystemData.SAVESLOT_AUTO1 + page);
		}
	}

	private static Slot ReadSlot(int slot)
	{
		int date = S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot];
		if (date == -1)
			return new Slot(true, "", "", "", false);
		string when = LT("<0>年 <1>月 <2>時", $"{date / 10_000,2}\t{date / 100 % 100}\t{date % 100}");
		bool known = long.TryParse(
			S.System.strs[SystemData.SYSSAVES_SAVE1_MONEY + slot], CultureInfo.InvariantCulture, out long money);
		return new Slot(false, S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + slot], when, known ? YEN(LT("G"), money) : "", money < 0);
	}

	/// <summary>What is shown of a slot.</summary>
	/// <param name="Name">Of the camp.</param>
	/// <param name="Date">In the game's own time.</param>
	private sealed record Slot(bool IsEmpty, string Name, string Date, string Money, bool IsDebt);
}
