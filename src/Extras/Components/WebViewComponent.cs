using zorva.framework.form;
using zorva.framework.view;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>Shows a web page in its rectangle, or on the whole screen. It is gone when the player closes the page.</summary>
public class WebViewComponent : ComponentBase
{
	private readonly WebBox webBox_;
	private readonly bool fullscreen_;

	public WebViewComponent(string name, bool fullscreen)
		: base(name)
	{
		fullscreen_ = fullscreen;
		webBox_ = new WebBox(null, WebBoxFlags.Embedded) { Fullscreen = fullscreen };
	}

	/// <summary>Whatever its owner needs: <see cref="LoadUrl"/> opens an address.</summary>
	public string Url { get; set; }

	public WebBox.LoadingStates LoadingState => webBox_.LoadingState;

	/// <summary>Is it hidden until a page was loaded?</summary>
	public bool InvisibleLoading
	{
		get => webBox_.InvisibleLoading;
		set => webBox_.InvisibleLoading = value;
	}

	/// <summary>Does it show how far it has loaded?</summary>
	public bool ShowProgress
	{
		get => webBox_.ShowProgress;
		set => webBox_.ShowProgress = value;
	}

	/// <inheritdoc cref="WebBox.OnLoadSuccess"/>
	public WebBox.OnLoadSuccessDelegate OnLoadSuccess
	{
		get => webBox_.OnLoadSuccess;
		set => webBox_.OnLoadSuccess = value;
	}

	/// <inheritdoc cref="WebBox.OnLoadFailure"/>
	public WebBox.OnLoadFailureDelegate OnLoadFailure
	{
		get => webBox_.OnLoadFailure;
		set => webBox_.OnLoadFailure = value;
	}

	/// <inheritdoc cref="WebBox.OnMessage"/>
	public WebBox.OnMessageDelegate OnMessage
	{
		get => webBox_.OnMessage;
		set => webBox_.OnMessage = value;
	}

	/// <summary>Shows a page. Once the widget is gone, the player's browser does.</summary>
	public void LoadUrl(string url)
	{
		if (IsDispose)
			Canvas.OpenBrowser(url);
		else
			webBox_.LoadUrl(url);
	}

	protected override void VisibleChanged() => webBox_.SetVisible(Visible);

	protected override void OnDispose() => webBox_.Dispose();

	protected override void OnPreDraw(Graphics g, SurfaceBase surface) => OnPreUpdate();

	protected override void OnDraw(Graphics g, float x, float y, float width, float height)
	{
		if (!fullscreen_)
			webBox_.SetViewRect(g, ZvGameView.GetInstance(), (int)x, (int)y, (int)width, (int)height);
	}

	protected override void OnPreUpdate()
	{
		if (webBox_.IsDispose())
			Dispose();
		else if (Form != null && DisplayMode == DisplayModes.Form && Form != FormManager.GetInstance().GetTopForm())
			Show(false);
		else if (InvisibleLoading)
			Show(LoadingState == WebBox.LoadingStates.Success);
	}

	private void Show(bool visible)
	{
		if (Visible != visible)
			Visible = visible;
	}
}
