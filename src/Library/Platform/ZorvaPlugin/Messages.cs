using System;
using System.Collections.Generic;
using System.Linq;
using Host;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.native;

// What the device says to the player. Boxes wait for his answer.
public static partial class ZorvaPlugin
{
	/// <summary>Shows a message with buttons.</summary>
	/// <param name="type">One of <see cref="Dialog"/>'s kinds.</param>
	/// <param name="buttons">Other captions for the kind's buttons, in their order; null for its own.</param>
	/// <param name="careful">Is the last button chosen at first?</param>
	/// <returns>The pressed button of the kind, one of <see cref="Dialog"/>'s.</returns>
	public static int ShowDialog(int type, string title, string msg, string[] buttons, bool careful = false) => ShowBox(dialogs =>
	{
		(string Caption, int Result)[] kind = Dialog.GetButtons(type);
		List<string> captions = [.. kind.Select((button, i) => i < buttons?.Length ? buttons[i] : Language.LT(button.Caption))];
		return kind[dialogs.Ask(title, msg, captions, captions.Count - 1, careful)].Result;
	});

	/// <summary>Lets the player edit a text.</summary>
	/// <returns>What he made of it, or the text as it was.</returns>
	public static string ImeOnBlock(string text, int displayMode, int inputMode) =>
		ShowFepPanel("", text, inputMode, Language.LT("決定"), Language.LT("戻る"), 0)[1];

	/// <summary>A short message for developers, which a phone shows and a desktop logs.</summary>
	public static void ShowToast(string text, int duration) => Log.DebugLog(text);

	/// <summary>Opens a box of the machine for whatever thread calls, and waits for its answer.</summary>
	private static T ShowBox<T>(Func<IDialogs, T> show) =>
		(T)IApplication.GetCurrentApp().RunOnUiThread(
			() =>
			{
				IApplication.GetCurrentApp().Deactivate();
				T answer = show(Machine.Current.Dialogs);
				// The key that gave the answer is still down, and isn't for the game.
				KInput.Update();
				Canvas.GetInstance().SetInputGuardKey();
				return answer;
			},
			true);
}
