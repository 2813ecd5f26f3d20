using System;
using R.Library;
using zorva.common.cfg;
using zorva.vessa.ad;
using zorva.vessa.surface;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// The surfaces draw the screen; the one that has the game calls Draw for the forms. What is drawn registers what can be touched
// until the next paint.
public partial class FormManagerBase
{
	private readonly Font fontBuf_ = new();

	/// <summary>Shall forms be drawn even where others cover them? Only without the framework, which knows what is covered.</summary>
	private bool drawall_ = true;
	private bool drawskip_;

	/// <summary>Lies over everything and isn't on the stack.</summary>
	private FormBase printForm_;

	/// <summary>The last error while drawing, which is reported only once though it may come back with every frame.</summary>
	private string drawError_;

	/// <summary>Paints the whole screen.</summary>
	public virtual void OnDraw()
	{
		if (Count == 0)
			return;
		Canvas canvas = Canvas.GetInstance();
		if (asyncThread_ is not null)
			canvas.SetSoftLabel("", "", null, null);
		PreDraw();
		if (Config.COUNT_ENABLE)
			ResetCounters();
		Config.checkCount_ = (Config.checkCount_ + 1) % int.MaxValue;
		try
		{
			canvas.GetSurfaceManager()?.ClearTouchComponent();
			if (!drawskip_)
				Paint(canvas);
		}
		finally
		{
			// The next update begins a new frame.
			if (GetTopForm() is { } top && top.IsAlive())
				top.SetProcessMode(MODE_PREUPDATE);
			drawskip_ = false;
			Drawn();
			ContinueCapture();
			ResourceManager.CloseJarCache();
			LeaveIfTerminating();
		}
	}

	/// <summary>Comes before the screen is painted.</summary>
	public virtual void PreDraw()
	{
	}

	/// <summary>Comes after the screen was painted.</summary>
	public virtual void Drawn()
	{
	}

	/// <summary>Draws the forms that can be seen and what floats over them, or the loading screen.</summary>
	public void Draw(Graphics g)
	{
		try
		{
			if (asyncThread_ is not null)
				DrawLoading(g);
			else
				DrawForms(g);
		}
		catch (Exception e)
		{
			Report(e);
		}
		finally
		{
			drawall_ = false;
		}
	}

	public void DrawAllForms() => drawall_ = true;

	/// <inheritdoc cref="DrawAllForms()"/>
	/// <param name="flush">Makes no difference.</param>
	public void DrawAllForms(bool flush) => DrawAllForms();

	/// <summary>Leaves out the next paint.</summary>
	public void DrawSkip() => drawskip_ = true;

	public bool IsDrawSkip() => drawskip_;

	/// <summary>The screen has another size.</summary>
	public void SurfaceChanged() => DrawAllForms();

	/// <summary>Draws a form over everything, without putting it on the stack.</summary>
	/// <param name="form">Null for none.</param>
	public void SetPrintForm(FormBase form)
	{
		if (printForm_ != null)
			Call(printForm_, CallMethodType.Finish);
		printForm_ = form;
		if (form != null)
			Call(form, CallMethodType.Init);
	}

	public void DrawPrintForm(Graphics g)
	{
		g.SetOrigin(0, 0);
		g.ClearClip();
		try
		{
			Call(printForm_, CallMethodType.Draw, g);
		}
		catch (Exception e)
		{
			Report(e);
		}
	}

	private void Report(Exception e)
	{
		string error = $"{e.Source}:{e.Message}";
		if (error != drawError_)
			Log.Error(e.Source, e);
		drawError_ = error;
	}

	private static void ResetCounters() =>
		Config.drawImageCount_ = Config.drawStringCount_ = Config.drawShapeCount_
			= Config.drawImageArea_ = Config.drawSourceImageArea_ = 0;

