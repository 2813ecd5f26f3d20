using System.Collections.Generic;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using Art = R.Framework.Component;

namespace zorva.framework.component;

/// <summary>Confetti that flutter down over the view.</summary>
public class ConfettiComponent(string name) : ComponentBase(name)
{
	/// <summary>Steps of half a turn. In the second half the back is seen.</summary>
	private const int HALF_TURN = 30;

	internal readonly List<Confetti> confettis_ = [];

	/// <summary>Do they fade near the lower edge?</summary>
	public bool Fade { get; set; } = true;

	public void AddConfetti(int x, int y) => confettis_.Add(new Confetti
	{
		X = x,
		Y = y,
		Color = ZvUtil.Random(Art.Confetti.GetMaxFrame()),
		Frame = ZvUtil.Random(20),
		Flip = ZvUtil.Random(2) == 1,
	});

	/// <summary>Begins a shower above the upper edge. The higher they are, the fewer.</summary>
	public void MakeConfettis()
	{
		const int ROWS = 23;
		const int ROW_HEIGHT = 6;
		const int JITTER = 6;
		const int MARGIN = 10;
		for (int row = 0; row < ROWS; row++)
		{
			int left = row * 8 % 20 + 7;
			int top = -17 - ROW_HEIGHT * row;
			for (int x = 0; x < Size.Width - MARGIN; x += 4 + 3 * row)
				AddConfetti(left + x + ZvUtil.Random(JITTER), top + ZvUtil.Random(JITTER));
		}
	}

	protected override void OnUpdate()
	{
		float bottom = Size.Height - Art.Confetti.GetBRect().Height;
		for (int i = confettis_.Count - 1; i >= 0; i--)
		{
			confettis_[i].Fall();
			if (confettis_[i].Y > bottom)
				confettis_.RemoveAt(i);
		}
	}

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		const int REST = 5;
		Rect size = Art.Confetti.GetBRect();
		g.BeginGLRender(true);
		g.PushClip(x, y, width, height);
		foreach (Confetti piece in confettis_)
		{
			if (piece.Y < 0)
				continue;
			int alpha = Graph.Easing(255, 0, size.Height + REST, (int)(piece.Y - (height - REST - size.Height)), 0);
			bool fade = Fade && alpha < 255;
			if (fade)
				g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
			if (piece.Flip)
				g.SetFlipMode(Graphics.FLIP_HORIZONTAL);
			Art.Confetti.Draw(g, x + piece.X, y + piece.Y, piece.Color, -1);
			g.SetFlipMode(Graphics.FLIP_NONE);
			if (fade)
				g.PopRenderMode();
		}
		g.PopClip();
		g.EndGLRender(false);
	}

	/// <summary>One of them.</summary>
	public class Confetti
	{
		/// <summary>From the widget's corner on, as <see cref="Y"/>.</summary>
		public int X { get; set; }
		public int Y { get; set; }

		/// <summary>The frame of the picture.</summary>
		public int Color { get; set; }

		/// <summary>How far it has turned.</summary>
		public int Frame { get; set; }

		/// <summary>Is its back seen?</summary>
		public bool Flip { get; set; }

		/// <summary>It falls faster while it lies flat, and drifts to the side.</summary>
		internal void Fall()
		{
			Y += ZvUtil.Random(2) + (Frame % HALF_TURN is >= 4 and <= 26 ? 1 : 0);
			Frame = (Frame + ZvUtil.Random(5) + 1) % (2 * HALF_TURN);
			Flip = Frame >= HALF_TURN;
			X += Frame switch
			{
				>= 11 and <= 19 => 1,
				>= 31 and <= 49 => -1,
				_ => 0,
			};
		}
	}
}
