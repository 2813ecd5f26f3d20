namespace zorva.framework.form;

/// <summary>The engine of dialogs and popups, for a game to derive from.</summary>
public class ZvDialogFormEngine : FormEngine
{
}
