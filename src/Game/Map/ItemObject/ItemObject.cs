using System;
using data;
using map;
using zorva.framework.world.objects;
using zorva.vessa.type;

namespace game;

/// <summary>Something that lies on the camp: a harvest, or what somebody has made or brought.</summary>
public partial class ItemObject : WorldObject
{
	public const int STATE_NORMAL = 0;
	public const int STATE_APPEAR = 1;
	public const int STATE_GET = 2;
	public const int STATE_PICKED = 3;
	public const int STATE_DISPOSE_WAIT = 4;
	public const int STATE_HIDE = 5;
	public const int STATE_DESTROY = 6;

	public GameMap map_;
	public ItemData data_;

	/// <summary>The home that it belongs to, or null.</summary>
	public Home home_;

	public ItemObject()
	{
	}

	public ItemObject(GameMap map, int xi, int yi, ItemData data) => throw new NotImplementedException();

	public Location Location { get; set; }

	/// <summary>Who uses it, or null.</summary>
	public Human UseHuman { get; set; }

	/// <summary>The facility that it belongs to, or null.</summary>
	public Building Building { get; set; }

	/// <summary>Updates since its state changed.</summary>
	public int Frame { get; set; }

	/// <summary>One of <c>STATE_*</c>.</summary>
	public int State { get; set; }

	/// <summary>How many pieces it yields.</summary>
	public int SyuukakuNum { get; set; }

	// How far it has flown while it breaks.
	public int OffX { get; set; }
	public int OffH { get; set; }

	// What somebody made by hand, or null.
	public ChipModel SeisakubutsuChipModel { get; set; }
	public Building SeisakubutsuBuilding { get; set; }

	public int Type => data_.type_;
	public int Xi => Location.Xi;
	public int Yi => Location.Yi;
	public MapChip Mapchip => map_.Mapchips[Yi][Xi];

	public void SetLocation(int xi, int yi) => throw new NotImplementedException();

	public void ChangeState(int state) => (State, Frame) = (state, 0);

	public new bool Visible() => State is not (STATE_PICKED or STATE_DISPOSE_WAIT or STATE_HIDE);

	public override void OnUpdate() => throw new NotImplementedException();
}
