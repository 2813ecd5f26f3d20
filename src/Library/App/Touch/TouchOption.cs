namespace zorva.vessa.surface;

/// <summary>What a touch rectangle does besides being touched.</summary>
public class TouchOption
{
	/// <summary>How many keep it beyond the frame.</summary>
	public int hasCount;
}
