using System;
using zorva.vessa.math;

namespace zorva.framework.world.collision;

/// <summary>Finds out whether shapes hit one another.</summary>
public static class BoundingMath
{
	public static Hit IsHit(BoundingCylinder from, BoundingCylinder to, float deltaTime) => throw new NotImplementedException();

	public static Hit IsHit(BoundingCylinder from, BoundingLine to, float deltaTime) => throw new NotImplementedException();

	public static Hit IsHit(BoundingLine from, BoundingLine to, float deltaTime) => throw new NotImplementedException();
}
