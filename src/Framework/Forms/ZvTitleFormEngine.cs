namespace zorva.framework.form;

/// <summary>The title screen.</summary>
public class ZvTitleFormEngine : FormEngine
{
}
