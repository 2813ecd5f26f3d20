using System;
using System.Collections.Generic;
using data;
using map;
using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;
using TaskId = zorva.vessa.ui.Id;

namespace game;

/// <summary>A customer of the shop.</summary>
public partial class Human2 : MapObject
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
	public const int FLAG_ASE = 1 << 11;
	public const int FLAG_REZI = 1 << 12; // sent to a register
	public const int FLAG_REZI_FINISH = 1 << 13; // paid
	public const int FLAG_SC = 1 << 14; // was at a service counter, or queues there

	/// <summary>Frames that somebody takes to appear or disappear.</summary>
	public const int FADE_LENGTH = 10;

	/// <summary>In percent.</summary>
	public const int HUMAN_SPEED = 100;

	// Which goods somebody goes for: those in season, those that he wishes for, any.
	public const int RANDOM_JUYOU = 0;
	public const int RANDOM_JUYOU_CHARA = 1;
	public const int RANDOM_NONE = 2;

	/// <summary>The row of <see cref="Character"/>; -1 for none.</summary>
	public int characterIndex_;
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
	public int state_;
	public bool visible_;

	/// <summary>From 1 up it appears, from -1 down it disappears.</summary>
	public int fade_;

	/// <summary>Its place in the line at the building that it visits: 0 at the front, -1 for none.</summary>
	public int queueIndex_ = -1;

	// How it was drawn last.
	public int lastRenderSeb_ = -1;
	public int lastRenderFrame_;

	// Kept in saves.
	public int lodgingDaysMax_;
	public int lodgingDays_;
	public long timeCheckIn_ = -1;
	public bool entered_;

	/// <summary>What it carries: one kind at most.</summary>
	public List<Syouhin> syouhin_ = [];

	/// <summary>What lies in its basket.</summary>
	public List<Character.Kounyuu> kago_ = [];

	/// <summary>How much it has done, and how much it does before it leaves.</summary>
	public int actionNum_;
	public int actionNumLimit_;
	public Building lastVisit_;

	/// <summary>The cell of the building that it queued for last.</summary>
	public int stayXi_;
	public int stayYi_;

	/// <summary>For somebody who is loaded.</summary>
	public Human2(GameMap map)
		: base(map)
	{
	}

	public Human2(GameMap map, int type, int charaIndex)
		: this(map) => throw new NotImplementedException();

	/// <summary>Where it is or goes to; null for nowhere.</summary>
	public Building Visit { get; set; }

	/// <summary>What it does there.</summary>
	public VisitAnimeData VisitAnime { get; set; }

	/// <summary>Its place there, in a group of places; -1 for none.</summary>
	public int VisitGroupIndex { get; set; }
	public int VisitNodeIndex { get; set; }
	public bool VisitFinish { get; set; }
	public bool Reach { get; set; }

	public GameMap map_ => (GameMap)Map;
	public bool IsGroupOwner => true;

	/// <summary>Null for none.</summary>
	public Character GetCharacter() => throw new NotImplementedException();

	public ResourceManager GetResource() => null;

	public bool IsCustomer() => throw new NotImplementedException();

	public bool IsResident() => throw new NotImplementedException();

	public bool IsExit() => (flag_ & FLAG_EXIT) != 0;

	public new bool Visible() => visible_;

	public void ChangeState(int state) => throw new NotImplementedException();

	public int GetWalkRange() => throw new NotImplementedException();

	public void ClearTask() => throw new NotImplementedException();

	public override void ClearQueue() => throw new NotImplementedException();

	public void ClearVisit() => throw new NotImplementedException();

	public void ClearSyouhin() => throw new NotImplementedException();

	public bool ActionPre(bool clear_task) => throw new NotImplementedException();

	public void TaskAdd(TaskId taskId, int time) => throw new NotImplementedException();

	public void TaskAddRoute(Point pos, int state, int dir) => throw new NotImplementedException();

	/// <summary>Mirrors somebody at a building that stands crosswise.</summary>
	public static new void Rotate(ZvBuilding b, Task.PaintInfo paint) => throw new NotImplementedException();

	/// <inheritdoc cref="Rotate(ZvBuilding, Task.PaintInfo)"/>
	public static new int Rotate(ZvBuilding b, int dir) => throw new NotImplementedException();

	public int GetHumanDirect(float vx, float vy) => throw new NotImplementedException();
}
