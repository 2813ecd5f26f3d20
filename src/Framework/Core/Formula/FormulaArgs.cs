using java.io;
using zorva.vessa.util;

namespace zorva.framework.formula;

/// <summary>What the caller of an expression hands to the properties in it. Games add their fields.</summary>
public class FormulaArgs
{
	private const int VERSION = 0;

	public virtual void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, VERSION);
		OnSerialize(stream);
	}

	public virtual void Deserialize(InputStream stream)
	{
		StreamUtil.ReadInt(stream);
		OnDeserialize(stream);
	}

	public virtual void OnSerialize(OutputStream stream)
	{
	}

	public virtual void OnDeserialize(InputStream stream)
	{
	}
}
