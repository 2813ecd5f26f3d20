using System;
using savedata;
using ui;
using zorva.framework.component;
using zorva.vessa.util;
using static form.MyFormBase;

namespace form;

/// <summary>Saves the game and tells how that went.</summary>
internal sealed class SaveWindow : GameWindow
{
	private States state_;

	private enum States
	{
		/// <summary>The player must see first that the game is being saved.</summary>
		Announced,
		Saving,
		Done,
	}

	public override void Init()
	{
		Form.SetDialog(LT("ゲームセーブ中"));
		Form.GetComponent<MessageDialogComponent>().ShowButtons = false;
	}

	public override WindowUpdate Update()
	{
		MessageDialogComponent message = Form.GetComponent<MessageDialogComponent>();
		switch (state_)
		{
			case States.Announced:
				state_ = States.Saving;
				// Who goes back now still wants his game saved.
				return WindowUpdate.Done;
			case States.Saving:
				message.setText(LT(Save() ? "ゲームセーブ完了" : "セーブに失敗しました"));
				message.ShowButtons = true;
				state_ = States.Done;
				return WindowUpdate.Done;
			case States.Done when message.DecidedIndex != -1:
				Form.Pop();
				break;
		}
		return WindowUpdate.GoOn;
	}

	private static bool Save()
	{
		try
		{
			SaveManager.GetInstance().ChangeSlot(AppData.CurrentSaveSlot);
			apdat_.SaveGame(false);
			return true;
		}
		catch (Exception e)
		{
			Log.Error(nameof(SaveWindow), e);
			return false;
		}
	}
}
