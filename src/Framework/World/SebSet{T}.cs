using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.data;

/// <typeparam name="T">The kind. Its constructor adds the animations.</typeparam>
/// <inheritdoc/>
public abstract class SebSet<T> : SebSet
	where T : SebSet<T>, new()
{
	/// <summary>By the numbers of the sprites; null for a sprite that isn't described.</summary>
	private static readonly List<Record> records_ = [];

	/// <summary>The animation for each direction of an action. One that was added for several looks in the last of them.</summary>
	private static readonly Dictionary<(int Group, int Dir), int> variants_ = [];

	private static SebSet instance_;
	private static int groupCount_;
	private static int group_ = NONE;

	public static SebSet GetInstance() => instance_ ??= new T();

	/// <summary>The variant of an animation for a direction, or the animation itself if there is none.</summary>
	public static int GetSeb(int seb, int dir) =>
		Find(seb) is { Group: not NONE } record && record.Dir != dir ? variants_.GetValueOrDefault((record.Group, dir), seb) : seb;

	/// <summary>What to draw of an animation that looks in a direction.</summary>
	/// <param name="frame">Frames of the game since it began.</param>
	/// <param name="loop">Does it begin anew, or stay at its last frame?</param>
	public static void GetSeb(int seb, int frame, out int dstSeb, out int dstFrame, int dir, bool loop) =>
		(dstSeb, dstFrame) = (GetSeb(seb, dir), GetFrame(seb, frame, loop));

	/// <summary>The frame of an animation.</summary>
	/// <param name="frame">Frames of the game since it began.</param>
	/// <param name="loop">Does it begin anew, or stay at its last frame?</param>
	public static int GetFrame(int seb, int frame, bool loop)
	{
		if (Find(seb) is not { } record)
			return frame;
		frame /= record.Speed;
		if (GetInstance().GetResource() is not { } resource)
			return frame;
		int count = resource.seb[seb].GetMaxFrame();
		return loop ? frame % count : int.Min(frame, count - 1);
	}

	public static int GetSpeed(int seb) => Find(seb)?.Speed ?? 1;

	/// <summary>Frames of the game that an animation takes.</summary>
	public static int GetLength(int seb) => GetInstance().GetResource().seb[seb].GetMaxFrame() * GetSpeed(seb);

	public static int GetOption(int seb, int index) => Find(seb)?.Option[index] ?? NONE;

	/// <summary>Do two animations show the same action?</summary>
	public static bool CheckGroup(int seb1, int seb2) =>
		seb1 == seb2 || Find(seb1) is { Group: not NONE } record && record.Group == Find(seb2)?.Group;

	/// <summary>Where an animation looks; -1 for nowhere.</summary>
	public static int GetDir(int seb) => Find(seb)?.Dir ?? NONE;

	/// <summary>Where an animation looks in a frame, which may be mirrored.</summary>
	public static int GetDir(int seb, int frame)
	{
		int dir = GetDir(seb);
		return dir == NONE || !Seb.IsFlipFrame(frame) ? dir : Dir.LEFT - dir;
	}

	/// <summary>The animations that are added from now on show one action.</summary>
	protected static void BeginGroup() => group_ = groupCount_++;

	protected static void EndGroup() => group_ = NONE;

	/// <param name="seb">The number of its sprite.</param>
	/// <param name="speed">Frames of the game for each of its own.</param>
	/// <param name="dir">Where it looks; -1 for nowhere.</param>
	/// <param name="option">Whatever the game needs to know of it.</param>
	protected static void Add(int seb, int speed, int dir, params int[] option)
	{
		while (records_.Count <= seb)
			records_.Add(null);
		records_[seb] = new Record(speed, dir, group_, option);
		variants_.TryAdd((group_, dir), seb);
	}

	private static Record Find(int seb)
	{
		GetInstance();
		return seb < records_.Count ? records_[seb] : null;
	}
}
