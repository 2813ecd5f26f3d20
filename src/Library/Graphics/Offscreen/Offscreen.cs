using System;
using System.Collections.Generic;
using Host;
using zorva.common.cfg;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.graphics;

/// <summary>
/// A picture that its owner paints, and that is then drawn like any other. It has a dynamic layer, which may be painted anew in
/// every frame, and static ones, which are recorded when the owner asks for it and only moved from then on.
/// </summary>
public partial class Offscreen : IDisposable
{
	private const int LEAST_SIDE = 32;

	/// <summary>Those that are painted in every frame, in this order.</summary>
	internal static readonly List<Offscreen> offscreenList_ = [];

	private static bool warned_;

	private readonly int order_;
	private readonly int density_;
	private Image image_;
	private Image.Filter filter_;

	/// <summary>The part of the picture that the owner asked for, and what lies beside it, which smooth drawing mixes in.</summary>
	private PixelRect used_;
	private bool opaque_;
	private bool dispose_;

	/// <summary>Pixels for each unit of the layout. Fewer than the owner asked for when the machine can't make so large a picture.</summary>
	internal int useDensity_;

	private Offscreen(RenderMethod dynamicRender, RenderMethod staticRender, GetLayoutMethod layout, int order, int density)
	{
		(DynamicRender, StaticRedner, GetLayout) = (dynamicRender, staticRender, layout);
		(order_, density_) = (order, Math.Max(1, density));
		graDynamics_.offscreen_ = this;
		UpdateLayout();
	}

	/// <summary>Paints a layer in units of the layout.</summary>
	/// <returns>For the dynamic layer: has anything changed? Else the last picture stays.</returns>
	public delegate bool RenderMethod(Graphics g, Offscreen offscreen);

	/// <summary>Paints one of several static layers. The result doesn't count.</summary>
	public delegate bool MultiRenderMethod(Graphics g, Offscreen offscreen, int id);

	public delegate void GetLayoutMethod(
		out int width, out int height, out Image.Format format, out Image.Filter filterMode);

	public RenderMethod DynamicRender { get; set; }

	/// <summary>Null when there is nothing static.</summary>
	public RenderMethod StaticRedner { get; set; }

	/// <summary>Asked for the size before every frame.</summary>
	public GetLayoutMethod GetLayout { get; set; }

	/// <summary>What to draw. It may be another after each frame; null when it is disposed.</summary>
	public Image Image => image_;

	/// <summary>Must everything be painted anew?</summary>
	public bool IsEmpty { get; private set; } = true;

	/// <summary>Pixels for each unit of the layout, as the owner asked.</summary>
	public int Density => density_;

	/// <summary>In pixels.</summary>
	public int Width => image_?.Width ?? 0;
	public int Height => image_?.Height ?? 0;

	/// <summary>Makes a picture that is painted in every frame until it is disposed.</summary>
	/// <param name="dynamicRender">Null paints nothing.</param>
	/// <param name="staticRender">Null paints nothing.</param>
	/// <param name="layout">Tells the size.</param>
	/// <param name="order">A higher one is painted later.</param>
	/// <param name="density">Pixels for each unit of the layout.</param>
	public static Offscreen CreateOffscreen(
		RenderMethod dynamicRender, RenderMethod staticRender, GetLayoutMethod layout, int order, int density)
	{
		Offscreen offscreen = null;
		IApplication.OnUiThread(() =>
		{
			offscreen = new Offscreen(dynamicRender, staticRender, layout, order, density);
			int place = offscreenList_.FindIndex(other => other.order_ > order);
			offscreenList_.Insert(place < 0 ? offscreenList_.Count : place, offscreen);
		});
		return offscreen;
	}

