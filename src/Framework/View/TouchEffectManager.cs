using System;
using System.Collections.Generic;
using zorva.vessa.surface;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.view;

/// <summary>The animations that answer touches, of all surfaces.</summary>
public class TouchEffectManager
{
	private static readonly TouchEffectManager instance_ = new();

	/// <summary>Those that go on, in the order in which they began.</summary>
	private readonly List<ZvTouchEffect> effects = [];

	/// <summary>All that were ever made, to be used again.</summary>
	private readonly List<ZvTouchEffect> effectsBuffer_ = [];

	public static TouchEffectManager GetInstance() => instance_;

	/// <summary>Begins one.</summary>
	/// <param name="surface">Where it is shown.</param>
	/// <param name="id">Its kind.</param>
	/// <param name="x">In the surface's own pixels, as <paramref name="y"/>.</param>
	/// <param name="component">What was touched, or null.</param>
	/// <param name="arg">What the kind needs.</param>
	public ZvTouchEffect AddEffect(SurfaceBase surface, int id, float x, float y, TouchComponent component, object arg = null)
	{
		ZvTouchEffect effect = effectsBuffer_.Find(effect => !effects.Contains(effect));
		if (effect == null)
		{
			effect = (ZvTouchEffect)ZorvaEngine.Types.TouchEffect.Create();
			effectsBuffer_.Add(effect);
		}
		effect.Init(surface, id, x, y, component, arg);
		Add(effect);
		return effect;
	}

	public void Add(ZvTouchEffect effect) => effects.Add(effect);

	public void RemoveEffect(int index) => effects.RemoveAt(index);

	public void RemoveEffect(ZvTouchEffect effect) => effects.Remove(effect);

	/// <summary>Ends all of a kind.</summary>
	public void RemoveId(int id) => effects.RemoveAll(effect => effect.id_ == id);

	public void RemoveSurface(SurfaceBase surface) => effects.RemoveAll(effect => effect.surface_ == surface);

	/// <summary>Ends those of all touched things with an id.</summary>
	public void RemoveComponentId(SurfaceBase surface, int componentId) =>
		effects.RemoveAll(effect => effect.surface_ == surface && TouchComponent.GetId(effect.key_) == componentId);

	/// <summary>Ends those of one touched thing.</summary>
	/// <param name="key">Its id and value in one number.</param>
	public void RemoveComponentKey(SurfaceBase surface, long key) =>
		effects.RemoveAll(effect => effect.surface_ == surface && effect.key_ == key);

	public void Clear() => effects.Clear();

	/// <summary>Draws them. One that fails doesn't keep the others from it.</summary>
	public void Draw(Graphics g)
	{
		foreach (ZvTouchEffect effect in effects)
		{
			try
			{
				effect.Draw(g);
			}
			catch (Exception e)
			{
				Log.Info(effect.GetType().Name, e);
			}
		}
	}

	/// <summary>Moves them on, and ends those that are over.</summary>
	public void Frame() => effects.RemoveAll(static effect => effect.Frame());
}
