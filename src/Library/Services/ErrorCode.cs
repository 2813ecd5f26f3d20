/*
 * Names the integers of a server's reply by range: 1 to 11 for general failures, 100 to 104 for
 * the database, and from 200 for friends and gifts.
 */
namespace zorva.vessa.system;

/// <summary>What a server says went wrong with a request.</summary>
public static class ErrorCode
{
	/// <summary>
	/// The server picks these numbers, so changing one here alone would misread its replies.
	/// </summary>
	public const int ERROR_NG = 1;
	public const int ERROR_MAINTENANCE = 2;
	public const int ERROR_CHECK_SUM = 3;
	public const int ERROR_VERSIONUP = 4;
	public const int ERROR_PARAM_MISSING = 5;
	public const int ERROR_PARAM_NG = 6;
	public const int ERROR_USER_AGENT = 7;
	/// <summary>
	/// 8 has no name here, so the values aren't contiguous.
	/// </summary>
	public const int ERROR_WRITE_FILE = 9;
	public const int ERROR_READ_FILE = 10;
	public const int ERROR_MAKE_DIR = 11;

	public const int ERROR_DB_CONNECT = 100;
	public const int ERROR_DB_TRANSACTION = 101;
	public const int ERROR_DB_COMMIT = 102;
	public const int ERROR_DB_ROLLBACK = 103;
	public const int ERROR_DB_QUERY = 104;

	public const int ERROR_FRIEND_FULL = 200;
	public const int ERROR_FRIEND_APPLY_FULL = 201;
	public const int ERROR_FRIEND_ALREADY_APPLY = 202;
	public const int ERROR_FRIEND_ALREADY_FRIEND = 203;
	public const int ERROR_FRIEND_SEARCH_NOT_FOUND = 204;
	public const int ERROR_FRIEND_FAILE_APPROBE = 205;
	public const int ERROR_FRIEND_CONNECTION = 206;
	/// <summary>
	/// Shares the 200 range with the friend codes, so a range check alone can't tell them apart.
	/// </summary>
	public const int ERROR_GIFT_NOT_FOUND = 210;
}
