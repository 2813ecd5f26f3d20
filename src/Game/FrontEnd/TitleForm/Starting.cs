/*
 * Carries the choice from the list of saves into a running game. TakeChoice starts a thread with a
 * mode and a slot, and OnThreadExecute creates or loads the game. Success then opens the game's
 * form, while failure puts a message over the title.
 */
using System;
using ui;
using zorva.framework.form;
using zorva.vessa.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace form;

// A game begins or goes on. That takes a while, so it has a thread of its own.
public partial class TitleForm : ThreadInterface
{
	private static readonly Id THMODE_CONTINUE = ThreadController.Regist<TitleForm>(draw: false, background: true, interruption: false);
	private static readonly Id THMODE_NEWGAME = ThreadController.Regist<TitleForm>(draw: false, background: true, interruption: false);

	object ThreadInterface.OnThreadExecute(Id mode, object[] args)
	{
		// The order is that of the call to Start: the slot, then the new game's name, which
		// loading ignores.
		int slot = (int)args[0];
		if (mode == THMODE_NEWGAME)
			apdat_.NewGame(slot, [args[1]]);
		else
			apdat_.LoadGame(slot);
		return null;
	}

	void ThreadInterface.OnThreadSuccess(Id mode, object[] args, object result)
	{
		apdat_.frmGame_ = new GameForm();
		apdat_.frmShop_ = new ShopForm();
		formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
	}

	bool ThreadInterface.OnThreadFailure(Id mode, object[] args, Exception error)
	{
		Log.Error("TitleForm", error);
		// These two kinds bring their own message; for others the mode picks the sentence.
		Push(error is PackageException or NewerRecordException
			? ZorvaException.GetDisplayMessage(error)
			: LT(mode == THMODE_NEWGAME ? "ゲームの開始に失敗しました" : "ゲームの読み込みに失敗しました"));
		return true;
	}

	/// <summary>Does what the player chose on the list of saves, unless he went back.</summary>
	private void TakeChoice()
	{
		SaveForm choice = saveForm_;
		// Cleared even if the player went back, or Update would take the same choice again.
		saveForm_ = null;
		if (!choice.IsDecide)
			return;
		AppData.saveSelect_ = choice.select_;
		AppData.savePage_ = S.System.CurrentSave = choice.page_;
		int slot = choice.select_ == SaveForm.AUTO ? AppData.CurrentAutoSaveSlot : AppData.CurrentSaveSlot;
		Thread = new ThreadController(this);
		Thread.Start(choice.SelectMenuId == MenuComponent.ID_SAVE_SAISYO ? THMODE_NEWGAME : THMODE_CONTINUE, slot, choice.newGameName_);
	}
}