	/// <summary>Paints into an image, once.</summary>
	public static void Render(Image image, RenderMethod render) =>
		IApplication.OnUiThread(() =>
		{
			if (IApplication.GetCurrentApp()?.IsRendering() == true)
			{
				Log.Info("Offscreen#Render:アプリケーションがレンダリング中の為、この関数は実行出来ません。");
				return;
			}
			using Offscreen offscreen = new(render, null, GetLayout, 0, 1);
			offscreen.Paint();
			ITarget before = offscreen.BeginTarget();
			Picture picture = Machine.Current.Drawing.Read(new PixelRect(0, 0, image.Width, image.Height));
			Machine.Current.Drawing.Target = before;
			image.SetARGBPixels(0, 0, image.Width, image.Height, picture.Pixels, 0);

			void GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode) =>
				(width, height, format, filterMode) = (image.Width, image.Height, Image.Format.Default, Image.Filter.Default);
		});

	public static void DisposeAll()
	{
		while (offscreenList_.Count > 0)
			offscreenList_[^1].Dispose();
	}

	/// <summary>Is one of them being painted?</summary>
	public static bool IsRendering() => rendering_;

	/// <summary>Precision of the depth buffer.</summary>
	public static int GetDepthBits() => 24;

	/// <summary>Paints all of them. Comes between the updates of a frame and its repaint.</summary>
	internal static void RenderAll()
	{
		for (int i = 0; i < offscreenList_.Count; i++)
		{
			Offscreen offscreen = offscreenList_[i];
			offscreen.UpdateLayout();
			offscreen.Paint();
		}
	}

	public int GetWidth() => Width;

	public int GetHeight() => Height;

	/// <summary>Paints it at once instead of in the next frame.</summary>
	public void Render() => IApplication.OnUiThread(Paint);

	/// <summary>Gives it sides of at least so many pixels.</summary>
	/// <param name="force">Make a new picture even if the present one serves.</param>
	/// <returns>Is it a new picture, that must be painted?</returns>
	public bool Resize(int width, int height, Image.Format format, Image.Filter filterMode, bool force)
	{
		bool changed = false;
		IApplication.OnUiThread(() => changed = ResizeNow(width, height, format, filterMode, force));
		return changed;
	}

	/// <summary>Fills it with a colour.</summary>
	public void Clear(int color)
	{
		if (dispose_)
			return;
		IsEmpty = true;
		IApplication.OnUiThread(() => ClearTarget(opaque_ ? color | Graphics.BLACK : color));
	}

	public void Clear(int r, int g, int b, int a) => Clear(Graphics.GetColorOfRGB(r, g, b, a));

	/// <summary>Frees it with its picture. Nothing paints it any more.</summary>
	public virtual void Dispose()
	{
		if (dispose_)
			return;
		IApplication.OnUiThread(() =>
		{
			dispose_ = true;
			IsEmpty = true;
			offscreenList_.Remove(this);
			image_.Dispose();
			image_ = null;
			graDynamics_.Dispose(false);
			graStatics_.Dispose(false);
			lastDynamics_.Clear();
			blurEffect_?.Dispose();
			(DynamicRender, StaticRedner) = (null, null);
		});
		GC.SuppressFinalize(this);
	}

	/// <summary>The density that the machine can make a picture of that size in.</summary>
	private static int AdjustDensity(int width, int height, int density)
	{
		int adjusted = Math.Clamp(Machine.Current.Drawing.LargestTexture / Math.Max(1, Math.Max(width, height)), 1, density);
		if (adjusted < density && Config.DEBUG && !warned_)
		{
			warned_ = true;
			Log.Info($"オフスクリーンの解像度が最大サイズを超えたため、density が {density} から {adjusted} へ低下しました。");
		}
		return adjusted;
	}

	/// <summary>A window that is very wide or high may ask for more than the machine can do. It gets as much as there is.</summary>
	private static int GetSide(int length) =>
		Math.Clamp(Image.GetPowerOf2Value(length), LEAST_SIDE, Machine.Current.Drawing.LargestTexture);

	private void UpdateLayout()
	{
		GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode);
		useDensity_ = AdjustDensity(width, height, density_);
		ResizeNow(width * useDensity_, height * useDensity_, format, filterMode, image_ == null);
		image_.SetStandardResolution(Width / useDensity_, Height / useDensity_);
	}

	private bool ResizeNow(int width, int height, Image.Format format, Image.Filter filterMode, bool force)
	{
		if (dispose_)
			return false;
		(int w, int h) = (GetSide(width), GetSide(height));
		used_ = new PixelRect(0, 0, Math.Min(width + 1, w), Math.Min(height + 1, h));
		bool changed = force || (w, h) != (Width, Height);
		if (changed)
		{
			image_?.Dispose();
			image_ = new Image(Machine.Current.Drawing.CreateTarget(w, h));
			image_.SetName(nameof(Offscreen));
			filter_ = Image.Filter.Default;
			graDynamics_.render_ = graStatics_.render_ = image_;
			IsEmpty = true;
			ClearTarget(0);
		}
		if (filter_ != filterMode)
			image_.SetFilterMode(filter_ = filterMode);
		opaque_ = format != Image.Format.Default && !Image.IsAlphaFormat(format);
		image_.SetAlphaType(opaque_ ? Image.ALPHATYPE_OPAQUE : Image.ALPHATYPE_ALPHATEST);
		return changed;
	}

	private void ClearTarget(int color)
	{
		ITarget before = BeginTarget();
		Machine.Current.Drawing.Clear(Buffers.Colour, color);
		Machine.Current.Drawing.Target = before;
	}

	/// <summary>Draws into the picture from here on.</summary>
	/// <returns>What was drawn into before.</returns>
	private ITarget BeginTarget()
	{
		// What the screen shows so far may have the present picture in it.
		Graphics.FlushCurrent();
		IDrawing drawing = Machine.Current.Drawing;
		ITarget before = drawing.Target;
		drawing.Target = image_.Target;
		return before;
	}
}
