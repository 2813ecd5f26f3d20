/*
 * Holds two separate progress values, one for the tent and one for the equipment, and answers
 * questions about them. No transition is checked here: whoever changes a state also does the work
 * that belongs to it, as GoToStay in Human does when it queues the way to a tent that is to be
 * pitched.
 */
using System;

namespace game;

// How far the tent and the equipment are.
public partial class Home
{
	/// <summary>
	/// Saves hold these numbers as they are, so a changed number would give a saved stay another
	/// state.
	/// </summary>
	public const int TENT_STATE_NONE = 0;
	public const int TENT_STATE_CONSTRUCTING = 1; // the group is on its way to pitch it
	public const int TENT_STATE_BUILD_END = 2;
	public const int TENT_STATE_REMOVING = 3;
	public const int TENT_STATE_DONT_CONSTRUCT = 4; // there will be none
	public const int TENT_STATE_REMOVED = 5; // the stay is over

	public const int EQUIP_STATE_NONE = 0;
	public const int EQUIP_STATE_CONSTRUCTING = 1;
	public const int EQUIP_STATE_BUILD_END = 2;
	public const int EQUIP_STATE_REMOVING = 3;
	public const int EQUIP_STATE_DONT_CONSTRUCT = 4;
	public const int EQUIP_STATE_REMOVED = 5;

	public int TentState { get; set; }
	public int EquipState { get; set; }

	public bool IsTentNone => TentState == TENT_STATE_NONE;
	public bool IsTentConstructing => TentState == TENT_STATE_CONSTRUCTING;
	/// <summary>
	/// Doesn't prove that a tent stands: GoToStay also sets this state for a bare site, whose Model
	/// is null, and for a lodging.
	/// </summary>
	public bool IsTentBuildEnd => TentState == TENT_STATE_BUILD_END;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsTentRemoving => TentState == TENT_STATE_REMOVING;
	public bool IsTentDontBuild => TentState == TENT_STATE_DONT_CONSTRUCT;
	public bool IsTentRemove => TentState == TENT_STATE_REMOVED;
	/// <summary>
	/// REMOVING belongs neither here nor to IsTentHave, so the two aren't opposites: with TentState
	/// 3 both are false.
	/// </summary>
	public bool IsTentNotHave => TentState is TENT_STATE_NONE or TENT_STATE_DONT_CONSTRUCT or TENT_STATE_REMOVED;
	/// <summary>
	/// Already true while the group is on its way, when Building may still be null.
	/// </summary>
	public bool IsTentHave => TentState is TENT_STATE_CONSTRUCTING or TENT_STATE_BUILD_END;

	public bool IsEquipNone => EquipState == EQUIP_STATE_NONE;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsEquipConstructing => EquipState == EQUIP_STATE_CONSTRUCTING;
	public bool IsEquipBuildEnd => EquipState == EQUIP_STATE_BUILD_END;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsEquipRemoving => EquipState == EQUIP_STATE_REMOVING;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsEquipDontBuild => EquipState == EQUIP_STATE_DONT_CONSTRUCT;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsEquipRemoved => EquipState == EQUIP_STATE_REMOVED;
	[Obsolete("Nothing in the game calls this.")]
	public bool IsEquipNotHave => EquipState is EQUIP_STATE_NONE or EQUIP_STATE_DONT_CONSTRUCT or EQUIP_STATE_REMOVED;
	/// <summary>
	/// False as soon as StartRemovingEquipments is called, although the pieces are still on the
	/// list until their effects end.
	/// </summary>
	public bool IsEquipHave => EquipState is EQUIP_STATE_CONSTRUCTING or EQUIP_STATE_BUILD_END;

	public void ChangeTentState(int state) => TentState = state;

	public void ChangeEquipState(int state) => EquipState = state;
}
