using System;
using data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

// What both screens draw alike.
public partial class MapFormBase
{
	/// <summary>Marks the border of some cells on bought land.</summary>
	/// <param name="loc">The first column and row.</param>
	/// <param name="height">How high they all are.</param>
	/// <param name="blue">Allowed? Else red.</param>
	public void DrawMapChipRange(Graphics g, Location loc, int height, Size size, bool blue) => throw new NotImplementedException();

	/// <summary>Marks the cells of a model with its anchor on a cell.</summary>
	/// <inheritdoc cref="DrawMapChipRange(Graphics, Location, int, Size, bool)"/>
	public virtual void DrawMapChipRange(Graphics g, int xi, int yi, ChipModel model, int frame, bool blue) => throw new NotImplementedException();

	/// <summary>Marks the cells of what is being placed.</summary>
	public virtual void DrawMapChipRange(Graphics g) => throw new NotImplementedException();

	/// <summary>Draws into the world, after all that is in it.</summary>
	protected abstract void OnDynamicRender(Graphics g);
}
