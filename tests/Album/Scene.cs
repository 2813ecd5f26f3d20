using form;
using main;
using map;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.world;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace Album;

/// <summary>A map and nothing else, in a month and at an hour.</summary>
/// <param name="middle">The cell in the middle.</param>
/// <param name="zoom">In percent.</param>
internal sealed class Scene(WorldComponent world, Location middle, int month, int hour, int zoom) : MyFormBase(FormStyles.Game)
{
	private static readonly int MEADOW = Graphics.GetColorOfRGB(131, 189, 84);

	private long now_;

	public override bool Init()
	{
		now_ = S.Gametime;
		SetTime(new GameCalender(3, month, hour, 0, 0, 0).time_);
		Camera camera = AddComponent(world).Camera;
		camera.Zoom = zoom;
		Point center = world.GetObject<GameMap>().Mapchips[middle.Yi][middle.Xi].GetCenter();
		camera.SetCenter(center.X, center.Y);
		return base.Init();
	}

	public override void Draw(Graphics g)
	{
		base.Draw(g);
		// The last pixel may be cut.
		g.FillRect(0, 0, view_.GetGameWidth() + 1, view_.GetGameHeight() + 1, MEADOW);
		world.SetPosition(0, 0, view_.GetGameWidth(), view_.GetGameHeight());
		DrawComponents(g);
	}

	public override bool Finish()
	{
		SetTime(now_);
		world.Camera.Zoom = 100;
		return base.Finish();
	}

	/// <summary>Shows the maps as they look then.</summary>
	private void SetTime(long time)
	{
		AppData game = AppData.GetInstance();
		S.Gametime = time;
		game.LoadSeasonResource();
		game.closeShop_ = game.CheckCloseShop();
		game.map_.UpdateBrightness();
		game.mapShop_.UpdateBrightness();
		world.Refresh();
	}
}
