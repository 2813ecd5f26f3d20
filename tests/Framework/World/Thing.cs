/*
 * Writes down each call that a world makes to it, as a word and its name, so that tests can
 * compare the order of calls with a list.
 */
using System;
using System.Collections.Generic;
using zorva.framework.map;
using zorva.framework.world.objects;
using zorva.vessa.ui;

namespace Framework.Tests.World;

/// <summary>An object that notes what its world does with it.</summary>
internal sealed class Thing(ZvMap? map = null, string name = "", WorldObject.Flags flags = WorldObject.Flags.All) : WorldObject(flags)
{
	/// <summary>The map that it was made for.</summary>
	public ZvMap? Map => map;

	/// <summary>
	/// Several things may be given the same list, which then shows the order of calls among them.
	/// </summary>
	public List<string> Calls { get; init; } = [];
	public Action? Updating { get; set; }
	/// <summary>
	/// The share of its speed that a thing loses when it is controlled; 1 stops it.
	/// </summary>
	public float Friction { get; set; } = 1;

	public override float GetFriction() => Friction;

	public override string? GetName() => name == "" ? null : name;

	public override void OnControl() => Calls.Add($"control {name}");

	public override void OnUpdate()
	{
		Calls.Add($"update {name}");
		// Comes after the note, so whatever this sets off is listed behind the update itself.
		Updating?.Invoke();
	}

	public override void OnDispose() => Calls.Add($"end {name}");

	public override void OnWorldAdded() => Calls.Add($"come {name}");

	public override void OnWorldRemoved() => Calls.Add($"go {name}");

	public override void OnDraw(Graphics g) => Calls.Add($"draw {name}");

	public override void OnStaticRender(Graphics g) => Calls.Add($"still {name}");

	public override void OnDynamicRender(Graphics g) => Calls.Add($"moving {name}");
}
