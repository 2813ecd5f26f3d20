namespace zorva.vessa.io;

/// <summary>Numbered records, each one file.</summary>
public class RecordStore
{
	/// <summary>The content of a record; empty when there is none.</summary>
	public static byte[] ReadRecord(int rsId, int rcId) => [];
}
