namespace zorva.framework.form;

/// <summary>The screens that are played on.</summary>
public class ZvGameFormEngine : FormEngine
{
}
