using System;
using zorva.common.cfg;
using zorva.framework.form;
using zorva.vessa.type;
using zorva.vessa.ui;
using Art = R.Framework.System;

namespace zorva.framework.view;

// Where the soft keys lie in each style. A key without a word isn't there.
public partial class ZvGamePad
{
	/// <summary>How large the maker's notice is where there is room for it.</summary>
	private const float NOTICE_SCALE = 0.83f;

	/// <summary>Does the top form want soft keys at all?</summary>
	private static bool ShowsKeys => FormManager.GetInstance().GetTopForm() is not ZvFormBase { CurrentSetting.Show: false };

	private static bool ShowsVersion => StartForm is { } form && form.IsAlive();

	private static bool HasLabel(int id) => !string.IsNullOrEmpty(GetSoftLabel(id));

	/// <summary>Is the left key that of the maker's site?</summary>
	private bool IsWeb
	{
		get
		{
			foreach (string name in WEB_NAMES)
			{
				if (name.Equals(canvas_.GetSoftLabelL(), StringComparison.OrdinalIgnoreCase))
					return true;
			}
			return false;
		}
	}

	/// <summary>Draws the soft keys into an area, and whatever belongs to them in the present style.</summary>
	public virtual void Draw(Graphics g, Rect rect)
	{
		switch (Style)
		{
			case Styles.Plain:
				g.PushOrigin(rect.X, rect.Y, true);
				DrawPlainKeys(g, rect.Width, rect.Height);
				g.PopOrigin();
				break;
			case Styles.Overlap:
				DrawCornerKeys(g, rect);
				break;
			case Styles.Tiny:
				DrawTinyKeys(g, rect);
				break;
			case Styles.Full:
				g.PushOrigin(rect.X, rect.Y, true);
				DrawFullPadKeys(g, rect.Width, rect.Height);
				g.PopOrigin();
				break;
		}
	}

	private void DrawPlainKeys(Graphics g, int width, int height)
	{
		bool mini = plainSize_ == PlainSize.Mini;
		int y = Math.Min(Config.DEBUG ? 4 : 7, (int)(height / 2 - 0.5f * GetBRect(Art.Button, 1).Height));
		(int below, int font) = mini ? (y + 30, 8) : (y + 32, 10);
		if (ShowsKeys)
		{
			int left = KeyWidth / 2;
			int right = width - left;
			DrawMainKeys(g, left, right, y);
			if (IsWeb)
				DrawNotice(g, left, below, mini ? ART_SCALE : NOTICE_SCALE);
			if (ShowsVersion)
				DrawVersion(g, right, below, font);
			DrawOtherKeys(g, GetDivisionArea(5, width - 5, 0, 1, 4)[2], GetDivisionArea(5, width - 5, 0, 2, 4)[2], width / 2, y);
		}
		if (HasTab && !HasLabel(ID_SOFTM))
			AddButton(g, width / 2, height + pullPadOffset_.Y - 27, ID_PAD, Graphics.ANCHOR_CENTER);
	}

	private void DrawCornerKeys(Graphics g, Rect rect)
	{
		const int INSET = 10;
		float left = rect.Left + SideWidth / 2;
		float right = rect.Right - SideWidth / 2;
		float top = rect.Top;
		if (ShowsKeys)
		{
			top += INSET;
			if (HasLabel(ID_SOFT1))
				DrawCornerKey(g, rect, left, top, IsWeb ? ID_WEB : ID_SOFT1, 0);
			if (HasLabel(ID_SOFT2))
				DrawCornerKey(g, rect, right, top, ID_SOFT2, 1);
			// The others lie above them.
			DrawOtherKeys(g, left, right, left, rect.Top - GetBRect(Art.Button, 1).Height);
			if (IsWeb)
				DrawNotice(g, left, rect.Top + 2, ART_SCALE);
		}
		if (ShowsVersion)
			DrawVersion(g, right, HasLabel(ID_SOFT2) ? top - 12 : rect.Bottom - 9, 8);
	}

