using System;
using System.Linq;
using Framework;

namespace zorva.framework;

public partial class ZorvaEngine
{
	/// <summary>A class of the framework that the game may replace by one derived from it.</summary>
	public sealed class TypeWrapper(Type own)
	{
		private Type type_;

		/// <summary>
		/// The class that is made: of those that derive from one another the last, of those that don't the first that was registered.
		/// </summary>
		public Type Type => type_ ??= Registration.Types.Aggregate(own, (held, type) => type.IsSubclassOf(held) ? type : held);

		public static implicit operator Type(TypeWrapper slot) => slot.Type;

		public object Create() => Types.Create(Type);

		public override string ToString() => Type.FullName;
	}
}
