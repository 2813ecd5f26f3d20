using System;
using zorva.vessa.ui;

namespace zorva.framework.world.objects;

/// <summary>A speech balloon in a world.</summary>
public class BalloonObject : WorldObject
{
	/// <summary>The registered words that it shows; -1 for others.</summary>
	public int balloonId_ = -1;

	/// <summary>Does it stop with its world?</summary>
	public bool playingOnly_ = true;

	/// <summary>Updates before it shows.</summary>
	private int delay_;

	/// <summary>How long it has shown.</summary>
	private int frame_;
	private int lastAppFrame_ = -1;

	/// <param name="balloon">It gets a copy.</param>
	/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
	/// <param name="delay">Frames before that.</param>
	public BalloonObject(Balloon balloon, int length, int delay, Styles style)
		: base(Flags.Update | Flags.DynamicRender)
	{
		(Balloon, Length, delay_, Style) = (new Balloon(balloon), length, Math.Abs(delay), style);
		Id = UNNUMBERED;
	}

	/// <inheritdoc cref="BalloonObject(Balloon, int, int, Styles)"/>
	public BalloonObject(string text, int length, int delay, Balloon.Colors color, Styles style)
		: this(new Balloon(text, color), length, delay, style)
	{
	}

	/// <inheritdoc cref="BalloonObject(Balloon, int, int, Styles)"/>
	public BalloonObject(Seb seb, int sebFrame, int length, int delay, Styles style)
		: this(MakeBalloon(seb, sebFrame), length, delay, style)
	{
	}

	/// <summary>How it moves.</summary>
	public enum Styles
	{
		Normal = 0,
		Up = 1,
		Down = 2,
		Shake = 3,
	}

	public Balloon Balloon { get; }

	/// <summary>Frames that it shows; -1 until it is taken away.</summary>
	public int Length { get; }

	public Styles Style { get; }

	/// <summary>How much higher than usual a balloon is.</summary>
	public static int GetH(Styles style, int frame) => style switch
	{
		Styles.Shake when frame < 16 => frame / 4 % 2,
		Styles.Up => Math.Min(frame, 3),
		Styles.Down => -Math.Min(frame, 3),
		_ => 0,
	};

	/// <inheritdoc cref="Show(Graphics, int, int, int, Balloon, Styles, int)"/>
	public static void Show(Graphics g, int x, int y, int h, string text, Balloon.Colors color, Styles style, int time) =>
		Show(g, x, y, h, new Balloon(text, color), style, time);

	/// <inheritdoc cref="Show(Graphics, int, int, int, Balloon, Styles, int)"/>
	public static void Show(Graphics g, int x, int y, int h, Seb seb, int sebFrame, Styles style, int time) =>
		Show(g, x, y, h, MakeBalloon(seb, sebFrame), style, time);

	/// <summary>Draws a balloon once, outside any world.</summary>
	/// <param name="h">Its height above the point.</param>
	/// <param name="time">Frames since it appeared.</param>
	public static void Show(Graphics g, int x, int y, int h, Balloon balloon, Styles style, int time) =>
		balloon.Draw(g, x, y - h - GetH(style, time));

	/// <summary>Each repaint is a frame of the balloon, and so is each further update in a frame of the application.</summary>
	public override void OnUpdate()
	{
		if (delay_ > 0)
			delay_--;
		else if (lastAppFrame_ == IApplication.TotalFrames)
			Advance();
		else
			lastAppFrame_ = IApplication.TotalFrames;
	}

	public override void OnDynamicRender(Graphics g)
	{
		if (!World.IsPlaying)
		{
			if (playingOnly_)
				return;
			delay_ = Math.Max(delay_ - 1, 0);
		}
		if (delay_ > 0 || World.Form == null || World.Form != FormManagerBase.GetInstance().GetTopForm())
			return;
		// On whole units, as whoever says it, over whom it would tremble else.
		Balloon.Draw(g, float.Round(Position.X), float.Round(Position.Y - Position.H) - GetH(Style, frame_));
		Advance();
	}

	private static Balloon MakeBalloon(Seb seb, int sebFrame)
	{
		Balloon balloon = new("", Balloon.Colors.Blue);
		balloon.SetSpace(seb, sebFrame, null, 0, 0, 0, (Balloon.BalloonRender)null);
		return balloon;
	}

	private void Advance()
	{
		if (++frame_ >= Length && Length != -1)
			Destroy();
	}
}
