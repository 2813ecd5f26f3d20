using java.io;
using zorva.vessa.util;

namespace zorva.common.ver;

/// <summary>Gathers a block, which begins with the version in force.</summary>
public class VersionOutputStream : ByteArrayOutputStream
{
	public VersionOutputStream(VersionCode version) => StreamUtil.WriteInt(this, version);
}
