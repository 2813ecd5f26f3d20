using System;
using zorva.vessa.system.lineup.ui;

namespace system;

/// <summary>The maker's other games, as this one shows them.</summary>
public class MyLineup : LineupManager
{
	public static new MyLineup GetInstance() => (MyLineup)(instance_ ??= new MyLineup());

	/// <summary>Chooses one of them.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void Start() => Start(1);
}
