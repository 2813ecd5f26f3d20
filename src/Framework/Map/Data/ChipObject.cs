using java.io;
using zorva.common.ver;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

/// <summary>An animated part of a building.</summary>
public partial class ChipObject
{
	public enum Layers
	{
		Normal = 0,
		Back = 1,
		Front = 2,
	}

	public int Id { get; set; }

	/// <summary>-1 for the sprite of the model.</summary>
	public int Seb { get; set; } = -1;
	public int Frame { get; set; } = -1;
	public bool Show { get; set; } = true;
	public Layers Layer { get; set; }
	public bool Play { get; set; }

	/// <summary>The last frame that is played; -1 for the sprite's last.</summary>
	public int PlayEnd { get; set; } = -1;

	/// <summary>How many more frames of the game each frame lasts.</summary>
	public int PlayWait { get; set; }
	public int Alpha { get; set; } = 255;
	public Point Offset { get; set; }

	/// <summary>A part like this one, of no building yet.</summary>
	public ChipObject Clone() => new()
	{
		Id = Id,
		Seb = Seb,
		Frame = Frame,
		Show = Show,
		Layer = Layer,
		Play = Play,
		PlayEnd = PlayEnd,
		PlayWait = PlayWait,
		Alpha = Alpha,
		Offset = Offset,
	};

	/// <summary>Reads it from a package of maps.</summary>
	public void Load(InputStream stream)
	{
		Id = StreamUtil.ReadInt(stream);
		Seb = StreamUtil.ReadInt(stream);
		Frame = StreamUtil.ReadInt(stream);
		Show = StreamUtil.ReadBoolean(stream);
		Play = StreamUtil.ReadBoolean(stream);
		if (ToolVersions.MapEditor.Version > 1)
			Layer = (Layers)StreamUtil.ReadByte(stream);
		PlayEnd = StreamUtil.ReadInt(stream);
		PlayWait = StreamUtil.ReadInt(stream);
	}
}
