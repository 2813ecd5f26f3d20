using System;
using zorva.vessa.ui;

namespace zorva.framework.world.objects;

/// <summary>A speech balloon in a world.</summary>
/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
/// <param name="delay">Frames before that.</param>
public class BalloonObject(Balloon balloon, int length, int delay, BalloonObject.Styles style) : WorldObject
{
	/// <summary>The registered words that it shows; -1 for others.</summary>
	public int balloonId = -1;

	/// <summary>Does it stop with its world?</summary>
	public bool playingOnly_ = true;

	/// <summary>How it moves.</summary>
	public enum Styles
	{
		Normal = 0,
		Up = 1,
		Down = 2,
		Shake = 3,
	}

	public Balloon Balloon { get; } = balloon;
	public int Length { get; } = length;
	public int Delay { get; } = delay;
	public Styles Style { get; } = style;

	/// <summary>How much higher than usual a balloon is.</summary>
	public static int GetH(Styles style, int frame) => style switch
	{
		Styles.Shake when frame < 16 => frame / 4 % 2,
		Styles.Up => Math.Min(frame, 3),
		Styles.Down => -Math.Min(frame, 3),
		_ => 0,
	};

	/// <summary>Draws a balloon once, outside any world.</summary>
	/// <param name="h">Its height above the point.</param>
	/// <param name="time">Frames since it appeared.</param>
	public static void Show(Graphics g, int x, int y, int h, Balloon balloon, Styles style, int time) =>
		balloon.Draw(g, x, y - h - GetH(style, time));
}
