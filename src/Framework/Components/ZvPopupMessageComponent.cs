namespace zorva.framework.component;

/// <summary>Short notices at the bottom of the screen.</summary>
public class ZvPopupMessageComponent
{
}
