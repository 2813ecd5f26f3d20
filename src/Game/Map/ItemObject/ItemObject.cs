using data;
using map;
using ui;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.util;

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

	// How many updates it takes.
	private const int APPEAR_TIME = 20;
	private const int GET_TIME = 30;
	private const int DESTROY_TIME = 20;

	// How far it flies while it breaks.
	private const int FLIGHT_START = 2;
	private const int FLIGHT_END = 24;

	public GameMap map_;
	public ItemData data_;

	/// <summary>The home that it belongs to, or null.</summary>
	public Home home_;

	/// <summary>For one that is loaded.</summary>
	public ItemObject()
	{
	}

	public ItemObject(GameMap map, int xi, int yi, ItemData data)
		: base(Flags.Update | Flags.DynamicRender | Flags.Serialize)
	{
		(map_, data_) = (map, data);
		SetLocation(xi, yi);
	}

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

	public void SetLocation(int xi, int yi)
	{
		Location = new Location(xi, yi, 0);
		Point center = Mapchip.GetCenter();
		(Position.X, Position.Y) = (center.X, center.Y);
	}

	public void ChangeState(int state) => (State, Frame) = (state, 0);

	/// <summary>Can it be seen?</summary>
	public new bool Visible() => State is not (STATE_PICKED or STATE_DISPOSE_WAIT or STATE_HIDE);

	public override void OnUpdate()
	{
		Frame = (Frame + 1) % int.MaxValue;
		switch (State)
		{
			case STATE_APPEAR when Frame >= APPEAR_TIME:
				ChangeState(STATE_NORMAL);
				break;
			case STATE_GET when Frame >= GET_TIME:
				ChangeState(STATE_DISPOSE_WAIT);
				break;
			case STATE_DESTROY:
				OffX = Graph.Easing(FLIGHT_START, FLIGHT_END, DESTROY_TIME, Frame, 0);
				OffH = (int)GUtil.GetYamanariH(Frame, DESTROY_TIME, GameMap.SIZE_H, 50);
				if (Frame >= DESTROY_TIME)
					ChangeState(STATE_HIDE);
				break;
		}
	}
}
