/*
 * A small state machine spreads the save over several updates: the first only lets the message be
 * seen, the second writes the game before it returns, and later ones wait for the button. InitSave
 * has to come first, as UpdateSave looks up the message that it adds.
 */
using System;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.form;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// Saves the game and tells how that went.
public partial class SubForm
{
	public static readonly Id TYPE_SAVE = Type<SubForm>(ZvSoftLabel.NONE, ZvSoftLabel.MODORU);

	private SaveStates saveState_;

	private enum SaveStates
	{
		/// <summary>The player must see first that the game is being saved.</summary>
		Announced,
		Saving,
		Done,
	}

	private void InitSave()
	{
		SetDialog(LT("ゲームセーブ中"));
		GetComponent<MessageDialogComponent>().ShowButtons = false;
	}

	private void UpdateSave()
	{
		MessageDialogComponent message = GetComponent<MessageDialogComponent>();
		switch (saveState_)
		{
			case SaveStates.Announced:
				saveState_ = SaveStates.Saving;
				break;
			case SaveStates.Saving:
				message.setText(LT(Save() ? "ゲームセーブ完了" : "セーブに失敗しました"));
				message.ShowButtons = true;
				saveState_ = SaveStates.Done;
				break;
			case SaveStates.Done when message.DecidedIndex != -1:
				Pop();
				break;
		}
	}

	private bool Save()
	{
		try
		{
			SaveManager.GetInstance().ChangeSlot(AppData.CurrentSaveSlot);
			apdat_.SaveGame(false);
			return true;
		}
		catch (Exception e)
		{
			// Any failure ends here as false, so that the window can tell of it and still be
			// closed.
			Log.Error("SubForm", e);
			return false;
		}
	}
}
