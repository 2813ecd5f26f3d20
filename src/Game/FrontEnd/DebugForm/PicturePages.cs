using System;
using R;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// Two pages with pictures: badges and words in one column, and the large images that small ones are gathered in.
public partial class DebugForm
{
	private int atlasIndex_;

	private void DrawSprites(Graphics g)
	{
		const int TOP = 40;
		frame_++;
		int y = TOP - R.Game.StrKansei.GetBRect(0).Y;
		DrawMoving(g, R.Game.CheckIn, 120, y);
		y += DrawMoving(g, R.Game.StrKansei, 0, y);
		y += DrawStill(g, Com.Get, 0, y);
		y += DrawMoving(g, Com.Get3, 0, y);
		y += DrawFrames(g, Com.IconSeason, 4, 0, y);
		y += DrawFrames(g, Com.IconSeason, 4, 1, y) + Com.IconSeason.GetBRect(0).Height;
		DrawSprite(g, Com.New, 0, y, frame_ / 10 % Com.New.Length);
		y += Com.New.GetBRect(0).Height;
		y += DrawMoving(g, Com.New3, 0, y);
		y += DrawStill(g, Com.Max00, 0, y);
		y += DrawStill(g, Com.Saveload, 1, y);
		foreach (Seb words in new[] { Com.StrLevelUp00, Com.StrLvMini, Com.StrLv00, Com.StrManzoku, Com.StrShinkiroku })
			y += DrawStill(g, words, 0, y);
		DrawFrames(g, Com.UpDown, Com.UpDown.Length, -1, y);
	}

	/// <returns>How high its first frame is.</returns>
	private int DrawMoving(Graphics g, Seb seb, int x, int y)
	{
		DrawSprite(g, seb, x, y, frame_ % seb.Length);
		return seb.GetBRect(0).Height;
	}

	/// <returns>How high the frame is.</returns>
	private static int DrawStill(Graphics g, Seb seb, int frame, int y)
	{
		DrawSprite(g, seb, 0, y, frame);
		return seb.GetBRect(frame).Height;
	}

	/// <summary>Draws a frame whose box begins at a column.</summary>
	private static void DrawSprite(Graphics g, Seb seb, int x, int y, int frame) => seb.Draw(g, x - seb.GetBRect(frame).X, y, frame, -1);

	/// <summary>Draws the first frames side by side.</summary>
	/// <returns>How high the highest one is.</returns>
	private static int DrawFrames(Graphics g, Seb seb, int count, int layer, int y)
	{
		int x = 0;
		int highest = 0;
		for (int frame = 0; frame < count; frame++)
		{
			Rect box = seb.GetBRect(frame);
			seb.Draw(g, x - box.X, y, frame, layer);
			x += box.Width - box.X;
			highest = Math.Max(highest, box.Height);
		}
		return highest;
	}

	private void DrawAtlas(Graphics g)
	{
		ImageAtlasManager atlases = ImageAtlasManager.GetInstance();
		int count = atlases.GetAtlasCount();
		engine_.AddValue(
			"ｲﾒｰｼﾞｱﾄﾗｽ", $"{atlasIndex_}/{count}", 0, Math.Max(count - 1, 0), 1, () => atlasIndex_, value => atlasIndex_ = (int)value);
		g.FillRect(0, 0, view_.GetGameWidth(), view_.GetGameHeight(), Graphics.GRAY);
		g.SetColor(Graphics.WHITE);
		if (atlasIndex_ >= count || atlases.GetAtlas(atlasIndex_) is not { } atlas)
			return;
		Image image = atlas.GetImage();
		Size size = FitAtlas(image.Width, image.Height);
		int top = engine_.SafeArea.Top;
		DrawChecks(g, top, size);
		g.SetColor(Graphics.WHITE);
		g.DrawScaledImage(image, 0, top, size.Width, size.Height, 0, 0, image.Width, image.Height);

		(int total, int used, _, int images, int placed) = atlas.GetAtlasInfo();
		string share = Format(total == 0 ? 0 : used * 100L / total, 3);
		string over = placed < images ? $" over[{images - placed}枚]" : "";
		// It may lie on the image.
		g.DrawStringBold(
			$"pixel[{share}%] images[{placed}/{images}枚] {over}", 1, view_.GetGameHeight() - 121, Graphics.BLACK, Graphics.ANCHOR_BOTTOM);
	}

	/// <summary>As large as it may be drawn.</summary>
	internal static Size FitAtlas(int width, int height)
	{
		const int SIDE = 240;
		int longer = Math.Max(width, height);
		return new Size(SIDE * width / longer, SIDE * height / longer);
	}

	/// <summary>Shows where an image is transparent.</summary>
	private static void DrawChecks(Graphics g, int top, Size size)
	{
		const int SIDE = 8;
		const int GREY = unchecked((int)0xFFF0F0F0);
		for (int y = 0; y < size.Height; y += SIDE)
		{
			for (int x = 0; x < size.Width; x += SIDE)
				g.FillRect(x, top + y, SIDE, SIDE, (x + y) / SIDE % 2 == 1 ? GREY : Graphics.WHITE);
		}
	}
}
