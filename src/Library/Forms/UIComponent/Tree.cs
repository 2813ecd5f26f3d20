using System;

namespace zorva.vessa.ui;

public abstract partial class UIComponent
{
	/// <summary>Adds a widget to this one. One that floats goes to the form instead, if there is any.</summary>
	public override T AddComponent<T>(T component, DisplayModes mode, int layer)
	{
		FormBase form = FindForm();
		if (mode == DisplayModes.Float && form != null)
			return form.AddComponent(component, mode, layer);
		component.DisplayMode = mode;
		component.Layer = layer;
		component.Parent = this;
		component.Form = form ?? component.Form;
		Components.Add(component);
		component.InvokeAddComponent(this);
		return component;
	}

	/// <summary>Leaves all that hold it, and takes its own widgets along.</summary>
	public void Dispose()
	{
		if (IsDispose)
			return;
		foreach (IComponentContainer container in ParentContainers)
			container.Components.Remove(this);
		ParentContainers.Clear();
		Form = null;
		Parent = null;
		for (int i = Components.Count - 1; i >= 0; i = Math.Min(i, Components.Count) - 1)
			Components[i].Dispose();
		OnDispose();
		IsDispose = true;
		Offscreen.ResetOffscreen();
	}

	/// <summary>What it was added to calls this.</summary>
	internal void InvokeAddComponent(IComponentContainer parent)
	{
		IsDispose = false;
		ParentContainers.Add(parent);
		OnAddComponent(parent);
		Offscreen.ResetOffscreen();
	}

	/// <summary>What it is taken out of calls this.</summary>
	internal void InvokeRemoveComponent(IComponentContainer parent)
	{
		if (ParentContainers.Remove(parent))
			parent.Components.Remove(this);
		OnRemoveComponent(parent);
		if (ParentContainers.Count == 0)
			Dispose();
		else
			Offscreen.ResetOffscreen();
	}

	private FormBase FindForm()
	{
		UIComponent component = this;
		while (component.Form == null && component.Parent != null)
			component = component.Parent;
		return component.Form;
	}
}
