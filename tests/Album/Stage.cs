using System;
using form;
using map;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.framework.script;
using zorva.vessa.ui;

namespace Album;

/// <summary>Shows another game than the player's, and puts that back afterwards. Time stands still there, but people go on.</summary>
/// <param name="zoom">In percent.</param>
/// <param name="open">Begins the other game.</param>
/// <param name="look">Tells what is in the middle of the view.</param>
internal sealed class Stage(int zoom, Action open, Func<MapChip> look) : MyFormBase(FormStyles.Game)
{
	private (WorldComponent Camp, WorldComponent Shop, PopupMessage Notices, ZvSaveData Game) player_;
	private MapChip? middle_;

	public override bool Init()
	{
		base.Init();
		player_ = (apdat_.world_, apdat_.worldShop_, apdat_.popup_, ZvSaveData.Current);
		open();
		apdat_.LoadSeasonResource();
		// Guests have brought much about that the player is told.
		formMan_.RemoveAllDialogs();
		middle_ = look();
		((GameMap)middle_.Map).UpdateBrightness();
		AddComponent(middle_.Map.World);
		return true;
	}

	public override bool Finish()
	{
		ScriptEngine.NewGame();
		Building.StopCombinationEffect = false;
		(apdat_.world_, apdat_.worldShop_, apdat_.popup_, ZvSaveData.Current) = player_;
		apdat_.LoadSeasonResource();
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
