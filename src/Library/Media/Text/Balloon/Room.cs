using System;

namespace zorva.vessa.ui;

public partial class Balloon
{
	/// <summary>Where the balloon may be drawn, in its own pixels, counted from the tip of its tail.</summary>
	private struct Room
	{
		/// <summary>How far beyond the balloon things beside the text may reach.</summary>
		private const float MARGIN = 200;

		/// <summary>What of the balloon isn't covered.</summary>
		private Edges box_;

		public Room(Edges box)
		{
			box_ = box;
			Limits = new Edges(box.Left - MARGIN, box.Top - MARGIN, box.Right + MARGIN, box.Bottom + MARGIN);
		}

		/// <summary>Nothing may be drawn outside.</summary>
		public Edges Limits { get; private set; }

		public void Clip(in Edges clip)
		{
			float right = Math.Min(Limits.Right, clip.Right);
			float bottom = Math.Min(Limits.Bottom, clip.Bottom);
			Limits = new Edges(
				Math.Min(right, Math.Max(Limits.Left, clip.Left)), Math.Min(bottom, Math.Max(Limits.Top, clip.Top)), right, bottom);
			box_ = new Edges(
				Math.Max(box_.Left, Limits.Left), Math.Max(box_.Top, Limits.Top), Math.Min(box_.Right, Limits.Right),
				Math.Min(box_.Bottom, Limits.Bottom));
		}

		/// <summary>Stays off a rectangle. One that covers a side of the balloon cuts that off.</summary>
		/// <returns>False when what is left of the balloon would make no sense.</returns>
		public bool Mask(in Edges mask)
		{
			(bool, bool, bool, bool) beside =
				(mask.Right < box_.Left, mask.Bottom < box_.Top, mask.Left > box_.Right, mask.Top > box_.Bottom);
			switch (beside)
			{
				case (true, false, false, false):
					Limits = Limits with { Left = Math.Max(Limits.Left, mask.Right) };
					return true;
				case (false, true, false, false):
					Limits = Limits with { Top = Math.Max(Limits.Top, mask.Bottom) };
					return true;
				case (false, false, true, false):
					Limits = Limits with { Right = Math.Min(Limits.Right, mask.Left) };
					return true;
				case (false, false, false, true):
					Limits = Limits with { Bottom = Math.Min(Limits.Bottom, mask.Top) };
					return true;
				case (false, false, false, false):
					return Cut(mask);
				default:
					return true;
			}
		}

		private bool Cut(in Edges mask)
		{
			(bool, bool, bool, bool) covered =
				(mask.Left <= box_.Left, mask.Top <= box_.Top, mask.Right >= box_.Right, mask.Bottom >= box_.Bottom);
			switch (covered)
			{
				case (false, true, true, true):
					(box_, Limits) = (box_ with { Right = mask.Left }, Limits with { Right = mask.Left });
					return true;
				case (true, false, true, true):
					(box_, Limits) = (box_ with { Bottom = mask.Top }, Limits with { Bottom = mask.Top });
					return true;
				case (true, true, false, true):
					(box_, Limits) = (box_ with { Left = mask.Right }, Limits with { Left = mask.Right });
					return true;
				case (true, true, true, false):
					(box_, Limits) = (box_ with { Top = mask.Bottom }, Limits with { Top = mask.Bottom });
					return true;
				default:
					return false;
			}
		}
	}

	private readonly record struct Edges(float Left, float Top, float Right, float Bottom);
}