	private void Paint(Canvas canvas)
	{
		SurfaceManagerBase surfaces = canvas.GetSurfaceManager();
		surfaces?.DoAdjustSurfaceLayout();
		if (canvas.BeginPaint() is not { } g)
			return;
		try
		{
			DrawBackground(g, canvas);
			DrawSurfaces(g, surfaces);
			InterstitialAd.DrawLoading(g);
			canvas.DrawTouchEffect(g);
			if (Profiler.Visible && surfaces?.GetSurfaceList() is [var first, ..])
				Profiler.Draw(g, first.GetX(), first.GetY(), first.GetWidth(), first.GetHeight());
		}
		finally
		{
			canvas.EndPaint();
			Image.UnuseExpirationImages();
		}
	}

	/// <summary>Fills what the surfaces leave free, on builds that centre them.</summary>
	private static void DrawBackground(Graphics g, Canvas canvas)
	{
		if (Config.APPLI_TYPE != Config.APPLITYPE_STEAM)
			return;
		Zorvalib.SteamBg.DrawRect(g, 0, 0, canvas.GetWidth(), canvas.GetHeight(), 0, Seb.WrapModes.Repeat, Seb.WrapModes.Repeat);
	}

	private void DrawSurfaces(Graphics g, SurfaceManagerBase surfaces)
	{
		surfaces?.BeginTouchRegist(g);
		try
		{
			surfaces?.Draw(g);
			if (printForm_ != null)
				DrawPrintForm(g);
		}
		finally
		{
			surfaces?.EndTouchRegist(g);
		}
		surfaces?.DrawComponents(g);
	}

	private void DrawForms(Graphics g)
	{
		drawall_ &= !Config.FRAMEWORK;
		FormBase[] forms = formStack_;
		(int start, int top) = Config.FRAMEWORK ? FindVisible(forms) : (0, forms.Length - 1);
		g.GetFont(fontBuf_);
		for (int i = start; i <= top; i++)
		{
			if (i == top || drawall_ || IsOpen(forms[i]) || ShowLower(forms.AsSpan(i + 1, top - i)))
				DrawForm(g, forms[i], i == top);
		}
		DrawFloating(g, forms);
	}

	/// <summary>The lowest and the highest form that can be seen.</summary>
	private (int Start, int Top) FindVisible(FormBase[] forms)
	{
		int start = forms.Length - 1;
		while (start > 0 && !(forms[start].IsFilledScreen && forms[start].IsAlive() && !forms[start].IsShowLowerForm))
			start--;
		int waiting = IsWait() ? Array.IndexOf(forms, waitForm_) : -1;
		return (start, waiting < start ? forms.Length - 1 : waiting);
	}

	/// <summary>Is the form drawn whatever lies over it?</summary>
	private static bool IsOpen(FormBase form) => Config.FRAMEWORK ? form.IsFilledScreen : form.CheckMainWindow();

	private static bool ShowLower(ReadOnlySpan<FormBase> forms)
	{
		foreach (FormBase form in forms)
		{
			if (!form.IsShowLowerForm)
				return false;
		}
		return true;
	}

	private void DrawForm(Graphics g, FormBase form, bool top)
	{
		if (!form.IsAlive())
			return;
		// Only the top form can be touched, unless the surface says otherwise. Nothing can during a wait.
		SurfaceBase surface = SurfaceManagerBase.CurrentSurface;
		bool closed = surface != null && (IsWait() || !top && !surface.CanForceRegistTouch(form));
		bool open = closed && surface.SuspendTouchRegist();
		bool pass = SurfaceManagerBase.IsAutoGLRender();
		if (pass)
			g.BeginGLRender(true);
		try
		{
			g.SetFont(fontBuf_);
			Call(form, CallMethodType.Draw, g);
		}
		finally
		{
			if (pass)
				g.EndGLRender(false);
			if (closed)
				surface.SetTouchRegistEnable(open);
		}
	}

	private void DrawFloating(Graphics g, FormBase[] forms)
	{
		SurfaceBase surface = IsWait() ? SurfaceManagerBase.CurrentSurface : null;
		bool open = surface?.SuspendTouchRegist() ?? false;
		try
		{
			foreach (FormBase form in forms)
			{
				for (int i = 0; i < form.Components.Count; i++)
				{
					if (form.Components[i].DisplayMode == UIComponent.DisplayModes.Float)
						form.Components[i].Draw(g);
				}
			}
		}
		finally
		{
			surface?.SetTouchRegistEnable(open);
		}
	}
}
