using System;
using data;
using zorva.framework.map;
using zorva.framework.map.objects;
using zorva.framework.map.script;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace game;

/// <summary>What somebody on a map has to do. It only keeps the tasks in order: whoever has them does them.</summary>
public partial class HumanTask(MapObject obj, TaskController.DoTaskDelegate method) : MapTaskController(obj, method)
{
	/// <summary>How long visitors work on what they make by hand, in frames.</summary>
	private const int SEISAKU_TIME = 100;

	/// <param name="state">One of <c>Human.STATE_*</c>.</param>
	public void AddState(int state) => Add(ID_STATE, state);

	/// <param name="fukidashiId">The words, by their number in <see cref="ui.Fukidashi"/>.</param>
	/// <param name="time">In frames, as the delay before it.</param>
	[Obsolete("Nothing in the game calls this. SetFukidashi lets visitors speak.")]
	public new void AddFukidashi(int fukidashiId, int time, int delay) => Add(ID_FUKIDASHI, fukidashiId, time, delay);

	public void AddVisible(bool visible) => Add(ID_VISIBLE, visible ? 1 : 0);

	public void AddIdle(int time) => Add(ID_IDLE, time);

	[Obsolete("Nothing in the game calls this.")]
	public void AddPosition(float x, float y) => AddPoints(ID_POSITION, x, y);

	[Obsolete("Nothing in the game calls this.")]
	public void AddPosition(Point pos) => AddPosition(pos.X, pos.Y);

	[Obsolete("Nothing in the game calls this.")]
	public void AddAppear() => Add(ID_APPEAR, 0);

	[Obsolete("Nothing in the game calls this.")]
	public void AddEnter() => Add(ID_ENTER, 0);

	/// <summary>Waits until all of the group have come.</summary>
	public void AddGroupWait() => Add(ID_GROUP_WAIT);

	/// <summary>Waits until nobody of the group waits any longer.</summary>
	public void AddGroupReachOff() => Add(ID_GROUP_REACH_OFF);

	/// <summary>Gathers a party that has split.</summary>
	public void AddSyuugou(int time) => Add(ID_SYUUGOU, 0, time);

	public void AddNorimonoNoru(VehicleData data) => Add(ID_NORIMONO_NORU, data.id_);

	public void AddNorimonoOriru() => Add(ID_NORIMONO_ORIRU);

	[Obsolete("Nothing in the game calls this.")]
	public void AddDoubutsuNoru(VehicleData data) => Add(ID_DOUBUTSU_NORU, data.id_);

	[Obsolete("Nothing in the game calls this.")]
	public void AddDoubutsuOriru() => Add(ID_DOUBUTSU_ORIRU);

	[Obsolete("Nothing in the game calls this. No guest comes by car.")]
	public void AddKurumaOriru() => Add(ID_KURUMA_ORIRU);

	[Obsolete("Nothing in the game calls this. No guest comes by car.")]
	public void AddKurumaHassya() => Add(ID_KURUMA_HASSYA);

	/// <summary>Flies from one point to another.</summary>
	public void AddTobu(float fromX, float fromY, float toX, float toY) => AddPoints(ID_TOBU, fromX, fromY, toX, toY);

	/// <summary>Waits in line at the building that it visits.</summary>
	public void AddNarabu() => Add(ID_NARABU);

	/// <summary>Uses the building that it visits.</summary>
	public void AddStay() => Add(ID_STAY, 0, 0);

	/// <summary>Buys a meal there.</summary>
	public void AddSyokuzaiKau() => Add(ID_SYOKUZI_KAU, 0, 0);

	/// <summary>Pays at the register.</summary>
	public void AddReziCustomer() => Add(ID_REZI_CUSTOMER, 0);

	/// <summary>Books a stay at the service counter.</summary>
	public void AddSCCustomer() => Add(ID_SC_CUSTOMER, 0);

	public void AddTentBuild() => Add(ID_TENT_BUILD);

	public void AddTentRemove() => Add(ID_TENT_REMOVE);

	/// <summary>Lights the campfire.</summary>
	public void AddTakibiBuild(int seb, int time) => Add(ID_TAKIBI_BUILD, time, seb);

	/// <summary>Sits by the campfire.</summary>
	public void AddTakibiRandom(int time) => Add(ID_TAKIBI_RANDOM, 0, time);

	public void AddYozorawoMiageru(int time) => Add(ID_YOZORAWO_MIAGERU, 0, time);

	/// <summary>Takes out what it has brought.</summary>
	public void AddToridasu(int time) => Add(ID_TORIDASU, 0, time);

	/// <summary>Cooks.</summary>
	public void AddSyokuziTsukuru(int time) => Add(ID_SYOKUZI_TSUKURU, 0, time);

	/// <summary>Eats.</summary>
	public void AddSyokuziTaberu(int time) => Add(ID_SYOKUZI_TABERU, 0, time);

	/// <summary>Makes something by hand.</summary>
	public void AddBuildSeisakubutsu(ChipModel model) => Add(ID_BUILD_SEISAKUBUTSU, SEISAKU_TIME, model.id_);

	[Obsolete("Nothing in the game calls this.")]
	public void AddRemoveSeisakubutsu(ChipModel model) => Add(ID_REMOVE_SEISAKUBUTSU);

	/// <summary>Harvests something that lies on the camp.</summary>
	public void AddSyuukakuItem(ItemObject obj, int time) => AddSyuukakuItem(obj.data_, time);

	public void AddSyuukakuItem(ItemData item, int time) => Add(new Task(ID_SYUUKAKU_ITEM, [time], [item.id_], null, null, null));

	public void AddDoubutsuTalk(int seb, int time) => Add(ID_DOUBUTSU_TALK, seb, time);

	public void AddAnimalSleep(int time) => Add(ID_ANIMAL_SLEEP, time);

	public void AddAnimalSyokuzi(int time) => Add(ID_ANIMAL_SYOKUZI, time);

	[Obsolete("Nothing in the game calls this.")]
	public void AddHappy(int count) => Add(ID_HAPPY, count);

	[Obsolete("Nothing in the game calls this.")]
	public void AddSurprised() => Add(ID_SURPRISED);

	[Obsolete("Nothing in the game calls this.")]
	public void AddPet() => Add(ID_PET);

	/// <summary>The direction is that of a building as it was drawn; if that stands crosswise, the visitor does, too.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void AddDir(int dir, ZvBuilding b) => AddDir(Human.Rotate(b, dir));

	private void Add(Id id, params int[] param) => Add(new Task(id, param));

	private void AddPoints(Id id, params float[] points) => Add(new Task(id, null, null, points, null, null));
}
