namespace zorva.framework.form;

/// <summary>A window in which somebody speaks.</summary>
public class ZvTalkFormEngine : FormEngine
{
}
