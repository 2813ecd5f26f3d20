namespace zorva.framework.form;

/// <summary>The news of the online service.</summary>
public class ZvNoticeFormEngine : FormEngine
{
}
