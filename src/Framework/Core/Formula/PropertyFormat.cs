using zorva.framework.data;

namespace zorva.framework.formula;

/// <summary>A word of an engine's expressions.</summary>
/// <param name="id">What the engine knows it by.</param>
/// <param name="name">In expressions its letter case doesn't matter.</param>
/// <param name="callArgs">What a call takes; null when that isn't checked.</param>
/// <param name="getArgs">The same for a read.</param>
/// <param name="use">Can it be read, and can it be called?</param>
public class PropertyFormat(
	int id, string name, PropertyFormat.ArgumentsInfo[] callArgs, PropertyFormat.ArgumentsInfo[] getArgs, PropertyUse use)
{
	public int Id => id;
	public string Name => name;
	public ArgumentsInfo[] CallArgs => callArgs;
	public ArgumentsInfo[] GetArgs => getArgs;
	public PropertyUse Use => use;

	public override string ToString() => Name;

	/// <param name="type_">How the argument is written.</param>
	/// <param name="table_">Where a row is looked for by its name.</param>
	/// <param name="dot_">Does it stand for all further arguments too?</param>
	public sealed record ArgumentsInfo(ArgumentsInfo.Type type_, DataTable table_, bool dot_)
	{
		public enum Type
		{
			Integer = 0,
			String = 1,

			/// <summary>The name of a table's row.</summary>
			Data = 2,

			/// <summary>The engine reads it itself.</summary>
			User = 3,
		}
	}
}
