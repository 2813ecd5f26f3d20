using data;
using zorva.vessa.ui;

namespace form;

/// <summary>What a guest of a tour thinks of what was chosen for him: a balloon with a face and a gauge.</summary>
/// <param name="tour">Says how happy he has to be.</param>
internal sealed class TourBalloon(SyoutaiData tour)
{
	/// <summary>Half of the room that the face and the gauge take.</summary>
	private const int SPACE = 26;

	private Balloon balloon_;

	/// <summary>How happy he is.</summary>
	public int Satisfaction { get; set; }

	/// <param name="x">Its middle.</param>
	public void Draw(Graphics g, float x, float y)
	{
		if (balloon_ == null)
		{
			balloon_ = new Balloon("", Paper.WORD);
			balloon_.SetSpace(SPACE, SPACE, 0, 0, (Balloon.BalloonRender)DrawContent);
		}
		balloon_.Draw(g, x, y);
	}

	private void DrawContent(Graphics g, float y, RectangleF left, RectangleF right) => SubForm.DrawTourGauge(
		g, left.left + (right.right - left.left) * 0.5f - 21, y - 2, Satisfaction, tour.GetClearPoint());
}
