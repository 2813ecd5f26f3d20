using System;
using zorva.vessa.surface;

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
		Fullscreen = flag == WebBoxFlags.None;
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

	public bool IsEmbedded() => (flag_ & WebBoxFlags.Embedded) != 0;

	/// <summary>Shows a page, over a safe connection only.</summary>
	public void LoadUrl(string url)
	{
		Url = url.Replace("http://", "https://", StringComparison.Ordinal);
		bool opened = Canvas.OpenBrowser(Url);
		LoadingState = opened ? LoadingStates.Success : LoadingStates.Failure;
		if (opened)
			OnLoadSuccess?.Invoke(Url);
		else
			OnLoadFailure?.Invoke(Url);
	}

	public void SetJavaScriptEnabled(bool enabled)
	{
	}

	public void SetVisible(bool visible)
	{
	}

	/// <summary>Does the page lie over the game?</summary>
	public bool Visible() => false;

	/// <inheritdoc cref="SetViewRect(Graphics, SurfaceBase, int, int, int, int)"/>
	public void SetViewRect(SurfaceBase surface, int x, int y, int width, int height)
	{
	}

	/// <summary>Places the page over a rectangle that is drawn.</summary>
	public void SetViewRect(Graphics g, SurfaceBase surface, int x, int y, int width, int height)
	{
	}

	/// <summary>Goes back to the page before, which only a browser knows, or else closes this one.</summary>
	public void Back() => Dispose();

	/// <summary>Is the page closed?</summary>
	public bool IsDispose() => disposed_;

	public void Dispose() => disposed_ = true;
}
