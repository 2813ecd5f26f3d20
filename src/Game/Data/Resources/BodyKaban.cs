namespace R;

/// <summary>Bags, by number.</summary>
[Package("body_kaban")]
public static partial class BodyKaban;
