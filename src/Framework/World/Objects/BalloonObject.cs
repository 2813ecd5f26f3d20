using zorva.vessa.ui;

namespace zorva.framework.world.objects;

/// <summary>A speech balloon in a world.</summary>
/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
/// <param name="delay">Frames before that.</param>
public class BalloonObject(Balloon balloon, int length, int delay, BalloonObject.Styles style) : WorldObject
{
	/// <summary>The registered words that it shows; -1 for others.</summary>
	public int balloonId = -1;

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
}
