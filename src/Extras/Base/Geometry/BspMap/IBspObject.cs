using zorva.vessa.type;

namespace zorva.vessa.util;

/// <summary>An object that a <see cref="BspMap{T}"/> can hold.</summary>
public interface IBspObject
{
	/// <summary>False while the object has no extent.</summary>
	bool GetBspRect(out RectF rect);

	/// <summary>What <see cref="SetBspKey"/> was given last.</summary>
	BspKey GetBspKey();

	void SetBspKey(BspKey key);
}
