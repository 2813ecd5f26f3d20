namespace zorva.framework.form;

/// <summary>The engine of forms of the style <see cref="FormStyles.Action"/>, for a game to derive from.</summary>
public class ZvActionFormEngine : FormEngine
{
}
