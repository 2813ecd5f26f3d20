using System;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Tests.Camp;

/// <summary>Somebody who spends his days in the camp: he strolls, waits at the huts and rests on benches.</summary>
/// <param name="who">Tells his looks and what he feels like.</param>
internal sealed class Camper(CampMap map, int who) : MapObject(map, static (walker, step) => new MapTaskController(walker, step))
{
	private const int PEOPLE = 8;

	/// <summary>The sprites of the first direction.</summary>
	private const int WALK = 22;
	private const int SIT = 26;

	/// <summary>Of each person in a sprite.</summary>
	private const int FRAMES = 4;

	/// <summary>Updates for each frame.</summary>
	private const int PACE = 3;

	private const int HEIGHT = 24;

	private readonly Random random_ = new(who);
	private int steps_;

	/// <summary>Does he sit on a bench?</summary>
	private bool Sits => targetNodeArrived_ && targetBuild_ is { ModelId: CampMap.BENCH };

	public override void OnUpdate()
	{
		if (task_.Empty)
			Plan();
		task_.Update();
		steps_ = MoveDistance > 0 ? steps_ + 1 : 0;
	}

	public override PointF GetFukidashiPosition() => base.GetFukidashiPosition() + new PointF(0, 0, HEIGHT);

	public override void OnDynamicRender(Graphics g)
	{
		Seb sprite = Thing.Sprites.seb[(Sits ? SIT : WALK) + dir_];
		int frame = who % PEOPLE * FRAMES + steps_ / PACE % FRAMES;
		sprite.Draw(g, Position.X, Position.Y - Position.H - GetFloorHeight(), frame, -1);
	}

	private void Plan()
	{
		const int STROLLS = 12;
		const int STAY = 100;
		const int TALKS = 4;
		ClearQueue();
		int choice = random_.Next(map.buildings_.Count + STROLLS);
		if (choice < map.buildings_.Count && map.buildings_[choice] is var building && building.GetUsageNodeNum(0) > 0)
			task_.AddQueue(building, 0, -1);
		else
			task_.AddRoute(map.GetCellCenter(random_.Next(map.Width), random_.Next(map.Height)), false);
		if (random_.Next(TALKS) == 0)
			task_.AddFukidashi("楽しい！", STAY, 0, Balloon.Colors.Blue, BalloonObject.Styles.Up);
		task_.AddWait(random_.Next(STAY));
	}
}
