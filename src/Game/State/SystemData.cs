using zorva.framework.savedata;

namespace savedata;

/// <summary>
/// What is saved beside the games. The order of the fields matters as in <see cref="SaveData"/>, and values of the four slots follow
/// one another in the order of these.
/// </summary>
public class SystemData : ZvSystemData
{
	public const int SAVESLOT_SAVE1 = 0;
	public const int SAVESLOT_SAVE2 = 1;
	public const int SAVESLOT_AUTO1 = 2;
	public const int SAVESLOT_AUTO2 = 3;

	/// <summary>In the place of a date: there is no game in the slot.</summary>
	public const int EMPTY = -1;

	/// <summary>There is one that can't be read.</summary>
	public const int DAMAGED = -2;

	public static readonly int SYSSAVEI_FLAG = Int(0);
	public static readonly int SYSSAVEI_DLCNT = Int(0);

	/// <summary>How loud music and effects are, from 0 to 5.</summary>
	public static readonly int SYSSAVEI_BGM_LEVEL = Int(5);
	public static readonly int SYSSAVEI_SE_LEVEL = Int(5);

	/// <summary>When the game in a slot was saved, by the clock of that game: year, month and hour with two digits each.</summary>
	public static readonly int SYSSAVEI_SAVE1_DATE = Int(EMPTY);
	public static readonly int SYSSAVEI_SAVE2_DATE = Int(EMPTY);
	public static readonly int SYSSAVEI_AUTO1_DATE = Int(EMPTY);
	public static readonly int SYSSAVEI_AUTO2_DATE = Int(EMPTY);

	/// <summary>The page on which the save slots open.</summary>
	public static readonly int SYSSAVEI_CURRENT_SAVE = Int(0);

	/// <summary>1 once any game was finished.</summary>
	public static readonly int SYSSAVEI_OPEN_HIGHSPEED = Int(0);

	/// <summary>-1 lets the screen turn.</summary>
	public static readonly int SYSSAVEI_SCREEN_ORIENTATION = Int(-1);
	public static readonly int SYSSAVEI_CURRENCY = Int(0);
	public static readonly int SYSSAVEI_PADMODE = Int(1);

	/// <summary>1 once the player was asked for a review.</summary>
	public static readonly int SYSSAVEI_REVIEW_ONEGAI = Int(0);

	public static readonly int SYSSAVEL_HIGHSCORE = Long(0);
	public static readonly int SYSSAVEL_NET_HIGHSCORE = Long(0);
	public static readonly int SYSSAVEL_MONEY_HIGHSCORE = Long(0);
	public static readonly int SYSSAVEL_MONEY_NET_HIGHSCORE = Long(0);

	public static readonly int SYSSAVES_NAME = String("");

	/// <summary>The camps in the slots.</summary>
	public static readonly int SYSSAVES_SAVE1_NAME = String("");
	public static readonly int SYSSAVES_SAVE2_NAME = String("");
	public static readonly int SYSSAVES_AUTO1_NAME = String("");
	public static readonly int SYSSAVES_AUTO2_NAME = String("");

	/// <summary>Their money, in digits.</summary>
	public static readonly int SYSSAVES_SAVE1_MONEY = String("");
	public static readonly int SYSSAVES_SAVE2_MONEY = String("");
	public static readonly int SYSSAVES_AUTO1_MONEY = String("");
	public static readonly int SYSSAVES_AUTO2_MONEY = String("");
	public static readonly int SYSSAVES_ERROR = String("");

	/// <summary>The camps that hold the records.</summary>
	public static readonly int SYSSAVES_HIGHSCORE_NAME = String("記録がありません");
	public static readonly int SYSSAVES_MONEY_HIGHSCORE_NAME = String("記録がありません");

	public static readonly int SYSSAVEB_CHARAS = Binary();

	/// <summary>What a finished game leaves to the next one.</summary>
	public static readonly int SYSSAVEB_HIKITSUGI = Binary();
}
