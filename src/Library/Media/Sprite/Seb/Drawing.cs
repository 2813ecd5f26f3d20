using System.Collections.Generic;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// Layers are drawn in their order, each on top of those before it; layer -1 means all. Pictures are those of the package, unless
// others are given, and custom images take the place of single ones. Who names no frame gets the present one, which may go on by
// itself.
public partial class Seb
{
	private const int ALL = -1;

	private float offsetX_;
	private float offsetY_;

	/// <summary>Moves everything that is drawn.</summary>
	public void SetOffset(float x, float y) => (offsetX_, offsetY_) = (x, y);

	public void ClearOffset() => SetOffset(0, 0);

	/// <summary>Nothing happens: sprites have no clip of their own.</summary>
	public void SetClip(int x, int y, int w, int h)
	{
	}

	public int[] GetClip() => null;

	/// <inheritdoc cref="SetClip"/>
	public void ClearClip()
	{
	}

	public void Draw(Graphics g, float x, float y) => Draw(g, x, y, img, Resource?.CustomImages, ALL);

	public void Draw(Graphics g, float x, float y, Image[] img, int lineNo) => Draw(g, x, y, img, null, lineNo);

	public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int lineNo)
	{
		PushThisFrameRender();
		_draw(g, x, y, img, customImages, currentFrame_, lineNo);
	}

	/// <summary>After the last frame comes the first again.</summary>
	public void Draw(Graphics g, float x, float y, int frame, int layer) =>
		_draw(g, x, y, img, Resource?.CustomImages, Wrap(frame), layer);

	/// <summary>Draws a frame as it is named: there is nothing beyond the last one.</summary>
	public void DrawFrame(Graphics g, float x, float y, Image[] img, int frame, int lineNo) =>
		_draw(g, x, y, img, null, frame, lineNo);

	public void DrawFrame(
		Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int frame, int lineNo) =>
		_draw(g, x, y, img, customImages, frame, lineNo);

	/// <summary>Draws the present frame with its rectangle anchored at a point.</summary>
	public void DrawAnchor(Graphics g, float x, float y, int anchor)
	{
		PushThisFrameRender();
		DrawAnchor(g, x, y, currentFrame_, anchor);
	}

	/// <inheritdoc cref="GetAnchorPosition"/>
	public void DrawAnchor(Graphics g, float x, float y, int frame, int anchor) => DrawAnchor(g, x, y, frame, ALL, anchor);

	/// <inheritdoc cref="GetAnchorPosition"/>
	public void DrawAnchor(Graphics g, float x, float y, int frame, int layer, int anchor)
	{
		float[] position = GetAnchorPosition(0, 0, Wrap(frame), anchor);
		SetOffset(position[0], position[1]);
		try
		{
			Draw(g, x, y, frame, layer);
		}
		finally
		{
			ClearOffset();
		}
	}

	/// <summary>Draws what one record shows.</summary>
	public void Draw(Graphics g, float x, float y, Image[] img, int[] sp) => Draw(g, x, y, img, null, sp);

	/// <summary>Draws what one record shows.</summary>
	public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int[] sp)
	{
		if (!IsSeen(sp))
			return;
		float dx = offsetX_ + sp[SP_TRANS_X];
		float dy = offsetY_ + sp[SP_TRANS_Y];
		// Matrices act about the sprite's origin, not about the corner of each layer.
		bool local = g.CheckLocalMatrix();
		if (local)
			g.PushMatrix(Matrix.TranslateTemporary(dx, dy));
		else
			(x, y) = (x + dx, y + dy);
		g.PushRenderMode();
		try
		{
			SetRenderMode(g, sp[SP_BLEND], sp[SP_COLOR] >>> 24);
			if (sp[SP_TEX_ID] >= 0)
				DrawPicture(g, x, y, FindImage(img, customImages, sp[SP_TEX_ID]), sp);
			else
				DrawShape(g, x, y, sp);
		}
		finally
		{
			g.PopRenderMode();
			if (local)
				g.PopMatrix();
		}
	}

	/// <summary>A picture by its number; null for none, which is said once.</summary>
	public Image GetImage(Image[] imgs, int texId)
	{
		if (texId < 0)
			return null;
		int count = imgs?.Length ?? 0;
		Image image = texId < count ? imgs[texId] : null;
		if (image == null && !isBroken_)
		{
			isBroken_ = true;
			Log.Info(texId < count
				? $"{name_} : img[{texId}] = null"
				: $"{name_} のテクスチャIDが画像配列の範囲外を指しています。{texId}/{count}");
		}
		return image;
	}

	private Image FindImage(Image[] imgs, Dictionary<int, Image> customImages, int texId) =>
		customImages?.GetValueOrDefault(texId) is { IsDisposed: false } image ? image : GetImage(imgs, texId);

	private void _draw(
		Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int frame, int lineNo)
	{
		if (lineNo != ALL)
		{
			Draw(g, x, y, img, customImages, GetSpriteLocal(frame, lineNo));
			return;
		}
		foreach (int[] sprite in GetSpritesLocal(frame))
			Draw(g, x, y, img, customImages, sprite);
	}

	/// <summary>The frame that is meant by a number beyond the last one. It stays turned round.</summary>
	internal int Wrap(int frame) => Length == 0 ? frame : GetFlipFrame(frame % FLIP % Length, IsFlipFrame(frame));

	/// <summary>Mixes with what stands there, as far as all that is drawn now does.</summary>
	private static void SetRenderMode(Graphics g, int blend, int alpha)
	{
		if (blend is <= BLEND_NONE or > BLEND_SUB)
			return;
		if (g.GetRenderModeOperator() == Graphics.OP_REPL)
			alpha = alpha * g.GetRenderModeSrcRatio() / 255;
		g.SetRenderMode(
			blend == BLEND_SUB ? Graphics.OP_SUB : Graphics.OP_ADD, alpha, blend == BLEND_TRANSLUCENT ? 255 - alpha : 255);
	}

	private static void DrawPicture(Graphics g, float x, float y, Image image, int[] sp)
	{
		if (image == null)
			return;
		int flip = sp[SP_REVERS_U] * Graphics.FLIP_HORIZONTAL + sp[SP_REVERS_V] * Graphics.FLIP_VERTICAL;
		if (flip != Graphics.FLIP_NONE)
			g.SetFlipMode(flip);
		g.DrawImage(image, x, y, sp[SP_U], sp[SP_V], sp[SP_W], sp[SP_H]);
		if (flip != Graphics.FLIP_NONE)
			g.SetFlipMode(Graphics.FLIP_NONE);
	}

	/// <summary>The colour stays set.</summary>
	private static void DrawShape(Graphics g, float x, float y, int[] sp)
	{
		g.SetColor(sp[SP_COLOR] | Graphics.BLACK);
		switch (sp[SP_TEX_ID])
		{
			case TEXID_FRECT:
				g.FillRect(x, y, sp[SP_W], sp[SP_H]);
				break;
			case TEXID_RECT:
				g.DrawRect(x, y, sp[SP_W], sp[SP_H]);
				break;
			default:
				g.DrawLine(x, y, x + sp[SP_W], y + sp[SP_H], 1);
				break;
		}
	}
}
