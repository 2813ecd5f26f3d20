using System;
using zorva.common.cfg;
using zorva.framework.component;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.world.objects;

// What it says. Words give way only to those of the same or a higher priority.
public abstract partial class WorldObject
{
	private readonly BalloonPlace balloon_ = new();

	/// <summary>Null when it says nothing. Setting null takes the present balloon away.</summary>
	public BalloonObject FukidashiObject
	{
		get => balloon_.Balloon;
		set => balloon_.Balloon = value;
	}

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(
		string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style, object arg) =>
		SetFukidashi(default, text, length, delay, color, style, arg);

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(
		Point offset, string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style, object arg) =>
		Say(offset, NONE, () => ZvFukidashi.Add(World, text, length, delay, color, style, arg));

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(Seb seb, int sebFrame, int length, int delay, BalloonObject.Styles style, object arg) =>
		SetFukidashi(default, seb, sebFrame, length, delay, style, arg);

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(
		Point offset, Seb seb, int sebFrame, int length, int delay, BalloonObject.Styles style, object arg) =>
		Say(offset, NONE, () => ZvFukidashi.Add(World, seb, sebFrame, length, delay, style, arg));

	/// <inheritdoc cref="SetFukidashi(Point, int, int, int, object)"/>
	public bool SetFukidashi(int id, int length, int delay, object arg) => SetFukidashi(default, id, length, delay, arg);

	/// <summary>Lets it say something.</summary>
	/// <param name="offset">From <see cref="GetFukidashiPosition"/>.</param>
	/// <param name="id">Registered words; -1 to say nothing more.</param>
	/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
	/// <param name="delay">Frames before that.</param>
	/// <param name="arg">For the game.</param>
	/// <returns>False when what it says now is more important, or when the balloon can't be made.</returns>
	public bool SetFukidashi(Point offset, int id, int length, int delay, object arg)
	{
		if (id != NONE)
			return Say(offset, id, () => ZvFukidashi.Add(World, id, length, delay, arg));
		FukidashiObject = null;
		return true;
	}

	/// <summary>May words of a priority take the place of the present ones?</summary>
	public bool CheckFukidashiPriority(int priority) => balloon_.CheckPriority(priority);

	/// <summary>Fails before it is in a world.</summary>
	public void CheckFukidashiError() => BalloonPlace.CheckWorld(World);

	private bool Say(Point offset, int id, Func<BalloonObject> make)
	{
		try
		{
			if (!CheckFukidashiPriority(ZvFukidashi.GetPriority(id)))
				return false;
			balloon_.Show(World, make, offset, GetFukidashiPosition());
			return true;
		}
		catch (Exception e) when (!Config.DEBUG)
		{
			// Nobody's day shall end because of what he would have said.
			Log.Info(nameof(SetFukidashi), e);
			FukidashiObject = null;
			return false;
		}
	}
}
