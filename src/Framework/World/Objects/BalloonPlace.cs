using System;
using zorva.framework.component;
using zorva.vessa.type;

namespace zorva.framework.world.objects;

/// <summary>The place over somebody or something in a world where one speech balloon at a time shows.</summary>
internal sealed class BalloonPlace
{
	private BalloonObject balloon_;
	private Point offset_;

	/// <summary>Null when none shows. Setting null takes the present one away.</summary>
	public BalloonObject Balloon
	{
		get
		{
			if (balloon_ is { IsDisposed: true })
				balloon_ = null;
			return balloon_;
		}
		set
		{
			if (value == null)
				Balloon?.Dispose();
			balloon_ = value;
		}
	}

	/// <summary>May a balloon of a priority take the place of the present one?</summary>
	public bool CheckPriority(int priority) => Balloon == null || priority >= ZvFukidashi.GetPriority(Balloon.balloonId_);

	/// <summary>Shows a balloon in place of the present one.</summary>
	/// <param name="world">Where the owner of the place is.</param>
	/// <param name="make">Adds the balloon to the world.</param>
	/// <param name="position">The point that the offset is counted from.</param>
	public void Show(WorldComponent world, Func<BalloonObject> make, Point offset, PointF position)
	{
		Balloon = null;
		CheckWorld(world);
		balloon_ = make();
		offset_ = offset;
		Move(position);
	}

	/// <summary>The owner has moved.</summary>
	public void Move(PointF position) => Balloon?.Position = position + offset_;

	public static void CheckWorld(WorldComponent world)
	{
		if (world == null)
			throw new InvalidOperationException("ワールド空間へ出現前にフキダシが設定されました");
	}
}
