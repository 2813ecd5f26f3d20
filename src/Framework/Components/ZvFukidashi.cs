using System.Collections.Generic;
using zorva.framework.world.objects;
using zorva.vessa.ui;

namespace zorva.framework.component;

/// <summary>The speech balloons that the game has words for.</summary>
public class ZvFukidashi
{
	private static readonly List<FukidashiData> data_ = [];
	private static ZvFukidashi instance_;

	public static ZvFukidashi GetInstance() => instance_ ??= (ZvFukidashi)ZorvaEngine.Types.Fukidashi.Create();

	/// <summary>Registers words, and returns the number by which they are shown.</summary>
	/// <param name="priority">They give way to those of the same or a higher one.</param>
	public static int Regist(string text, Balloon.Colors color, BalloonObject.Styles style, int priority)
	{
		data_.Add(new FukidashiData(text, color, style, priority));
		return data_.Count - 1;
	}

	/// <param name="id">-1 for words that aren't registered.</param>
	public static int GetPriority(int id) => id == -1 ? 0 : data_[id].Priority;

	/// <inheritdoc cref="Add(WorldComponent, int, int, int, object)"/>
	public static BalloonObject Add(
		WorldComponent world, string text, int length, int delay, Balloon.Colors color, BalloonObject.Styles style, object arg) =>
		Add(world, new Balloon(text, color), -1, length, delay, style, arg);

	/// <inheritdoc cref="Add(WorldComponent, int, int, int, object)"/>
	public static BalloonObject Add(
		WorldComponent world, Seb seb, int sebFrame, int length, int delay, BalloonObject.Styles style, object arg)
	{
		Balloon balloon = new("", Balloon.Colors.Blue);
		balloon.SetSpace(seb, sebFrame, null, 0, 0, 0, (Balloon.BalloonRender)null);
		return Add(world, balloon, -1, length, delay, style, arg);
	}

	/// <summary>Shows a balloon in a world.</summary>
	/// <param name="length">Frames that it shows; -1 until it is taken away.</param>
	/// <param name="delay">Frames before that.</param>
	/// <param name="arg">For the game.</param>
	public static BalloonObject Add(WorldComponent world, int id, int length, int delay, object arg)
	{
		FukidashiData data = data_[id];
		return Add(world, new Balloon(data.Text, data.Color), id, length, delay, data.Style, arg);
	}

	/// <summary>The game may change a balloon before it shows.</summary>
	/// <param name="id">-1 for words that aren't registered.</param>
	public virtual void OnMakeBalloon(Balloon balloon, int id, object arg)
	{
	}

	private static BalloonObject Add(
		WorldComponent world, Balloon balloon, int id, int length, int delay, BalloonObject.Styles style, object arg)
	{
		GetInstance().OnMakeBalloon(balloon, id, arg);
		return world.Add(new BalloonObject(balloon, length, delay, style) { balloonId = id });
	}

	private sealed record FukidashiData(string Text, Balloon.Colors Color, BalloonObject.Styles Style, int Priority);
}
