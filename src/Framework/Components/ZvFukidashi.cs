using System.Collections.Generic;
using R.Framework;
using zorva.framework.world.objects;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>Makes the speech balloons of the game. What is said often is registered, and then shown by its number.</summary>
public class ZvFukidashi
{
	private static readonly List<FukidashiData> data_ = [];

	/// <summary>Is drawn at once, and then serves for the next one.</summary>
	private static readonly Balloon shown_ = new("", Balloon.Colors.Blue);

	private static ZvFukidashi instance_;

	public static ZvFukidashi GetInstance() => instance_ ??= (ZvFukidashi)ZorvaEngine.Types.Fukidashi.Create();

	/// <summary>Registers words, and returns the number by which they are shown.</summary>
	/// <param name="priority">They give way to those of the same or a higher one.</param>
	public static int Regist(string text, Balloon.Colors color, BalloonObject.Styles style, int priority) =>
		Regist(new FukidashiData(data_.Count, text, color, null, 0, priority, style));

	/// <summary>Registers a picture, and returns the number by which it is shown.</summary>
	/// <inheritdoc cref="Regist(string, Balloon.Colors, BalloonObject.Styles, int)"/>
	public static int Regist(Seb seb, int frame, BalloonObject.Styles style, int priority) =>
		Regist(new FukidashiData(data_.Count, null, Balloon.Colors.Blue, seb, frame, priority, style));

	/// <summary>Registers an empty balloon, for the game to fill, and returns its number.</summary>
	/// <inheritdoc cref="Regist(string, Balloon.Colors, BalloonObject.Styles, int)"/>
	public static int Regist(BalloonObject.Styles style, int priority) => Regist(null, 0, style, priority);

	/// <summary>How many are registered.</summary>
	public static int GetSize() => data_.Count;

	/// <summary>The words with a number; null for pictures and for numbers that don't exist.</summary>
	public static string GetText(int id) => id >= 0 && id < data_.Count ? data_[id].Text : null;

	/// <param name="id">-1 for what isn't registered.</param>
	public static int GetPriority(int id) => id == NONE ? 0 : data_[id].Priority;

	/// <inheritdoc cref="Show(Graphics, int, int, int, int, int, object)"/>
	public static Balloon Show(
		Graphics g, int x, int y, int h, string text, Balloon.Colors color, BalloonObject.Styles style, int time, object arg) =>
		Show(g, x, y, h, new FukidashiData(NONE, text, color, null, 0, 0, style), time, arg);

	/// <inheritdoc cref="Show(Graphics, int, int, int, int, int, object)"/>
	public static Balloon Show(
		Graphics g, int x, int y, int h, Seb seb, int sebFrame, BalloonObject.Styles style, int time, object arg) =>
		Show(g, x, y, h, new FukidashiData(NONE, null, Balloon.Colors.Blue, seb, sebFrame, 0, style), time, arg);

	/// <summary>Draws a balloon for one frame.</summary>
	/// <param name="x">Where somebody stands who speaks.</param>
	/// <param name="h">How tall he is.</param>
	/// <param name="time">Frames since he began to speak.</param>
	/// <param name="arg">For the game.</param>
	/// <returns>The balloon. The next call changes it.</returns>
	public static Balloon Show(Graphics g, int x, int y, int h, int id, int time, object arg) =>
		Show(g, x, y, h, data_[id], time, arg);

	/// <inheritdoc cref="Add(WorldComponent, int, int, int, object)"/>
	public static BalloonObject Add(
		WorldComponent world, string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style, object arg) =>
		Add(world, new FukidashiData(NONE, text, color, null, 0, 0, style), length, delay, arg);

	/// <inheritdoc cref="Add(WorldComponent, int, int, int, object)"/>
	public static BalloonObject Add(
		WorldComponent world, Seb seb, int sebFrame, int length, int delay, BalloonObject.Styles style, object arg) =>
		Add(world, new FukidashiData(NONE, null, Balloon.Colors.Blue, seb, sebFrame, 0, style), length, delay, arg);

	/// <summary>Shows a balloon in a world.</summary>
	/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
	/// <param name="delay">Frames before that.</param>
	/// <param name="arg">For the game.</param>
	public static BalloonObject Add(WorldComponent world, int id, int length, int delay, object arg) =>
		Add(world, data_[id], length, delay, arg);

	/// <summary>Draws a text on a bar that comes from the side of the screen.</summary>
	public static void ShowSideFukidashi(Graphics g, int x, int y, int width, string text)
	{
		const int HEIGHT = 12;
		Component.SideFukidashi.DrawHorizontalLayer(g, x, y - 3, width, 0, 0);
		g.DrawText(text, x + 9, y + (HEIGHT - Window.GetFontHeight(g)) * 0.5f, width - 15, 0);
	}

	/// <summary>The game may change a balloon before it shows.</summary>
	/// <param name="id">-1 for one that isn't registered.</param>
	public virtual void OnMakeBalloon(Balloon balloon, int id, object arg)
	{
	}

	private static int Regist(in FukidashiData data)
	{
		data_.Add(data);
		return data.Id;
	}

	private static Balloon Show(Graphics g, int x, int y, int h, in FukidashiData data, int time, object arg)
	{
		Make(shown_, data, arg);
		BalloonObject.Show(g, x, y, h, shown_, data.Style, time);
		return shown_;
	}

	private static BalloonObject Add(WorldComponent world, in FukidashiData data, int length, int delay, object arg)
	{
		Balloon balloon = new("", Balloon.Colors.Blue);
		Make(balloon, data, arg);
		return world.Add(new BalloonObject(balloon, length, delay, data.Style) { balloonId_ = data.Id, playingOnly_ = world.IsPlaying });
	}

	private static void Make(Balloon balloon, in FukidashiData data, object arg)
	{
		balloon.Init(data.Text ?? "", (int)data.Color);
		balloon.WidthMax = 0;
		if (data.Seb != null)
			balloon.SetSpace(data.Seb, data.Frame, null, 0, 0, 0, (Balloon.BalloonRender)null);
		GetInstance().OnMakeBalloon(balloon, data.Id, arg);
	}

	/// <param name="Id">Its number, or -1.</param>
	/// <param name="Text">Null for a picture.</param>
	/// <param name="Frame">Of the picture.</param>
	private readonly record struct FukidashiData(
		int Id, string Text, Balloon.Colors Color, Seb Seb, int Frame, int Priority, BalloonObject.Styles Style);
}
