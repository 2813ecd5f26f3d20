using System.Collections.Generic;
using R.Framework;
using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

// Where a window is, where a touch closes it, and the two arrows that turn its pages.
public static partial class Window
{
	/// <summary>The layer that begins the title bar, and the one that is as high as the bar.</summary>
	private const int TITLE_HEAD = 9;
	private const int TITLE_MIDDLE = 10;

	/// <summary>Titles with the numbers of their pages. They are drawn in every frame, and there are only so many.</summary>
	private static readonly Dictionary<(string Title, int Page, int Pages), string> pageTitles_ = [];

	/// <summary>Lays out a window, and draws it.</summary>
	/// <param name="g">Null to lay it out only.</param>
	/// <param name="offset">Shifts it.</param>
	/// <param name="height">Of the window without its title bar.</param>
	/// <param name="title">Null for no title bar.</param>
	/// <param name="side">Between the edge and the content's box.</param>
	/// <param name="header">Between the title bar and the box.</param>
	/// <param name="footer">Below the box.</param>
	/// <param name="page">The present page, from 0.</param>
	/// <param name="pagesNum">How many pages there are; 0 to say nothing of pages.</param>
	public static WindowInfo Draw(
		Graphics g, Point offset, int width, int height, string title, int side, int header, int footer, Flags flag = Flags.Default,
		int page = 0, int pagesNum = 0)
	{
		ZvFormBase form = FormManager.GetInstance().GetCurrentForm() as ZvFormBase;
		Rect titleBar = Component.Window.GetBRect(0, TITLE_MIDDLE);
		if (title != null)
			height += titleBar.Height;
		bool paged = pagesNum >= 2 && (flag & (Flags.HidePage | Flags.HideWnd)) == 0;

		WindowInfo info = new() { g_ = g };
		(info.Left, info.Top) = Place(g, offset, width, height);
		info.Width = width + ScrollExpand;
		info.Height = height;
		info.Box.Left = info.Left + side;
		info.Box.Top = info.Top + header + titleBar.Bottom;
		info.Box.Right = info.Right - side - ScrollExpand;
		info.Box.Bottom = info.Bottom - footer - 3;
		int middle = info.Box.Left + info.Box.Width / 2;
		info.Header = new Point(middle, info.Box.Top - 16, 0);
		info.Footer = new Point(middle, info.Box.Bottom + 4, 0);
		info.Area = new Rect(info.Box.Left + 10, info.Box.Top + 10, info.Box.Width - 20, info.Box.Height - 20);

		// Whoever has to choose a button isn't done by missing them.
		bool asked = form?.GetComponent<MessageDialogComponent>()?.Buttons.Length >= 2;
		if ((flag & Flags.InvalidTouchClose) == 0 && !asked && Canvas.GetInstance().GetShowBackSoftKey() != NONE)
			AddBackTouches(info, paged);
		if (g == null)
			return info;

		if ((flag & Flags.HideWnd) == 0)
			DrawWindow(g, info.Left, info.Top, info.Width, info.Height, GetTitle(title, page, pagesNum), out info.Title);
		if ((flag & Flags.HideBox) == 0)
			DrawBox(g, info.Box.Left, info.Box.Top, info.Box.Width, info.Box.Height);
		if (paged && form?.IsActive() == true)
			DrawPageArrows(info, form, info.Top + titleBar.Y + titleBar.Height / 2, (flag & Flags.InvalidPageToKey) == 0);
		return info;
	}

	/// <summary>The left top corner of a window.</summary>
	private static (int Left, int Top) Place(Graphics g, Point offset, int width, int height)
	{
		ZvGameView view = ZvGameView.GetInstance();
		(int viewWidth, int viewHeight) = (view.GetGameWidth(), view.GetGameHeight());
		int top = offset.Y;
		if (view.GetWidth() < view.GetHeight() && ZvGamePad.GetInstance().Style is ZvGamePad.Styles.Overlap or ZvGamePad.Styles.Tiny)
			top -= view.GetSideSoftHeight() / 2 + 1;
		int left = offset.X - (width + ScrollExpand) / 2 + viewWidth / 2 + WindowOffset.X;
		top += viewHeight / 2 - height / 2 + WindowOffset.Y;
		if (g == null)
			return (left, top);

		// One that isn't drawn in the screen's own scale is a picture of a window.
		if (g.GetScale() == IApplication.GetCurrentApp().GetScaleRatio(false))
		{
			if (height > viewHeight - 25)
				top = viewHeight / 2 - height / 2;
			else if (top + height > viewHeight - 5)
				top = viewHeight - height - 5;
		}
		return (left - g.GetOriginX(), top - g.GetOriginY());
	}

	/// <summary>Touches beside and below a window are the back key. Those beside it leave room for the arrows of its pages.</summary>
	private static void AddBackTouches(in WindowInfo info, bool paged)
	{
		const int REACH = 500;
		const int ARROWS_HEIGHT = 30;
		ZvGameView view = ZvGameView.GetInstance();
		int viewTop = -(info.g_?.GetOriginY() ?? 0);
		int viewBottom = viewTop + view.GetGameHeight();
		int top = paged ? info.Top + ARROWS_HEIGHT : viewTop;
		Add(info, -REACH, top, info.Left + REACH, viewBottom - top);
		Add(info, info.Right, top, view.GetGameWidth() - info.Right + REACH, viewBottom - top);
		Add(info, info.Left, info.Bottom, info.Width, viewBottom - info.Bottom);

		static void Add(in WindowInfo info, int x, int y, int width, int height) => ZvGameView.AddTouch(
			info.g_, ZvGameView.ID_BACK, x, y, width, height, 0, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
	}

	private static string GetTitle(string title, int page, int pagesNum)
	{
		if (title == null || pagesNum < 1)
			return title;
		(string, int, int) key = (Language.LT(title), page, pagesNum);
		if (!pageTitles_.TryGetValue(key, out string numbered))
			pageTitles_[key] = numbered = $"{key.Item1} {page + 1}/{pagesNum}";
		return numbered;
	}

	private static void DrawPageArrows(in WindowInfo info, ZvFormBase form, int y, bool keys)
	{
		const int SIDE = 18;
		const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;
		form.windowPage_ ??= new ZvFormBase.WindowPage();
		form.windowPage_.add_ = 0;
		form.windowPage_.keyEnable_ = keys && PageToKey;
		ZvGameView.DrawPageArrow(info.g_, info.Left + SIDE, y, Dir.LEFT, NONE, true, CENTERED, form.PagePress);
		ZvGameView.DrawPageArrow(info.g_, info.Right - SIDE, y, Dir.RIGHT, NONE, true, CENTERED, form.PagePress);
	}
}