	/// <summary>Draws a key with its plate. That hides the game and lies in the corner of the screen, so clicks on it are for the key.</summary>
	/// <param name="plate">0 at the left, and 1 at the right.</param>
	private void DrawCornerKey(Graphics g, Rect rect, float x, float y, int id, int plate)
	{
		(int edge, int side) = plate == 0 ? (rect.Left, Graphics.ANCHOR_LEFT) : (rect.Right, Graphics.ANCHOR_RIGHT);
		Draw(g, edge, rect.Bottom, Art.Soft, plate, side | Graphics.ANCHOR_BOTTOM, ART_SCALE);
		AddButton(g, x, y, id, Graphics.ANCHOR_CENTER);
		RectF size = GetBRect(Art.Soft, plate);
		(int width, int height) = ((int)size.Width, (int)size.Height);
		GetComponentId(id)?.drawn = new Rect(plate == 0 ? edge : edge - width, rect.Bottom - height, width, height);
	}

	private void DrawTinyKeys(Graphics g, Rect rect)
	{
		if (ShowsKeys)
		{
			g.PushMatrix(Matrix.ScaleTemporary(TINY_SCALE, 1, 0, 0));
			if (HasLabel(ID_SOFT1))
				DrawKey(rect.Left + SideWidth / 2, IsWeb ? ID_WEB : ID_SOFT1);
			if (HasLabel(ID_SOFT2))
				DrawKey(rect.Right - SideWidth / 2, ID_SOFT2);
			g.PopMatrix();
		}
		if (ShowsVersion)
			DrawVersion(g, rect.Center.X, rect.Bottom - 9, 8);

		void DrawKey(int x, int id)
		{
			g.BeginLocalCoordination(x, rect.Top);
			AddButton(g, 0, 0, id, Graphics.ANCHOR_CENTER);
			g.EndLocalCoordination();
		}
	}

	private void DrawFullPadKeys(Graphics g, int width, int height)
	{
		const int ROW1 = 2;
		const int ROW2 = 37;
		DrawWatch(g, 218, 106);
		DrawBattery(g, 219, 106);
		AddButton(g, 117 * ART_SCALE, 1 * ART_SCALE, ID_UP, CORNER);
		AddButton(g, 117 * ART_SCALE, 118 * ART_SCALE, ID_DOWN, CORNER);
		AddButton(g, 88 * ART_SCALE, 27 * ART_SCALE, ID_LEFT, CORNER);
		AddButton(g, 210 * ART_SCALE, 27 * ART_SCALE, ID_RIGHT, CORNER);
		AddButton(g, 130 * ART_SCALE, 41 * ART_SCALE, ID_SELECT, CORNER);
		int left = KeyWidth / 2;
		int right = width - left;
		if (ShowsKeys)
		{
			DrawMainKeys(g, left, right, ROW1);
			if (IsWeb)
				DrawNotice(g, left, 36.5f, NOTICE_SCALE);
			DrawOtherKeys(g, left, right, right, ROW2);
		}
		AddButton(g, 0, height - 27, ID_PAD, CORNER);
		if (ShowsVersion)
			DrawVersion(g, right, ROW2, 10);
	}

	private static int KeyWidth => (int)GetBRect(Art.Button, 0).Width;

	private void DrawMainKeys(Graphics g, float left, float right, float y)
	{
		if (HasLabel(ID_SOFT1))
			AddButton(g, left, y, IsWeb ? ID_WEB : ID_SOFT1, Graphics.ANCHOR_CENTER);
		if (HasLabel(ID_SOFT2))
			AddButton(g, right, y, ID_SOFT2, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Draws the third and the fourth key.</summary>
	/// <param name="alone">Where the one lies that has a word, when the other has none.</param>
	private void DrawOtherKeys(Graphics g, float third, float fourth, float alone, float y)
	{
		(bool hasThird, bool hasFourth) = (HasLabel(ID_SOFT3), HasLabel(ID_SOFT4));
		if (hasThird && hasFourth)
		{
			AddButton(g, third, y, ID_SOFT3, Graphics.ANCHOR_CENTER);
			AddButton(g, fourth, y, ID_SOFT4, Graphics.ANCHOR_CENTER);
		}
		else if (hasThird || hasFourth)
			AddTouch(g, alone, y, ID_SOFTM, hasThird ? Canvas.KEY_SOFT3 : Canvas.KEY_SOFT4, Graphics.ANCHOR_CENTER);
	}

	/// <summary>Draws the maker's notice below the key of his site.</summary>
	private static void DrawNotice(Graphics g, float x, float y, float scale) =>
		Draw(g, x, y, Art.Copyright, Language.Japanese() ? 0 : 1, Graphics.ANCHOR_CENTER, scale);
}
