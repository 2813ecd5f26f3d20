using Framework.Tests.Map;
using java.io;
using zorva.framework.data;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.ui;

namespace data;

/// <summary>A table of models on a map of its own.</summary>
internal sealed class StallData : BaseData<StallData>, IChipModel
{
	public const string MAP = "market";

	public override DataFormat GetFormat() => new("stalls.txt", DataLoad.FieldOrder, -1, null);

	public ModelCore MakeCore() => new(MAP, this, 0, -1, [0], 1, 1, null, null);

	public ResourceManager GetResource(int seb) => new Model().GetResource(seb);

	public void Draw(Graphics g, int x, int y, int h, int frame, ZvMap map, int anchor, IChipModel ground)
	{
	}

	public void Render(Graphics g, int x, int y, int h, int frame, ZvMap map)
	{
	}
}

/// <summary>Names a model that there is, one that there isn't, and ids beyond the table.</summary>
internal sealed class Awning : ZvBuildingExtension
{
	public override Definition GetDefinition() => new(StallData.MAP, [3, 2, 9, -1]);

	public override void Serialize(OutputStream os)
	{
	}

	public override void Deserialize(InputStream stream)
	{
	}
}
