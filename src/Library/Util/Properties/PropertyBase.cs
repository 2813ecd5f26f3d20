namespace zorva.vessa.util;

/// <summary>A node of a tree of values, whatever the kind of its children.</summary>
public abstract class PropertyBase
{
	public const int TYPE_PRO = 0;
	public const int TYPE_INT = 1;
	public const int TYPE_LNG = 2;
	public const int TYPE_STR = 3;
	public const int TYPE_BIN = 4;

	private const int TYPE_END = 5;

	public byte[][] bins;

	public int GetTypeNum() => TYPE_END;

	/// <summary>A short name; null for an unknown type.</summary>
	public string GetTypeTag(int type) => type switch
	{
		TYPE_PRO => "pro",
		TYPE_INT => "int",
		TYPE_LNG => "lng",
		TYPE_STR => "str",
		TYPE_BIN => "bin",
		_ => null,
	};

	public abstract byte[] ToByteArray();

	public abstract Property ToProperty();
}
