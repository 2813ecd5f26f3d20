/*
 * Builds a world with a map and its campers in Init, moves the camera's cursor in Update and lets
 * the camera follow a camper after a click. Update and OnTouch use world_ without a check, so Init
 * has to come first.
 */
using System.Linq;
using Tests.Camp;
using zorva.framework.component;
using zorva.framework.map.data;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace Gallery;

/// <summary>A camp on hills with a hundred people. The view follows whoever is nearest to a tap.</summary>
internal sealed class CampPage() : Page(null)
{
	private const string PACKAGE = "hills";
	private const string SPRITES = "things";
	private const int PEOPLE = 100;

	private WorldComponent? world_;

	public override bool Init()
	{
		// ModelCore keeps the data under the package's name and not in this page. Without the
		// check, opening the page again would add everything twice.
		if (!ModelCore.HasData(PACKAGE))
		{
			Thing.Sprites.Load(SPRITES, 0);
			foreach (Thing thing in Thing.MakeAll(PACKAGE))
				ModelCore.Data(PACKAGE).Add(thing.MakeCore());
		}
		world_ = AddComponent(new WorldComponent(PACKAGE));
		CampMap map = world_.Add(new CampMap());
		map.Load(PACKAGE, "hills.mab");
		map.SetViewRange(map.Lot, new Padding(40, 40, 40, 40));
		map.Populate(PEOPLE);
		world_.Camera.TouchEventHandler = OnTouch;
		// Reads the view range, so it must come after SetViewRange.
		world_.Camera.SetCenter(map.ViewRange.Center.X, map.ViewRange.Center.Y);
		return base.Init();
	}

	public override bool Update()
	{
		ZvGameView view = ZvGameView.GetInstance();
		world_!.Camera.MoveCursor(new Rect(0, 0, view.GetGameWidth(), view.GetGameHeight()), true);
		return base.Update();
	}

	private void OnTouch(int type, int v, TouchEvent e)
	{
		if (type != TouchEvent.TYPE_CLICK)
			return;
		PointF place = new(e.x, e.y, 0);
		// Without any camper MinBy would return null, so the map has to be populated.
		Camper nearest = world_!.GetObjects<Camper>().MinBy(camper => (camper.Position - place).Length2)!;
		world_.Camera.SetFollowTarget(nearest, 1, 6, 0);
	}
}
