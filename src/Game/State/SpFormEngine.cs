using System.Linq;
using savedata;
using system.friend.ui;
using zorva.framework.form;
using zorva.vessa.system;
using zorva.vessa.ui;

namespace form.engine;

/// <summary>Sends all saves to the support, or gets them back from there.</summary>
public class SpFormEngine : ZvSpFormEngine
{
	private static readonly int[] SLOTS =
		[SystemData.SAVESLOT_SAVE1, SystemData.SAVESLOT_SAVE2, SystemData.SAVESLOT_AUTO1, SystemData.SAVESLOT_AUTO2];

	/// <summary>What friends call the player, or else the names of his camps.</summary>
	protected override string GetName()
	{
		string name = ZorvaBase.GetInstance().IsInit() ? FriendData.GetInstance()?.GetFriendName() : null;
		if (!string.IsNullOrEmpty(name))
			return name;
		// The list of slots has them, too, so nothing needs to be loaded.
		var camps = from slot in SLOTS
			where S.System.ints[SystemData.SYSSAVEI_SAVE1_DATE + slot] != -1
			select S.System.strs[SystemData.SYSSAVES_SAVE1_NAME + slot];
		return string.Join(",", camps.Where(static camp => !string.IsNullOrEmpty(camp)).Distinct());
	}

	/// <summary>The game begins with the new saves when it is started again.</summary>
	protected override void OnReceived() => IApplication.GetCurrentApp().Terminate();
}
