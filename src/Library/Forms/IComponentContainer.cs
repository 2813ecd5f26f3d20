using System;
using System.Collections.Generic;

namespace zorva.vessa.ui;

/// <summary>Holds widgets: a form or another widget.</summary>
public interface IComponentContainer
{
	/// <summary>In the order in which they were added, which is the order of drawing.</summary>
	List<UIComponent> Components { get; }

	/// <param name="component">The new widget.</param>
	/// <param name="mode">Who updates and draws it.</param>
	/// <param name="layer">Forms can draw single layers of their widgets. Among widgets that want the keys, the highest gets them.</param>
	/// <returns>The widget.</returns>
	T AddComponent<T>(T component, UIComponent.DisplayModes mode, int layer)
		where T : UIComponent;

	/// <summary>Adds a widget in the mode and layer that it has by default.</summary>
	T AddComponent<T>(T component)
		where T : UIComponent;

	/// <summary>Takes a widget out. One that no container has any more is disposed.</summary>
	void RemoveComponent(UIComponent component);

	/// <summary>The first widget of a type or one derived from it; null if there is none.</summary>
	T GetComponent<T>()
		where T : UIComponent;

	/// <summary>All widgets of a type or one derived from it.</summary>
	T[] GetComponents<T>()
		where T : UIComponent;

	/// <inheritdoc cref="GetComponent{T}()"/>
	T GetComponent<T>(string name)
		where T : UIComponent;

	/// <summary>The first widget of exactly this type, or null.</summary>
	UIComponent GetComponent(Type type);

	/// <summary>All widgets of exactly this type.</summary>
	UIComponent[] GetComponents(Type type);

	/// <inheritdoc cref="GetComponent(Type)"/>
	UIComponent GetComponent(Type type, string name);

	/// <summary>The first widget with this name, or null.</summary>
	UIComponent GetComponent(string name);
}
