using System;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace game;

// A vehicle is longer than a cell, so it is drawn in strips with depths of their own.
public partial class Human
{
	public void RenderVehicle(Graphics g, Seb seb, int frame, PointF pos, int floorHeight) => throw new NotImplementedException();
}
