using System;
using zorva.vessa.util;

namespace zorva.vessa.ui;

/// <summary>A package is missing or damaged.</summary>
/// <param name="package">Its name.</param>
/// <param name="cause">Null if there is no more to say.</param>
public class PackageException(string package, Exception cause = null)
	: ZorvaException(
		$"The package {package} can't be loaded",
		Language.LT("ゲームのファイル <0> を読み込めません。<br>インストールし直して下さい。", package), cause)
{
	/// <summary>Tells the player of a missing or damaged file that the game goes on without.</summary>
	public static void Warn(string file) => Dialog.Show(Dialog.DIALOG_WARNING, "ｴﾗｰ", new PackageException(file).DisplayMessage);
}
