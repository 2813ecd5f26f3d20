/*
 * Looks up the owners through the two shapes at each call, so a changed Object shows here too.
 */
using zorva.framework.world.objects;
using zorva.vessa.math;

namespace zorva.framework.world.collision;

/// <summary>A hit of two shapes.</summary>
public class Collision(Hit hit, BoundingBase from, BoundingBase to)
{
	public Hit Hit => hit;
	public BoundingBase From => from;
	public BoundingBase To => to;
	public WorldObject FromObject => from.Object;
	public WorldObject ToObject => to.Object;
}
