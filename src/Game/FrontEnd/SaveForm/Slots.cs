/*
 * Turns the stored system arrays into the texts shown for each save. ReadSlots fills slots_ page
 * by page with a manual and an automatic save, and ReadSlot decodes one of them.
 */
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
		string name = S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + slot];
		if (date == SystemData.EMPTY)
			return new Slot(true, "", "", "", false);
		if (date == SystemData.DAMAGED)
			return new Slot(false, name, LT("データが壊れています。"), "", false);
		// The date is packed in decimal: 31205 gives year 3, month 12 and hour 5.
		string when = LT("<0>年 <1>月 <2>時", $"{date / 10_000,2}\t{date / 100 % 100}\t{date % 100}");
		string money = S.System.strs[SystemData.SYSSAVES_SAVE1_MONEY + slot];
		// Text that is no number goes through LT instead; sum is then 0, so it isn't a debt.
		bool known = long.TryParse(money, CultureInfo.InvariantCulture, out long sum);
		return new Slot(false, name, when, known ? YEN(LT("G"), sum) : LT(money), sum < 0);
	}

	/// <summary>What is shown of a slot.</summary>
	/// <param name="Name">Of the camp.</param>
	/// <param name="Date">In the game's own time.</param>
	private sealed record Slot(bool IsEmpty, string Name, string Date, string Money, bool IsDebt);
}
