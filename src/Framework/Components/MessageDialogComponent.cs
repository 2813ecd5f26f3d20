namespace zorva.framework.component;

/// <summary>A message over a row of buttons.</summary>
public class MessageDialogComponent(string name) : ComponentBase(name)
{
	/// <summary>Their labels.</summary>
	public string[] Buttons { get; set; } = [];
}
