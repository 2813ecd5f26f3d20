/*
 * Answers reads and existence checks from AssetReader, while writes and deletes return without an
 * error, so a caller can't tell that nothing was changed.
 */
namespace zorva.vessa.io;

/// <summary>The packaged content. Whatever should change it does nothing.</summary>
internal sealed class AssetStorage : Storage
{
	public override string[] GetFiles() => null;

	protected override byte[] OnRead(string filename) => AssetReader.GetData(filename);

	protected override void OnWrite(string filename, byte[] data)
	{
	}

	protected override void OnDelete(string filename)
	{
	}

	protected override bool OnExists(string filename) => AssetReader.Exist(filename);
}
