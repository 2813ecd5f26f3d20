namespace zorva.vessa.ui;

/// <summary>A picture that is drawn into.</summary>
public class Offscreen
{
	public static bool IsRendering() => false;
}
