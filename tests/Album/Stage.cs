using System;
using form;
using map;
using Tests.Visitors;
using ui;
using zorva.framework.form;
using zorva.vessa.ui;

namespace Album;

/// <summary>Shows another camp or shop than the player's. Time stands still there, but people go on.</summary>
/// <param name="zoom">In percent.</param>
/// <param name="open">Puts it in the place of the player's, until the result is disposed.</param>
/// <param name="look">Tells what is in the middle of the view.</param>
internal sealed class Stage(int zoom, Func<IDisposable> open, Func<MapChip> look) : MyFormBase(FormStyles.Game)
{
	private IDisposable? scene_;
	private MapChip? middle_;

	public override bool Init()
	{
		base.Init();
		scene_ = open();
		AppData.GetInstance().LoadSeasonResource();
		BusyCamp.CloseWindows();
		middle_ = look();
		((GameMap)middle_.Map).UpdateBrightness();
		AddComponent(middle_.Map.World);
		return true;
	}

	public override bool Finish()
	{
		scene_!.Dispose();
		AppData.GetInstance().LoadSeasonResource();
		return base.Finish();
	}

	public override bool Update()
	{
		base.Update();
		UpdateComponents();
		(middle_!.Map.World.Camera.Zoom, middle_.Map.World.Camera.Center) = (zoom, middle_.GetCenter());
		return true;
	}

	public override void Draw(Graphics g) => DrawComponents(g);
}
