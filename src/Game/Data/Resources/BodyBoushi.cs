namespace R;

/// <summary>Hats, by number.</summary>
[Package("body_boushi")]
public static partial class BodyBoushi;
