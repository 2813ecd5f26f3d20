namespace Framework;

/// <summary>The types of this room that can be made by name.</summary>
public static class Registration
{
}
