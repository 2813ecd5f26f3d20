using System;
using java.lang;
using zorva.vessa.util;

namespace zorva.vessa.system;

// A player's data on its way to another device. The server keeps it for him under a password.
public abstract partial class ZorvaBase
{
	public const int MIGRATION_NONE = -1;
	public const int MIGRATION_START = 0;
	public const int MIGRATION_COMPLETE = 1;

	/// <summary>Leaves data with the server.</summary>
	/// <returns>The password; null without a service.</returns>
	public string ConnectMigrationStart(byte[] data) => OfflineMode ? null : JString.New(Connect(MakeMigrationRequest("start", null), data));

	/// <summary>Gets the data; null without a service.</summary>
	public byte[] ConnectMigrationRead(string pw) => OfflineMode ? null : Expand(Connect(MakeMigrationRequest("read", pw)));

	/// <summary>Says that the data has reached the other device.</summary>
	/// <returns>One of <c>MIGRATION_*</c>.</returns>
	public int ConnectMigrationComplete(string pw) => AskForMigration("complete", pw);

	/// <summary>Has the server forget the data.</summary>
	/// <inheritdoc cref="ConnectMigrationComplete"/>
	public int ConnectMigrationCancel(string pw) => AskForMigration("cancel", pw);

	/// <inheritdoc cref="ConnectMigrationComplete"/>
	public int ConnectMigrationState(string pw) => AskForMigration("state", pw);

	/// <summary>Asks whether a player may take the data over.</summary>
	/// <param name="backUserid">Who he was before.</param>
	/// <returns>-1 if not.</returns>
	public long ConnectMigrationCheck(string pw, int backUserid)
	{
		if (OfflineMode)
			return -1;
		string answer = JString.New(Connect(MakeMigrationRequest("check", pw) + MakeQuery("back_userid", backUserid)));
		return long.TryParse(answer, out long number) && number > 0 ? number : -1;
	}

	/// <summary>Restores what <see cref="Compress"/> has made smaller.</summary>
	public static byte[] Expand(byte[] data) =>
		data?.Length > COMPRESSED.Length && data.AsSpan().StartsWith(COMPRESSED) ? Compressor.Expand(data[COMPRESSED.Length..]) : data;

	private int AskForMigration(string mode, string pw) =>
		OfflineMode ? MIGRATION_NONE : int.Parse(JString.New(Connect(MakeMigrationRequest(mode, pw))));

	private static string MakeMigrationRequest(string mode, string pw) => "migration.php" + MakeQuery("mode", mode) + MakeQuery("pw", pw);
}
