namespace zorva.framework.form;

/// <summary>A menu for developers.</summary>
public class ZvDebugFormEngine : FormEngine
{
}
