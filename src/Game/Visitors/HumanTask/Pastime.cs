using System;
using data;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

/// <summary>Something that visitors do for a while at one place.</summary>
/// <param name="Id">The kind of its tasks.</param>
/// <param name="Queue">Queues it, with a row of the table of what visitors do and an animation; null if that is never done.</param>
/// <param name="Stance">How one of a group stands.</param>
/// <param name="Step">Does one frame of it, and tells whether it is over.</param>
/// <param name="Room">The directions in which the next cell has to be open, too.</param>
internal sealed record Pastime(
	Id Id, Action<HumanTask, VisitAnimeData, int> Queue, Func<Formation, Stance> Stance, Func<Visitor, Task, bool> Step, int[] Room);
