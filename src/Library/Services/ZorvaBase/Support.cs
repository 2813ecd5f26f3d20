using System;
using zorva.vessa.util;

namespace zorva.vessa.system;

// Saves that the player and the maker's support send one another.
public abstract partial class ZorvaBase
{
	/// <summary>Sends saves to the maker's support.</summary>
	/// <param name="progress">Is told how far it has come; may be null.</param>
	/// <param name="name">The player's, if he has one.</param>
	/// <param name="infomation">What the support should know.</param>
	/// <param name="error">Why the player asks for help; may be null.</param>
	public static void SpOut(Progress progress, byte[] data, string name, string infomation, Exception error) =>
		throw new ZorvaException("No server is set up for the support", null, null);

	/// <summary>Gets what the support has put ready for the player; empty if there is nothing.</summary>
	/// <param name="progress">Is told how far it has come; may be null.</param>
	/// <param name="code">The support has told it to the player.</param>
	public static byte[] SpIn(Progress progress, string code) =>
		throw new ZorvaException("No server is set up for the support", null, null);
}
