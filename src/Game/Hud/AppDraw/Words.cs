using zorva.vessa.ui;

namespace ui;

// Languages that have no painted words of their own have them written, with an outline.
public static partial class AppDraw
{
	/// <summary>Is the player on the map itself? There, the words have to stay on top of it.</summary>
	private static bool IsOnMap => AppData.GetInstance() is var game && (game.IsTopForm(game.frmGame_) || game.IsTopForm(game.frmShop_));

	/// <summary>Writes a word from a point on, or on a rectangle.</summary>
	/// <param name="shadow">With a faint shadow?</param>
	private static void DrawWord(Graphics g, in Word word, float x, float y, bool shadow = false) =>
		GUtil.DrawStringBold_colorAndFontSizeAndWidth(
			g, word.Text, x + word.X, y + word.Y, word.Width, word.Fill, word.Outline, word.Size, CENTERED, 1, word.Thickness, shadow);

	/// <summary>Writes it above the map.</summary>
	/// <inheritdoc cref="DrawWord"/>
	private static void DrawWordOnMap(Graphics g, in Word word, float x, float y) => GUtil.DrawStringBold_NoneFukidasi(
		g, word.Text, x + word.X, y + word.Y, word.Width, word.Fill, word.Outline, word.Size, CENTERED, 1, word.Thickness);

	/// <param name="X">From the picture that it stands for, as the next one.</param>
	/// <param name="Width">It is centred in that.</param>
	/// <param name="Size">Of its letters.</param>
	/// <param name="Thickness">Of its outline.</param>
	private readonly record struct Word(string Text, int X, int Y, int Width, int Fill, int Outline, int Size, float Thickness);
}
