using System;
using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>What forms and widgets have in common as holders of widgets.</summary>
public abstract class ComponentContainer : IComponentContainer
{
	public List<UIComponent> Components { get; set; } = [];

	public abstract T AddComponent<T>(T component, UIComponent.DisplayModes mode, int layer)
		where T : UIComponent;

	public T AddComponent<T>(T component)
		where T : UIComponent =>
		AddComponent(component, component.DefaultDisplayMode, component.DefaultLayer);

	public void RemoveComponent(UIComponent component) => component.InvokeRemoveComponent(this);

	public T GetComponent<T>()
		where T : UIComponent =>
		(T)Search(new Query(typeof(T), false, null, false), null);

	public T[] GetComponents<T>()
		where T : UIComponent
	{
		List<UIComponent> found = [];
		Search(new Query(typeof(T), false, null, false), found);
		return Array.ConvertAll(found.ToArray(), static component => (T)component);
	}

	public T GetComponent<T>(string name)
		where T : UIComponent =>
		(T)Search(new Query(typeof(T), false, name, true), null);

	public UIComponent GetComponent(Type type) => Search(new Query(type, true, null, false), null);

	public UIComponent[] GetComponents(Type type)
	{
		List<UIComponent> found = [];
		Search(new Query(type, true, null, false), found);
		return [.. found];
	}

	public UIComponent GetComponent(Type type, string name) => Search(new Query(type, true, name, true), null);

	public UIComponent GetComponent(string name) => Search(new Query(typeof(UIComponent), false, name, true), null);

	/// <param name="query">Which widgets are wanted.</param>
	/// <param name="found">Gets all of them; null when the first is enough.</param>
	/// <returns>The first, if that is enough and there is one.</returns>
	private protected virtual UIComponent Search(in Query query, List<UIComponent> found) => SearchOwn(query, found);

	/// <inheritdoc cref="Search"/>
	private protected UIComponent SearchOwn(in Query query, List<UIComponent> found)
	{
		foreach (UIComponent component in Components)
		{
			if (!query.Matches(component))
				continue;
			if (found == null)
				return component;
			found.Add(component);
		}
		return null;
	}

	/// <param name="Type">The wanted type.</param>
	/// <param name="Exact">Don't types derived from it count?</param>
	/// <param name="Name">The wanted name, which may be null.</param>
	/// <param name="Named">Does the name count?</param>
	/// <param name="Floating">Do only widgets that float count?</param>
	private protected readonly record struct Query(Type Type, bool Exact, string Name, bool Named, bool Floating = false)
	{
		public bool Matches(UIComponent component) =>
			(!Floating || component.DisplayMode == UIComponent.DisplayModes.Float)
			&& (Exact ? component.GetType() == Type : Type.IsInstanceOfType(component))
			&& (!Named || component.Name == Name);
	}
}
