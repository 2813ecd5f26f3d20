/*
 * Sets up small tables and a formula engine for tests that need game data but not the game's own
 * classes. ShopTables.Register enters them in Registration, which the whole process shares.
 * KindData can go on a map but does no more there than hand out its ModelCore; GoodsData and
 * SpeechData have fields of several sorts, and ShopEngine declares properties that name those two
 * tables.
 */
using System;
using System.Linq;
using Framework;
using zorva.framework.data;
using zorva.framework.formula;
using zorva.framework.map;
using zorva.framework.map.data;
using zorva.framework.script;
using zorva.vessa.ui;

namespace data;

/// <summary>What stands on the maps of the package "shop".</summary>
public sealed class KindData : BaseData<KindData>, IChipModel
{
	public ChipRotation? rotation_;
	public int width_;

	public override DataFormat GetFormat() => new("kinds.txt", DataLoad.FieldOrder, -1, null);

	/// <summary>
	/// A kind covers width_ by 1 cells, so a row with width 2 makes a model of 2x1.
	/// </summary>
	public ModelCore MakeCore() => new("shop", this, 0, -1, [0], width_, 1, [], rotation_);

	/// <summary>
	/// Kinds have no pictures: asking for them throws, and Draw and Render do nothing.
	/// </summary>
	public ResourceManager GetResource(int seb) => throw new NotSupportedException();

	public void Draw(Graphics g, int x, int y, int h, int frame, ZvMap map, int anchor, IChipModel ground)
	{
	}

	public void Render(Graphics g, int x, int y, int h, int frame, ZvMap map)
	{
	}
}

public sealed class GoodsData : BaseData<GoodsData>
{
	[RowOf<KindData>]
	public int[] kinds_ = [];
	public string explain_ = "";
	[Conditions]
	public ScriptData? terms_;
	/// <summary>
	/// Not marked as conditions like terms_, so there is a script of either sort.
	/// </summary>
	public ScriptData? effect_;

	[PlayState]
	public int stock_;
	public int sold_;

	public override DataFormat GetFormat() => new("goods.txt", DataLoad.FieldOrder, -1, null);
}

/// <summary>A class whose lines end with as many texts as they like.</summary>
public sealed class SpeechData : BaseData<SpeechData>
{
	/// <summary>
	/// Has to come before text_, which takes the rest of the line.
	/// </summary>
	public int next_;
	[ManyTexts]
	public string[] text_ = [];

	public override DataFormat GetFormat() => new("talk.txt", DataLoad.FieldOrder, -1, null);
}

internal static class ShopTables
{
	/// <summary>Registers all of them, once.</summary>
	public static void Register()
	{
		// ShopEngine is added last, so if it is there, the three tables are too. Tests that share
		// a process can therefore call this again.
		if (Registration.Types.Any(type => type == typeof(ShopEngine)))
			return;
		Registration.Add<KindData>();
		Registration.Add<GoodsData>();
		Registration.Add<SpeechData>();
		Registration.Add<ShopEngine>();
	}
}

public sealed class ShopEngine : FormulaBase<ShopEngine, FormulaArgs>
{
	public ShopEngine()
	{
		AddProperty(10, "お金", "i", null);
		AddProperty(11, "Goods", "GoodsData,i", "GoodsData");
		AddProperty(12, "会話", "SpeechData,s...", null);
		AddProperty(13, "Stop", null, null);
		// A read and a call may share an id.
		AddProperty(44, "Find", "GoodsData", null, PropertyUse.Call);
		AddProperty(44, "Found", null, "i", PropertyUse.Read);
	}
}
