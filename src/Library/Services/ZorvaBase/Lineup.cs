namespace zorva.vessa.system;

// The maker's other games, as they are shown to players. The servers that all games share know them.
public abstract partial class ZorvaBase
{
	private const string LINEUP_CGI = "com/cgi/lineup.php";

	/// <summary>Asks for a later list than the device has.</summary>
	/// <param name="time">What came with that one.</param>
	/// <returns>The list and its time; null if there is none, or if the game doesn't ask.</returns>
	public byte[][] ConnectLineupList(string time)
	{
		if (!IsUpdateLineup)
			return null;
		byte[][] reply = AskForLineup("list", MakeQuery("time", time));
		return reply.Length > 0 ? reply : null;
	}

	/// <summary>Asks for a picture.</summary>
	/// <returns>The blocks of the answer, of which the first is the file.</returns>
	public byte[][] ConnectLineupImage(string files) => AskForLineup("img", MakeQuery("files", files));

	private byte[][] AskForLineup(string mode, string query) =>
		Connect(GetCommonUrl(LINEUP_CGI) + MakeQuery("mode", mode) + query, null, true, false);
}
