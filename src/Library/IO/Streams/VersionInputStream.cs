using System.IO;
using java.io;
using zorva.vessa.util;

namespace zorva.common.ver;

/// <summary>Reads a block, whose version is in force until the stream is disposed.</summary>
public class VersionInputStream : ByteArrayInputStream
{
	private VersionCode version_;

	public VersionInputStream(byte[] data, VersionCode version)
		: base(data)
	{
		int stored = StreamUtil.ReadInt(this);
		if (stored > version.Latest)
			throw new InvalidDataException(
				"書き込まれているバージョンが新しすぎるため読み込めません。アップデートが必要です。"
				+ $"データバージョン[{stored}] > アプリバージョン[{version.Latest}]");
		version_ = version.Push(stored);
	}

	public override void Dispose()
	{
		version_?.Pop();
		version_ = null;
		base.Dispose();
	}
}
