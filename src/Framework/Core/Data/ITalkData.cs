namespace zorva.framework.data;

/// <summary>A row that is a part of a conversation.</summary>
public interface ITalkData
{
	/// <summary>What is said next; null at the end.</summary>
	ITalkData GetNext();

	string[] GetText();

	/// <summary>Who says it.</summary>
	ZvDataPack GetChara();
}
