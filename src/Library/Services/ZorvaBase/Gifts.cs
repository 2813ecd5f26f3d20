using System;
using java.lang;

namespace zorva.vessa.system;

// What the servers have for the player.
public abstract partial class ZorvaBase
{
	/// <summary>Asks for what belongs to a code.</summary>
	/// <returns>One gift each; empty without a service.</returns>
	public string[] ConnectGift(string pw)
	{
		if (OfflineMode)
			return [];
		return JString.New(Connect("gift.php" + MakeQuery("pw", pw))).Split('\n', StringSplitOptions.RemoveEmptyEntries);
	}
}
