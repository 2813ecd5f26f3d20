namespace Paint;

/// <summary>What stands in front of the <see cref="Landscape"/>.</summary>
internal static class TitleScreen
{
	public static void Fill(Sheet sheet)
	{
		sheet.Add("name", Name(Logo.Paint()));
		sheet.Add("choice", Interface.BlankStartButton(92, 24));
		for (int frame = 0; frame < 2; frame++)
			sheet.Add($"bus-{frame}", Bus(frame), whole: true);
	}

	public static void FillJapanese(Sheet sheet) => sheet.Add("name", Name(Logo.PaintJapanese()));

	/// <summary>With room above, since it hangs higher than the screen, and below, where a line of other languages goes.</summary>
	private static Picture Name(Picture logo)
	{
		Picture name = new(logo.Width, 100);
		name.Paste(logo, 0, 12);
		return name;
	}

	/// <summary>The screen has its middle near the right edge, so there is room on that side.</summary>
	private static Sprite Bus(int lift)
	{
		const int ROOM = 44;
		Sprite bus = Vehicles.Bus(lift);
		Sprite wide = new(bus.Width + ROOM, bus.Height, bus.Anchor);
		wide.Paste(bus, 0, 0);
		wide.Shadow.Paste(bus.Shadow, 0, 0);
		return wide;
	}
}
