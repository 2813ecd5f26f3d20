using java.io;
using zorva.common.ver;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>What holds for all maps of a package.</summary>
public class MapSetting
{
	public ZvMap.DepthModes DepthMode { get; set; }

	public ViewMode ViewMode { get; set; }

	/// <summary>The depth that sprites name where they mean none.</summary>
	public int IgnoreDepth { get; set; }

	/// <summary>The distance in a waiting line that gives none.</summary>
	public int QStriahgt { get; set; } = 4;
	public int QMeandering { get; set; } = 4;

	/// <summary>Opens a file that a package has to have.</summary>
	internal static InputStream OpenMember(JarInflater jar, string name) =>
		ToolVersions.MapEditor.OpenRead(jar, name) ?? throw new IllegalFileException($"there is no {name}");

	public void Load(JarInflater jar)
	{
		using InputStream stream = OpenMember(jar, "setting.sys");
		Load(stream);
	}

	public void Load(InputStream stream)
	{
		int view = StreamUtil.ReadInt(stream);
		DepthMode = (ZvMap.DepthModes)StreamUtil.ReadInt(stream);
		Size size = StreamUtil.ReadSize(stream);
		int padding = StreamUtil.ReadInt(stream);
		int ignoreDepth = StreamUtil.ReadInt(stream);
		SetIgnoreDepth(ignoreDepth);
		if (stream.Available() > 0)
		{
			QStriahgt = StreamUtil.ReadInt(stream);
			QMeandering = StreamUtil.ReadInt(stream);
		}
		ViewMode = view switch
		{
			0 => ViewMode.MakeIsometricView(size, padding),
			1 => ViewMode.MakeDiagonalView(size, 0, size.Width),
			2 => ViewMode.MakeTopView(size),
			_ => throw new IllegalFileException($"{view} is no kind of view"),
		};
	}

	public virtual void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, (int)DepthMode);
		ViewMode.Serialize(stream);
		StreamUtil.WriteInt(stream, IgnoreDepth);
	}

	/// <summary>Reads what a saved map keeps. The distances in lines stay those of the package.</summary>
	public virtual void Deserialize(InputStream stream)
	{
		DepthMode = (ZvMap.DepthModes)StreamUtil.ReadInt(stream);
		ViewMode = new ViewMode();
		ViewMode.Deserialize(stream);
		SetIgnoreDepth(StreamUtil.ReadInt(stream));
	}

	/// <summary>-1000 has a meaning of its own in sprites.</summary>
	private void SetIgnoreDepth(int depth) => IgnoreDepth = depth == -1000 ? -999 : depth;
}
