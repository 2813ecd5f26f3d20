using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.surface;

namespace zorva.framework.view;

/// <summary>A surface that knows the kinds of things that can be touched on it. Each class of surfaces has its own.</summary>
/// <typeparam name="Surface">The class itself.</typeparam>
public abstract partial class ZvSurfaceBase<Surface> : SurfaceBase
	where Surface : ZvSurfaceBase<Surface>
{
	private static readonly Dictionary<int, TouchComponentData> touchComponentTable_ = [];

	/// <summary>The names of the kinds of touch values, in the order of their numbers.</summary>
	private static readonly List<string> touchValueNames_ = [];

	/// <param name="sender">The widget or form that registered what was touched.</param>
	/// <param name="type">One of <see cref="TouchEvent"/>'s <c>TYPE_*</c>.</param>
	/// <param name="v">The value of what was touched.</param>
	public new delegate void OnTouchEventDelegate(object sender, SurfaceBase surface, int id, int type, int v, TouchEvent e);

	/// <summary>Registers a kind of things that can be touched.</summary>
	/// <param name="id">Its number.</param>
	/// <param name="marginLeft">By how much its rectangles reach beyond what is drawn, as the other margins.</param>
	/// <param name="isCollision">Are rectangles that overlap cut?</param>
	/// <param name="IsLimitedView">Do they end at the surface's edge?</param>
	/// <param name="method">Hears of touches instead of the surface; null for none.</param>
	public static void RegistTouchComponent(
		int id, int marginLeft, int marginRight, int marginTop, int marginBottom, bool isCollision, bool IsLimitedView,
		OnTouchEventDelegate method)
	{
		TouchComponentData data = new(id, [marginLeft, marginRight, marginTop, marginBottom], isCollision, IsLimitedView) { Method = method };
		if (!touchComponentTable_.TryAdd(id, data))
			throw new ArgumentException($"タッチコンポーネントIDが重複しています:{id}");
	}

	/// <summary>Registers a kind under the lowest number that is free.</summary>
	/// <returns>The number.</returns>
	/// <inheritdoc cref="RegistTouchComponent"/>
	public static int CreateTouchComponent(
		int marginLeft, int marginRight, int marginTop, int marginBottom, bool isCollision, bool IsLimitedView,
		OnTouchEventDelegate method)
	{
		int id = Enumerable.Range(0, int.MaxValue).First(static id => !touchComponentTable_.ContainsKey(id));
		RegistTouchComponent(id, marginLeft, marginRight, marginTop, marginBottom, isCollision, IsLimitedView, method);
		return id;
	}

	/// <summary>Changes who hears of touches. A kind that isn't registered stays so.</summary>
	/// <param name="method">Null for the surface itself.</param>
	public static void RegistTouchMethod(int id, OnTouchEventDelegate method)
	{
		if (touchComponentTable_.TryGetValue(id, out TouchComponentData data))
			data.Method = method;
	}

	/// <summary>A new kind of touch values, in the upper half. The lower half is for the value itself.</summary>
	/// <param name="name">For developers; may be null.</param>
	public static int CreateTouchValue(string name)
	{
		touchValueNames_.Add(name);
		return touchValueNames_.Count - 1 << 16;
	}

	/// <summary>The name of a kind of touch values, for developers.</summary>
	public static string GetValueName(int type) => touchValueNames_.ElementAtOrDefault(type >> 16) ?? $"{type >> 16}";

	/// <summary>The part of the surface's bottom edge that lies between the soft keys.</summary>
	public void GetBottomSize(out int x, out int width)
	{
		x = ZvGamePad.GetInstance().SideWidth;
		if (IsWindowMode())
			x = GetGameSize((int)(x * GetScaleRatio() / 100));
		width = GetGameWidth() - 2 * x;
	}

	/// <summary>Cuts off what lies beside <see cref="GetBottomSize"/>. Nothing may remain: then the width isn't positive.</summary>
	public void AdjustBottomSize(ref int x, ref int width)
	{
		GetBottomSize(out int left, out int size);
		int right = Math.Min(left + size, x + width);
		x = Math.Max(x, left);
		width = right - x;
	}

	/// <inheritdoc cref="AdjustBottomSize(ref int, ref int)"/>
	public void AdjustBottomSize(ref float x, ref float width)
	{
		GetBottomSize(out int left, out int size);
		float right = Math.Min(left + size, x + width);
		x = Math.Max(x, left);
		width = right - x;
	}

	/// <summary>Null for a kind that isn't registered.</summary>
	protected static TouchComponentData FindTouchComponent(int id) => touchComponentTable_.GetValueOrDefault(id);

	/// <summary>A kind of things that can be touched.</summary>
	/// <param name="Margin">Left, right, top and bottom.</param>
	protected sealed record TouchComponentData(int Id, int[] Margin, bool IsCollision, bool IsLimitedView)
	{
		public OnTouchEventDelegate Method { get; set; }
	}
}
