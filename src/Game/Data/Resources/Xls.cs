namespace R;

/// <summary>The data tables.</summary>
[Package("xls")]
public static partial class Xls;
