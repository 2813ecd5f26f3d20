namespace zorva.vessa.util;

/// <summary>A value with a text form, as it stands in the cells of tables. It can be made without arguments.</summary>
public interface ITextSerializable
{
	string Pack();

	void UnPack(string source);
}
