using R;
using zorva.framework.data;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace data;

// What maps know of it, and how it is drawn.
public partial class ChipModel
{
	public const string MAPFOLDER = "map";

	/// <summary>The smoke of a fire, among the sprites of the camp.</summary>
	public const int SEB_TAKIBI_KEMURI = 37;

	private const int PACK_SIZE = 1000;

	public ModelCore Core => ModelCore.Data(MAPFOLDER)[id_];

	public ChipStructure Structure => Core.Structure;

	public static implicit operator ChipModel(ModelCore core) => core == null ? null : data[core.Id];

	public ModelCore MakeCore()
	{
		ModelCore core = new(MAPFOLDER, this, 0, seb_, [frame_], sizeWidth_, sizeHeight_, spaces_, rotation_);
		core.SetRoute(moveGroups_, moveCostOK_, moveCostNG_);
		core.SetEditor(frame_, random_, 1);
		core.SetBuildInfo(buildTime_, false);
		// What covers several cells is a building without saying so.
		if (Check(FLAG_BUILDING))
			core.SetFlag(ModelCore.Flags.Building, true);
		core.SetFlag(ModelCore.Flags.Destructible, Check(FLAG_DESTRUCT));
		core.SetFlag(ModelCore.Flags.Lowest | ModelCore.Flags.Underlayer, Check(FLAG_LOWEST));
		core.SetFlag(ModelCore.Flags.NonStatics, !Check(FLAG_STATICS));
		core.SetFlag(ModelCore.Flags.NonDynamics, !Check(FLAG_DYNAMICS));
		return core;
	}

	public ResourceManager GetResource() => GetResource(seb_);

	public ResourceManager GetResource(int seb) => seb switch
	{
		< PACK_SIZE => Chip.Resource,
		< 2 * PACK_SIZE => ChipTent.Resource,
		_ => Schip.Resource,
	};

	public Seb GetSeb() => Core.GetSeb();

	/// <summary>The number of its sprite in the package that holds it.</summary>
	public int GetSebId() => seb_ % PACK_SIZE;

	public Size GetSize(int frame) => Core.GetSize(frame);

	public int GetWidthNum() => sizeWidth_;

	public int GetHeightNum() => sizeHeight_;

	/// <summary>For how many frames it shows that it was just built.</summary>
	public int GetBuildEffectTime() => id_ == ID_TAKIBI ? 25 : 5 * GetSeb().GetMaxFrame() + 20;

	public void Draw(Graphics g, int x, int y, int h, int frame, ZvMap map, int anchor, IChipModel ground) =>
		Core.Draw(g, x, y, h, frame, map, anchor, ((ChipModel)ground)?.Core, true);

	public void Render(Graphics g, int x, int y, int h, int frame, ZvMap map) => Core.Render(g, x, y, h, frame, map);

	public void Render(Graphics g, ZvMapChip mc, int h, int frame) => Core.Render(g, mc, h, frame);

	public void RenderShading(Graphics g, ZvMapChip mc, int h, int frame, ShadeStyles shadeStyle, int emissiveColor) =>
		Core.RenderShading(g, mc, h, frame, shadeStyle, emissiveColor);
}
