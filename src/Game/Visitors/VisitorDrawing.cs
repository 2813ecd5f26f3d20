using System;
using data;
using map;
using R;
using ui;
using zorva.framework.map.objects;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

/// <summary>What the guests of the camp and the customers of the shop have in common on the screen.</summary>
internal static class VisitorDrawing
{
	/// <summary>From the feet up to where a balloon begins.</summary>
	public const int HEAD_HEIGHT = 25;

	// The aura of a fever: frames that each of its pictures shows, and their number.
	private const int AURA_SPEED = 4;
	private const int AURA_FRAMES = 5;

	/// <summary>Can any of somebody be seen, however high he stands?</summary>
	public static bool IsInView(MapObject visitor)
	{
		PointF pos = visitor.Position;
		(int width, int height) = (GameMap.SIZE_W, GameMap.SIZE_H);
		return visitor.World.Camera.CheckHitRect(pos.X - 2 * width, pos.Y - pos.H - 4 * height, 4 * width, 8 * height);
	}

	/// <summary>Lets all be drawn in the light of a place, and as faint as somebody is who comes or goes.</summary>
	/// <param name="light">-1 for none.</param>
	/// <param name="fade">From 1 up somebody appears, from -1 down he disappears.</param>
	public static void PushState(Graphics g, int light, int fade)
	{
		const int LAST = Human.FADE_LENGTH - 1;
		if (light != -1)
			g.PushBlendMode(Graphics.BLEND_LIGHT, light);
		if (fade == 0)
			return;
		int alpha = fade > 0 ? Graph.Easing(0, 255, LAST, fade - 1, 0) : Graph.Easing(255, 0, LAST, -fade - 1, 0);
		g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
	}

	/// <inheritdoc cref="PushState"/>
	public static void PopState(Graphics g, int light, int fade)
	{
		if (fade != 0)
			g.PopRenderMode();
		if (light != -1)
			g.PopBlendMode();
	}

	/// <summary>The glow behind somebody during a fever.</summary>
	public static void DrawAura(Graphics g, float x, float y, float depth)
	{
		g.SetDepth(depth);
		Com.Aura.Draw(g, x, y, AppData.DrawFrame / AURA_SPEED % AURA_FRAMES, -1);
	}

	/// <summary>The toy car that somebody steers. It drives around him.</summary>
	/// <param name="foot">The height of the screen at which he stands.</param>
	/// <param name="task">Counts the frames of its way; null for nothing to do.</param>
	public static void DrawToyCar(Graphics g, GameMap map, in Appearance look, float foot, Task task)
	{
		if (look.Seb is not (Body.RAZICON_U or Body.RAZICON_R) || task == null)
			return;
		Seb way = Body.Obj019B;
		int frame = task.Frame % way.GetMaxFrame();
		Sprite sprite = way.GetSprite(0, 0);
		(int startX, int startY) = (sprite.X, sprite.Y);
		sprite = way.GetSprite(frame, 0);
		float depth = map.GetDepthPosition(look.Pos.X + sprite.X - startX, look.Pos.Y + sprite.Y - startY, 0);
		Body.Resource.RenderSeb(g, look.Pos.X, foot, depth, Body.OBJ019B, frame);
	}

	/// <summary>Draws somebody as he was drawn last, with a hat and a bag of his character.</summary>
	public static void DrawAgain(Graphics g, Character character, int x, int y, int seb, int frame, bool dressed)
	{
		dressed &= character.id_ != 0;
		AppDraw.DrawCharacter(
			g, character, x, y, seb, frame, dressed ? character.boushi_?.id_ ?? -1 : -1, dressed ? character.kaban_?.id_ ?? -1 : -1);
	}

	/// <summary>Says who could not be drawn.</summary>
	public static void LogFailure(Exception e, MapObject visitor, Character character, Task task, in Appearance look, object rest)
	{
		Location at = visitor.GetLocation();
		Log.Error(visitor.GetType().Name, e);
		Log.Info($"### {character?.name_} {at.Xi} {at.Yi} {task} {look.Seb} {look.Frame} {rest}");
	}
}
