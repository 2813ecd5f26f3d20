using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.vessa.io;

/// <summary>A record was written by a newer version of the game, which can still read it.</summary>
public class NewerRecordException() : ZorvaException(
	"The record was written by a newer version of the game",
	Language.LT("未来から来たデータです。<br>新しいバージョンのゲームで開いてください。"), null);
