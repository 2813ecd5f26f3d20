namespace zorva.framework.component;

/// <summary>One of the things on a strip, as far as whoever draws it has to know.</summary>
public class StripItem
{
	/// <summary>Whatever the strip's owner needs.</summary>
	public object Data { get; set; }
}
