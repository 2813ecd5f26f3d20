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

	public void Load(JarInflater jar)
	{
		using InputStream stream = ToolVersions.MapEditor.OpenRead(jar, "setting.sys");
		Load(stream);
	}

	public void Load(InputStream stream)
	{
		int view = StreamUtil.ReadInt(stream);
		DepthMode = (ZvMap.DepthModes)StreamUtil.ReadInt(stream);
		Size size = StreamUtil.ReadSize(stream);
		int padding = StreamUtil.ReadInt(stream);
		int ignoreDepth = StreamUtil.ReadInt(stream);
		IgnoreDepth = ignoreDepth == -1000 ? -999 : ignoreDepth;
		if (stream.Available() > 0)
		{
			QStriahgt = StreamUtil.ReadInt(stream);
			QMeandering = StreamUtil.ReadInt(stream);
		}
		ViewMode = view switch
		{
			0 => ViewMode.MakeIsometricView(size, padding),
			1 => ViewMode.MakeDiagonalView(size, 0, 0),
			2 => ViewMode.MakeTopView(size),
			_ => null,
		};
	}
}
