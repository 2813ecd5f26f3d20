using System;
using System.Collections.Generic;
using zorva.vessa.surface;
using zorva.vessa.type;

namespace zorva.vessa.ui;

/// <summary>A web page that the game shows. Its window can't hold one, so the player's browser opens it.</summary>
public class WebBox
{
	private readonly WebBoxFlags flag_;
	private bool disposed_;

	/// <param name="callback">Would hear that the player closed the page, but a browser doesn't tell.</param>
	/// <param name="flag">How a phone would show the page.</param>
	public WebBox(OnWebViewClosed callback, WebBoxFlags flag)
	{
		flag_ = flag;
		Fullscreen = !IsOld(flag) && !IsEmbedded(flag);
		if (Canvas.GetInstance().GetSurfaceManager()?.GetSurfaceList() is not [var first, ..])
			return;
		if (IsEmbedded())
			SetViewRect(first, 0, 0, first.GetGameWidth(), first.GetGameHeight());
		else
			DisplayRect = new Rect(first.GetX(), first.GetY(), first.GetWidth(), first.GetHeight());
	}

	public delegate void OnWebViewClosed();

	public delegate void OnLoadSuccessDelegate(string url);

	public delegate void OnLoadFailureDelegate(string url);

	public delegate void OnMessageDelegate(string msg);

	public enum LoadingStates
	{
		None = 0,
		Loading = 1,
		Success = 2,
		Failure = 3,
	}

	/// <summary>The boxes that have a page, in the order in which they got their last one.</summary>
	public static List<WebBox> WebList { get; } = [];

	/// <summary>Where the page belongs, in pixels of the screen.</summary>
	public Rect DisplayRect { get; private set; }

	/// <summary>In whose pixels that was said; null for those of the screen.</summary>
	public SurfaceBase DisplaySurface { get; private set; }

	/// <summary>Shall the page be seen?</summary>
	public bool Visibility { get; private set; }

	/// <summary>The last page.</summary>
	public string Url { get; private set; }

	public LoadingStates LoadingState { get; private set; }

	/// <summary>Does the page cover the whole screen?</summary>
	public bool Fullscreen { get; set; }

	/// <summary>Is it hidden until a page was loaded?</summary>
	public bool InvisibleLoading { get; set; }

	/// <summary>Does it show how far it has loaded?</summary>
	public bool ShowProgress { get; set; }

	/// <summary>Hears that a page was loaded.</summary>
	public OnLoadSuccessDelegate OnLoadSuccess { get; set; }

	/// <summary>Hears that a page couldn't be loaded.</summary>
	public OnLoadFailureDelegate OnLoadFailure { get; set; }

	/// <summary>Hears what the script of a page says.</summary>
	public OnMessageDelegate OnMessage { get; set; }

	/// <inheritdoc cref="WebBox(OnWebViewClosed, WebBoxFlags)"/>
	public static WebBox Create(OnWebViewClosed callback, WebBoxFlags flag) => new(callback, flag);

	/// <summary>Opens the page on which the player signs in, where a phone has one.</summary>
	public static void OpenAuthWebView(string url, WebBoxFlags flag)
	{
	}

	public static bool IsOld(WebBoxFlags flag) => flag.HasFlag(WebBoxFlags.Old);

	public static bool IsEmbedded(WebBoxFlags flag) => flag.HasFlag(WebBoxFlags.Embedded);

	public bool IsEmbedded() => IsEmbedded(flag_);

	/// <summary>Shows a page, over a safe connection only. It counts as loaded when the browser has taken it.</summary>
	public void LoadUrl(string url)
	{
		Url = url.Replace("http://", "https://", StringComparison.Ordinal);
		LoadingState = LoadingStates.Loading;
		SetVisible(!InvisibleLoading && !ShowProgress);
		WebList.Remove(this);
		if (!disposed_)
			WebList.Add(this);
		if (Canvas.OpenBrowser(Url))
			OnLoaded(Url);
		else
			OnError(Url);
	}

	/// <summary>The page that was waited for is there.</summary>
	public void OnLoaded(string s)
	{
		if (LoadingState != LoadingStates.Loading)
			return;
		LoadingState = LoadingStates.Success;
		OnLoadSuccess?.Invoke(s);
		SetVisible(true);
	}

	/// <summary>It won't come.</summary>
	public void OnError(string s)
	{
		if (LoadingState != LoadingStates.Loading)
			return;
		LoadingState = LoadingStates.Failure;
		OnLoadFailure?.Invoke(s);
	}

	/// <summary>The script of a page says something. "jump@" and a web address opens that in the browser.</summary>
	public void OnJS(string s)
	{
		const string JUMP = "jump@";
		if (s.StartsWith(JUMP, StringComparison.OrdinalIgnoreCase))
			Canvas.OpenBrowser(s[JUMP.Length..]);
		else
			OnMessage?.Invoke(s);
	}

	/// <summary>That is for the browser to decide.</summary>
	public void SetJavaScriptEnabled(bool enabled)
	{
	}

	/// <summary>A page that is closed stays hidden.</summary>
	public void SetVisible(bool visible) => Visibility = visible && !disposed_;

	/// <inheritdoc cref="Visibility"/>
	public bool Visible() => Visibility;

	/// <inheritdoc cref="SetViewRect(Graphics, SurfaceBase, int, int, int, int)"/>
	public void SetViewRect(SurfaceBase surface, int x, int y, int width, int height) => SetViewRect(null, surface, x, y, width, height);

	/// <summary>Places the page over a rectangle that is drawn.</summary>
	/// <param name="g">Has the rectangle's origin; may be null.</param>
	/// <param name="surface">Has its pixels; null for those of the screen.</param>
	public void SetViewRect(Graphics g, SurfaceBase surface, int x, int y, int width, int height)
	{
		if (g != null)
			(x, y) = (x + g.GetOriginX(), y + g.GetOriginY());
		DisplaySurface = surface;
		DisplayRect = surface == null
			? new Rect(x, y, width, height)
			: new Rect(surface.GetX() + ToPixels(x), surface.GetY() + ToPixels(y), ToPixels(width), ToPixels(height));

		int ToPixels(int size) => (int)(surface.GetScaleRatio() * size / 100 + 0.01f);
	}

	/// <summary>Goes back to the page before, which only a browser knows, or else closes this one.</summary>
	public void Back() => Dispose();

	/// <summary>Is the page closed?</summary>
	public bool IsDispose() => disposed_;

	public void Dispose()
	{
		disposed_ = true;
		Visibility = false;
		WebList.Remove(this);
	}
}
