using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;
using Host;

namespace zorva.vessa.graphics;

// A machine may show several pictures for an update. The recordings are those of the first one, and what moves in them goes on.
public sealed partial class MeshManager
{
	private readonly List<Run> moves_ = [];
	private Vertex[] moved_ = [];

	/// <summary>Brings what moves to where the machine's present picture has it.</summary>
	public void GoOn()
	{
		if (moves_.Count > 0)
			mesh_.Set(GetMovedVerticies(), sorted_.AsSpan(0, builder_.IndexCount));
	}

	/// <summary>Vertices that were added move like this.</summary>
	private void AddMove(int first, int end, Motion motion, Way way)
	{
		if (moves_.Count > 0 && moves_[^1] is var last && (last.End, last.Motion, last.Way) == (first, motion, way))
			moves_[^1] = last with { End = end };
		else
			moves_.Add(new Run(first, end, motion, way));
	}

	private ReadOnlySpan<Vertex> GetMovedVerticies()
	{
		ReadOnlySpan<Vertex> verticies = builder_.Verticies;
		if (moves_.Count == 0 || !Machine.Current.Window.HasMorePictures)
			return verticies;
		if (moved_.Length < verticies.Length)
			moved_ = new Vertex[verticies.Length + verticies.Length / 2];
		verticies.CopyTo(moved_);
		foreach (ref readonly Run move in CollectionsMarshal.AsSpan(moves_))
		{
			Matrix3x2 transform = Matrix3x2.CreateTranslation(-move.Way.Rest) * (move.Motion?.Transform ?? Matrix3x2.Identity);
			for (int i = move.First; i < move.End; i++)
			{
				Vector3 place = verticies[i].Position;
				Vector2 moved = Vector2.Transform(new Vector2(place.X, place.Y), transform);
				moved_[i] = verticies[i] with { Position = new Vector3(moved, place.Z) };
			}
		}
		return moved_.AsSpan(0, verticies.Length);
	}

	/// <summary>A run of vertices that move together.</summary>
	private readonly record struct Run(int First, int End, Motion Motion, Way Way);
}
