using System;
using savedata;
using ui;
using zorva.framework.component;
using zorva.vessa.io;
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
				message.setText(Save());
				message.ShowButtons = true;
				state_ = States.Done;
				return WindowUpdate.Done;
			case States.Done when message.DecidedIndex != -1:
				Form.Pop();
				break;
		}
		return WindowUpdate.GoOn;
	}

	/// <returns>What the player is told.</returns>
	private static string Save()
	{
		try
		{
			SaveManager.GetInstance().ChangeSlot(AppData.CurrentSaveSlot);
			apdat_.SaveGame(false);
			return LT("ゲームセーブ完了");
		}
		catch (Exception e)
		{
			Log.Error(nameof(SaveWindow), e);
			string failure = LT("セーブに失敗しました");
			return Storage.IsRefused(e) ? $"{failure}<br><br>{Storage.GetRefusal()}" : failure;
		}
	}
}
