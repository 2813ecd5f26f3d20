using System;
using zorva.vessa.util;

namespace zorva.vessa.type;

/// <summary>
/// A small value of the map or the screen that may stand for "none". The all-zero value is present; each type's
/// <c>Null</c> is the empty one. <see cref="ValueOperators"/> gives all of them their tests.
/// </summary>
public interface IValue<T> : IEquatable<T>, ISerializable
	where T : struct, IValue<T>
{
	bool IsEmpty { get; }
}
