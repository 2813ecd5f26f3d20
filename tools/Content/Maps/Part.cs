using zorva.framework.map.data;

namespace Content.Maps;

/// <summary>An animated part of a model, as packages have it.</summary>
/// <param name="Sprite">-1 for the model's own.</param>
/// <param name="End">The last frame that is played; -1 for the sprite's last.</param>
/// <param name="Wait">How many more frames of the game each frame lasts.</param>
internal readonly record struct Part(
	int Id, int Sprite, int Frame, bool Hidden, bool Plays, ChipObject.Layers Layer, int End, int Wait)
{
	public static Part Take(Transfer file, Part part) => new(
		file.Int(part.Id), file.Int(part.Sprite), file.Int(part.Frame), !file.Flag(!part.Hidden), file.Flag(part.Plays),
		(ChipObject.Layers)file.Byte((int)part.Layer), file.Int(part.End), file.Int(part.Wait));
}
