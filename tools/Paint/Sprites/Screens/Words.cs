/*
 * Puts written words on the sheet in three groups: plain words in bold letters, banners whose
 * letters can jump, and small labels for the time and for saved games. Fill holds the words and
 * colours as data. AddBanner turns one word into a series of numbered pictures, while Half and Tag
 * return one picture each, in a fixed size that doesn't depend on the word.
 */
using System.Linq;
using static Paint.Colour;

namespace Paint;

/// <summary>Short words that appear when something good happens.</summary>
internal static class Words
{
	public static void Fill(Sheet sheet)
	{
		// The same text may occur several times in other colours, so the first entry, not the
		// word, has to be unique.
		foreach (var (name, word, upper, lower, rim) in ((string, string, Colour, Colour, Colour)[])
		[
			("get-0", "GET!", Straw, Yellow, Wood1), ("get-1", "GET!", Water4, Blue3, Blue1), ("get-2", "GET!", White, Teal2, Leaf1),
			("get-3", "GET!", White, Pink2, Plum), ("max", "MAX", Yellow, Orange, Wood1), ("level", "LV", Wood1, Wood1, White),
			("rank", "RANK", White, Cream, Wood1), ("left", "LEFT", White, Cream, Wood1),
			("power-up", "POWER UP!", Yellow, Orange, Red1), ("level-up", "LEVEL UP!", Straw, Yellow, Wood1),
			("up-0", "UP!", Skin1, Red3, Red1), ("up-1", "UP!", Straw, Orange, Red1),
		])
			sheet.Add(name, BoldLetters.Write(word, upper, lower, rim));

		sheet.EndRow();
		AddBanner(sheet, "got", "GET!", Yellow, Orange);
		AddBanner(sheet, "new", "NEW!", Straw, Yellow);
		AddBanner(sheet, "levelled", "LEVEL UP!", Straw, Yellow);
		AddBanner(sheet, "built", "DONE!", White, Cream);
		AddBanner(sheet, "arrived", "CHECK IN", White, Teal2);
		AddBanner(sheet, "success", "SUCCESS!", Straw, Yellow, jumps: false);
		AddBanner(sheet, "failure", "MISSED", White, Blue3, jumps: false);

		sheet.Add("am", Half("AM", Water2));
		sheet.Add("pm", Half("PM", Red2));
		sheet.Add("small-level", BoldLetters.Paint("#...#.# #...#.# #...#.# #...#.# ###..#.", Ink, Ink, Cream));
		sheet.Add("exp", SmallLetters.Paint("EXP", Wood2));
		sheet.Add("manual-save", Tag("SAVE", Wood1, Wood3, Wood4));
		sheet.Add("own-save", Tag("AUTO", Leaf2, Teal1, Teal2));
		sheet.Add("record", Tag("BEST", Red1, Red2, Red3));
	}

	/// <summary>
	/// A word of fat letters. In each of the pictures behind the first, one letter more jumps. It hangs by the middle of its
	/// upper edge.
	/// </summary>
	private static void AddBanner(Sheet sheet, string name, string word, Colour upper, Colour lower, bool jumps = true)
	{
		const int HEIGHT = 15;
		const int ROOM = 4;
		// Resting letters stand this much lower than the upper room, so that a raised one still
		// has ROOM above it for the rim.
		const int JUMP = 3;
		Picture[] letters = [.. word.Select(letter => FatLetters.Letter(letter, HEIGHT, 2.1, White, upper, lower, lower, 11))];
		// Letters are set side by side by their widths alone, which bring the gap with them; the
		// one behind the last letter is taken off again.
		int width = letters.Sum(letter => letter.Width) - FatLetters.GAP + 2 * ROOM;
		// The round with -1 raises nothing and gives picture 0; after that, just the letter with
		// the number jumping is up. GET! thus makes got-0 to got-4, and a space counts as a letter
		// too. Without jumps there is only picture 0.
		for (int jumping = -1; jumping < (jumps ? word.Length : 0); jumping++)
		{
			Picture line = new(width, HEIGHT + 2 * ROOM + JUMP);
			int x = ROOM;
			foreach (var (i, letter) in letters.Index())
			{
				line.Paste(letter, x, ROOM + (i == jumping ? 0 : JUMP));
				x += letter.Width;
			}
			// All pictures of a word share size and anchor, so the rest of it stays in place when
			// they change.
			Sprite banner = new(width, line.Height, (width / 2, 0));
			// The rim is made from the finished line, so it follows the raised letter.
			banner.Paste(FatLetters.Rim(line, (White, 7, 1, 2), (Wood1, 5, 1, 1), (Wood1, 3, 0, 0)), 0, 0);
			sheet.Add($"{name}-{jumping + 1}", banner, whole: true);
		}
	}

	/// <summary>Of the day; the time stands close below it.</summary>
	private static Picture Half(string word, Colour colour)
	{
		// One size for both words, so that they can take each other's place.
		Picture half = new(9, 6);
		half.Paste(SmallLetters.Paint(word, colour), 0, 0);
		return half;
	}

	/// <summary>What a game was saved by, or that something was never better.</summary>
	private static Picture Tag(string word, Colour dark, Colour face, Colour light)
	{
		Picture tag = new(30, 13);
		tag.Rounded(0, 0, 30, 13, 2, dark);
		// Leaves one dark row above and two below, which gives the tag a thick lower edge.
		tag.Rounded(1, 1, 28, 10, 1, face);
		tag.Row(2, 1, 26, light);
		Picture letters = BoldLetters.Write(word, White, White, dark);
		// The added 1 puts an odd column of spare room on the left: letters 23 wide leave 7, of
		// which 4 go to the left and 3 to the right.
		tag.Paste(letters, (tag.Width - letters.Width + 1) / 2, 2);
		return tag;
	}
}
