using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.map.data;

/// <summary>The directions that a model's frames face.</summary>
public partial class ModelCore
{
	/// <summary>Frames from here on are shown turned round.</summary>
	private const int LAST_PLAIN_FRAME = 999;

	/// <summary>The direction whose frames begin last before a frame, or with it; -1 when there is none.</summary>
	public int GetRotation(int frame)
	{
		int rotation = -1;
		int nearest = int.MinValue;
		for (int dir = 0; dir < Dir.END && rotation_ != null; dir++)
		{
			int first = rotation_.Frames[dir];
			if (first <= frame && first > nearest)
				(rotation, nearest) = (dir, first);
		}
		return rotation;
	}

	/// <summary>The direction in which its size and structure are given; -1 when it doesn't turn.</summary>
	public int GetRotationBase()
	{
		if (rotation_ == null)
			return -1;
		if (rotation_.Priority != -1)
			return rotation_.Priority;
		if (frame_ != -1)
			return GetRotation(frame_);
		int lowest = -1;
		for (int dir = 0; dir < Dir.END; dir++)
			if (rotation_.Frames[dir] != -1 && (lowest == -1 || rotation_.Frames[dir] < rotation_.Frames[lowest]))
				lowest = dir;
		return lowest;
	}

	/// <summary>How many directions it can face.</summary>
	public int GetRotationNum()
	{
		int count = 0;
		for (int dir = 0; dir < Dir.END; dir++)
			if (GetRotationFrame(dir) != -1)
				count++;
		return count;
	}

	public bool CheckRotate() => GetRotationNum() > 1;

	/// <summary>The first frame that faces a direction, or -1.</summary>
	public int GetRotationFrame(int dir) => rotation_?.Frames[dir] ?? -1;

	/// <summary>Is a direction shown by frames that are turned round?</summary>
	public bool GetRotationFlip(int dir) => GetRotationFrame(dir) > LAST_PLAIN_FRAME;

	/// <summary>Its size in cells as a frame shows it.</summary>
	public Size GetSize(int frame) =>
		Seb.IsFlipFrame(frame) || GetRotation(frame) % 2 != GetRotationBase() % 2
			? new Size(size_.Height, size_.Width)
			: size_;
}
