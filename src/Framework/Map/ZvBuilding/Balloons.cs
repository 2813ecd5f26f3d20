using System;
using zorva.framework.component;
using zorva.framework.world.objects;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map;

/// <summary>What a building says. Words give way only to those of the same or a higher priority.</summary>
public partial class ZvBuilding
{
	private readonly BalloonPlace balloon_ = new();

	/// <summary>Null when it says nothing.</summary>
	public BalloonObject FukidashiObject
	{
		get => balloon_.Balloon;
		set => balloon_.Balloon = value;
	}

	/// <summary>Where its balloons point at.</summary>
	public virtual PointF GetFukidashiPosition()
	{
		Point center = GetCenter();
		return new PointF(center.X, center.Y, Map.GetFloorHeight(center.X, center.Y));
	}

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(
		string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style, object arg) =>
		SetFukidashi(default, text, length, delay, color, style, arg);

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(
		Point offset, string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style, object arg) =>
		Say(offset, -1, () => ZvFukidashi.Add(Map.World, text, length, delay, color, style, arg));

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(Seb seb, int sebFrame, int length, int delay, BalloonObject.Styles style, object arg) =>
		SetFukidashi(default, seb, sebFrame, length, delay, style, arg);

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(
		Point offset, Seb seb, int sebFrame, int length, int delay, BalloonObject.Styles style, object arg) =>
		Say(offset, -1, () => ZvFukidashi.Add(Map.World, seb, sebFrame, length, delay, style, arg));

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(int id, int length, int delay, object arg) => SetFukidashi(default, id, length, delay, arg);

	/// <summary>Lets it say something.</summary>
	/// <param name="id">Registered words; -1 to say nothing more.</param>
	/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
	/// <param name="delay">Frames before that.</param>
	/// <param name="arg">For the game.</param>
	/// <returns>False when what it says now is more important.</returns>
	public bool SetFukidashi(Point offset, int id, int length, int delay, object arg)
	{
		if (id != -1)
			return Say(offset, id, () => ZvFukidashi.Add(Map.World, id, length, delay, arg));
		FukidashiObject = null;
		return true;
	}

	/// <summary>May words of a priority take the place of the present ones?</summary>
	public bool CheckFukidashiPriority(int priority) => balloon_.CheckPriority(priority);

	/// <summary>Fails while its map isn't in a world.</summary>
	public void CheckFukidashiError() => BalloonPlace.CheckWorld(Map.World);

	private bool Say(Point offset, int id, Func<BalloonObject> make)
	{
		if (Map.IgnoreFukidashi || !CheckFukidashiPriority(ZvFukidashi.GetPriority(id)))
			return false;
		balloon_.Show(Map.World, make, offset, GetFukidashiPosition());
		return true;
	}
}
