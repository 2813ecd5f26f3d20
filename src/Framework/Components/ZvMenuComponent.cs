namespace zorva.framework.component;

/// <summary>The menu bar.</summary>
public class ZvMenuComponent
{
}
