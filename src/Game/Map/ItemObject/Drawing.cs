using data;
using map;
using ui;
using zorva.framework.map;
using zorva.framework.util;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// Its picture, and what plays around it when it comes and when somebody takes it.
public partial class ItemObject
{
	private const int NO_LIGHT = -1;

	// How far it falls when it appears, and rises when it is taken.
	private const int FALL = 20;
	private const int RISE = -28;
	private const int MOVE_TIME = 20;

	/// <summary>How many updates a harvest stays up or down.</summary>
	private const int BOB_TIME = 20;

	// From its foot up to what shows over it.
	private const int SPARKLE_HEIGHT = 16;
	private const int MARK_HEIGHT = 17;
	private const int NUMBER_HEIGHT = 19;

	/// <summary>It lies in front of the ground, and what plays around it in front of whatever stands beside it.</summary>
	private const int DEPTH = 10;

	private bool IsAppearing => State == STATE_APPEAR && Frame < R.Game.EffectTenantuse01.GetMaxFrame();

	/// <summary>Harvests draw attention.</summary>
	private int Bob => State switch
	{
		STATE_GET => Graph.Easing(0, RISE, MOVE_TIME, Frame, 50),
		STATE_APPEAR => Graph.Easing(FALL, 0, MOVE_TIME, Frame, 50),
		_ => Type == ItemData.TYPE_SYUUKAKU && !data_.Check(ItemData.FLAG_ICON_JYOUGE_SHINAI) ? Frame / BOB_TIME % 2 : 0,
	};

	public override void OnDynamicRender(Graphics g)
	{
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		if (!Visible() || !World.Camera.CheckHitRect(Position.X - width, Position.Y - Position.H - height, 2 * width, 2 * height))
			return;
		int light = GameMap.GetShownLight(Mapchip.SurfaceColor);
		if (light != NO_LIGHT)
			g.PushBlendMode(Graphics.BLEND_LIGHT, light);
		Render(g, Position.X, Position.Y - Position.H - Mapchip.GetFloorHeight());
		if (light != NO_LIGHT)
			g.PopBlendMode();
	}

	private void Render(Graphics g, float x, float y)
	{
		float depth = IsAppearing || State == STATE_GET
			? Mapchip.GetDepth(ZvMap.DepthLayer.Normal)
			: map_.GetDepthPosition(Position.X, Position.Y, 0);
		float front = depth + GameMap.STEP_Y + DEPTH;
		int foot = data_.offY_ + Bob;
		if (data_.beforeSyuukakuSeb_ != -1 && State != STATE_GET)
		{
			Seb plant = R.Body.seb[data_.beforeSyuukakuSeb_];
			g.SetDepth(depth);
			plant.Draw(g, x, y + data_.offY_, Frame % plant.GetMaxFrame(), -1);
		}
		else
		{
			g.SetDepth(front);
			data_.DrawBottomCenter(g, x + data_.offX_ + OffX, y + foot - OffH);
		}
		if (State == STATE_GET)
		{
			R.Com.Get.DrawAnchor(g, x, y + foot - MARK_HEIGHT, Frame, Graphics.ANCHOR_BOTTOM | Graphics.ANCHOR_CENTER);
			GraphicsUtil.DrawNumImage(
				g, R.Num.NumYellow, GUtil.NUM_MUL, SyuukakuNum, "", x, y + foot - NUMBER_HEIGHT, 0, Graphics.ANCHOR_CENTER);
		}
		g.SetDepth(front + GameMap.SIZE_H * 10 + DEPTH);
		if (IsAppearing)
			R.Game.EffectTenantuse01.Draw(g, x, y, Frame, -1);
		else if (State == STATE_GET && Frame < R.Com.Effect00.GetMaxFrame())
			R.Com.Effect00.Draw(g, x, y + data_.offY_ - SPARKLE_HEIGHT, Frame, -1);
	}
}
