using System;
using data;
using main;
using map;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

// What guests of the camp and customers of the shop have in common on the screen.
public abstract partial class Visitor
{
	/// <summary>From the feet up to where a balloon begins.</summary>
	private const int HEAD_HEIGHT = 25;

	// The glow: frames that each of its pictures shows, and their number.
	private const int AURA_SPEED = 4;
	private const int AURA_FRAMES = 5;

	public override PointF GetFukidashiPosition()
	{
		PointF pos = base.GetFukidashiPosition();
		return pos with { H = pos.H + HEAD_HEIGHT + PaintHeight };
	}

	/// <summary>How much higher it is drawn because of what it does, such as on a slide.</summary>
	protected float PaintHeight => task_.First?.Paint?.Pos.H ?? 0;

	/// <summary>Draws it as it was drawn last, at a point of the screen.</summary>
	public virtual void DrawChara(Graphics g, int x, int y)
	{
		Character character = GetCharacter();
		bool isDressed = type_ == TYPE_CUSTOMER && character.id_ != 0;
		AppDraw.DrawCharacter(
			g, character, x, y, lastRenderSeb_, lastRenderFrame_, isDressed ? character.boushi_?.id_ ?? NONE : NONE,
			isDressed ? character.kaban_?.id_ ?? NONE : NONE);
	}

	/// <summary>Can any of it be seen, however high it stands?</summary>
	protected bool IsInView()
	{
		if (MyConfig.DRAW_HUMAN == 0)
			return false;
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		return World.Camera.CheckHitRect(Position.X - 2 * width, Position.Y - Position.H - 4 * height, 4 * width, 8 * height);
	}

	/// <summary>Draws it in the light of its place, and as faint as it is while it comes or goes.</summary>
	/// <param name="light">-1 for none.</param>
	protected void Render(Graphics g, in Appearance look, int lift, int light)
	{
		const int LAST = FADE_LENGTH - 1;
		light = GameMap.GetShownLight(light);
		if (light != NONE)
			g.PushBlendMode(Graphics.BLEND_LIGHT, light);
		if (fade_ != 0)
		{
			int alpha = fade_ > 0 ? Graph.Easing(0, 255, LAST, fade_ - 1, 0) : Graph.Easing(255, 0, LAST, -fade_ - 1, 0);
			g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
		}
		try
		{
			DrawLook(g, look, lift, light);
			(lastRenderSeb_, lastRenderFrame_) = (look.Seb, look.Frame);
		}
		catch (Exception e)
		{
			Location at = GetLocation();
			Log.Error(GetType().Name, e);
			Log.Info($"### {GetCharacter()?.name_} {at.Xi} {at.Yi} {task_.First} {look.Seb} {look.Frame} {Visit?.Model.name_}");
		}
		if (fade_ != 0)
			g.PopRenderMode();
		if (light != NONE)
			g.PopBlendMode();
	}

	/// <param name="lift">How high the ground under it is drawn.</param>
	/// <param name="light">The light of its place, which is pushed; -1 for none.</param>
	protected abstract void DrawLook(Graphics g, in Appearance look, int lift, int light);

	/// <summary>The glow behind somebody who is beside himself with joy, as all are during a fever. No night darkens it.</summary>
	protected static void DrawAura(Graphics g, float x, float y, float depth)
	{
		g.SetDepth(depth);
		g.PushBlendMode(Graphics.BLEND_NONE, 0);
		Com.Aura.Draw(g, x, y, AppData.DrawFrame / AURA_SPEED % AURA_FRAMES, -1);
		g.PopBlendMode();
	}

	/// <summary>The toy car that somebody steers. It drives around him.</summary>
	/// <param name="foot">The height of the screen at which he stands.</param>
	protected void DrawToyCar(Graphics g, in Appearance look, float foot)
	{
		if (look.Seb is not (Body.RAZICON_U or Body.RAZICON_R) || task_.First is not { } task)
			return;
		Seb way = Body.Obj019B;
		int frame = task.Frame % way.GetMaxFrame();
		Sprite sprite = way.GetSprite(0, 0);
		(int startX, int startY) = (sprite.X, sprite.Y);
		sprite = way.GetSprite(frame, 0);
		float depth = map_.GetDepthPosition(look.Pos.X + sprite.X - startX, look.Pos.Y + sprite.Y - startY, 0);
		Body.Resource.RenderSeb(g, look.Pos.X, foot, depth, Body.OBJ019B, frame);
	}
}
