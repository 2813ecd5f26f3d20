using System;
using System.Collections.Generic;
using data;
using map;
using ui;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

/// <summary>Somebody at the camp or in the shop.</summary>
public abstract partial class Visitor(GameMap map, Func<MapObject, TaskController.DoTaskDelegate, MapTaskController> makeTasks)
	: MapObject(map, makeTasks)
{
	public const int TYPE_CUSTOMER = 0;
	public const int STATE_NORMAL = 0;

	public const int FLAG_THROUGH = 1;
	public const int FLAG_CHECKOUT = 1 << 1;
	public const int FLAG_RECEIVED_KEY = 1 << 2;
	public const int FLAG_SEPARATION = 1 << 3;
	public const int FLAG_EXIT = 1 << 4; // on the way out
	public const int FLAG_FIRE = 1 << 5;
	public const int FLAG_RUN = 1 << 7;
	public const int FLAG_ASE = 1 << 11; // sweats

	/// <summary>In percent.</summary>
	public const int HUMAN_SPEED = 100;

	/// <summary>Somebody on the way out does nothing any more.</summary>
	protected const int ACTIONS_DONE = 99;

	/// <summary>How high a speech balloon is.</summary>
	protected const int FUKIDASHI_HEIGHT = 22;

	/// <summary>The row of <see cref="Character"/>; -1 for none.</summary>
	public int characterIndex_;

	/// <summary>One of <c>TYPE_*</c>.</summary>
	public int type_;

	// Kept in saves.
	public float vx_;
	public float vy_;

	/// <summary>Frames since its state changed.</summary>
	public int frame_;

	/// <summary>Frames that it has been walking.</summary>
	public int moveFrame_;

	/// <summary>Any of <c>FLAG_*</c>.</summary>
	public int flag_;

	/// <summary>One of <c>STATE_*</c>.</summary>
	public int state_;
	public bool visible_ = true;

	// How it was drawn last.
	public int lastRenderSeb_ = NONE;
	public int lastRenderFrame_;

	/// <summary>When its stay began; -1 for not yet.</summary>
	public long timeCheckIn_ = NONE;
	public bool entered_;

	/// <summary>What it carries.</summary>
	public List<Syouhin> syouhin_ = [];

	/// <summary>How much it has done, and how much it does before it leaves.</summary>
	public int actionNum_;
	public int actionNumLimit_;
	public Building lastVisit_;

	/// <summary>The cell to which it was sent last. Others keep away from there.</summary>
	public int stayXi_;
	public int stayYi_;

	/// <summary>Where it is or goes to; null for nowhere.</summary>
	public Building Visit { get; set; }

	/// <summary>What it does there.</summary>
	public VisitAnimeData VisitAnime { get; set; }

	/// <summary>Its seat there, in a group of seats; -1 for none.</summary>
	public int VisitGroupIndex { get; set; }
	public int VisitNodeIndex { get; set; }
	public bool VisitFinish { get; set; }

	/// <summary>Has it come to the meeting point of its group?</summary>
	public bool Reach { get; set; }

	public GameMap map_ => (GameMap)Map;

	/// <summary>What it has to do.</summary>
	public HumanTask Tasks => (HumanTask)task_;

	protected internal static AppData apdat_ => AppData.GetInstance();

	/// <summary>Does it decide for its group? Whoever is alone does.</summary>
	public abstract bool IsGroupOwner { get; }

	/// <summary>The cell under it.</summary>
	protected internal MapChip Cell => (MapChip)GetMapchip();

	protected bool IsMoving => MoveDistance > 0;

	/// <summary>Null for none.</summary>
	public Character GetCharacter() => Character.Find(characterIndex_);

	[Obsolete("Nothing in the game calls this.")]
	public ResourceManager GetResource() => null;

	/// <summary>Does it pay?</summary>
	public abstract bool IsCustomer();

	/// <summary>Is it on its way out?</summary>
	public bool IsExit() => (flag_ & FLAG_EXIT) != 0;

	public virtual void ChangeState(int state)
	{
		frame_ = moveFrame_ = 0;
		state_ = state;
	}

	/// <summary>It stops whatever it does, with its group, and chooses anew. It keeps what it carries.</summary>
	public void Stop()
	{
		ClearTask();
		LetGo();
	}

	/// <param name="clear_task">Does it stop what it does?</param>
	/// <returns>False in any case: nothing has been chosen yet.</returns>
	[Obsolete("Nothing in the game calls this. Stop does it.")]
	public bool ActionPre(bool clear_task)
	{
		if (clear_task)
			Stop();
		return false;
	}

	/// <summary>It only forgets what it has to do, with its group.</summary>
	public abstract void ClearTask();

	/// <summary>It leaves the building that it uses, with its group.</summary>
	public abstract void ClearVisit();

	/// <summary>It leaves the building that it uses, its place in line there and whatever else it has to do with, with its group.</summary>
	protected abstract void LetGo();

	/// <summary>One of five says something.</summary>
	protected internal static bool IsTalkative() => AppData.Random(100) <= 19;

	/// <summary>The first that suits, from anywhere on; null for none.</summary>
	protected internal static T FindAnywhere<T>(List<T> list, Predicate<T> suits)
		where T : class
	{
		int start = list.Count > 0 ? AppData.Random(list.Count) : 0;
		for (int i = 0; i < list.Count; i++)
			if (list[(start + i) % list.Count] is var found && suits(found))
				return found;
		return null;
	}

	/// <summary>It no longer uses a building, and can be seen again.</summary>
	protected void LeaveVisit()
	{
		lastVisit_ = Visit ?? lastVisit_;
		visible_ = true;
		Visit = null;
		VisitAnime = null;
		VisitGroupIndex = VisitNodeIndex = NONE;
	}

	/// <summary>The camera no longer follows it.</summary>
	protected internal void LeaveCamera()
	{
		if (World.Camera.FollowTarget == this)
			World.Camera.SetFollowTarget(null, 1, 6, 0);
	}
}
