/*
 * Loads a recorded save of version 6 in place of a fresh one and checks that its player, money and
 * one character arrive.
 */
using System.IO;
using data;
using ui;
using Xunit;
using zorva.vessa.io;

namespace Game.Tests.State;

public sealed class OldSavesTest
{
	private const int FOX = 205;

	/// <summary>Version 6 saved no land and nobody on it: all blocks but those of some tables are empty.</summary>
	[Theory]
	[InlineData("version6.sav")]
	public void AGameOfAnOlderVersionGoesOn(string record)
	{
		AppData game = AppData.GetInstance();
		game.NewGame(0, ["川", 1L]);
		// Makes slot 0 a regular save first; its record is then overwritten with the old bytes.
		game.SaveGame(false);
		using MemoryStream saved = new();
		using (Stream stream = typeof(OldSavesTest).Assembly.GetManifestResourceStream(record)!)
			stream.CopyTo(saved);
		RecordStore.WriteRecord(AppData.RS_SYSTEM, 1, saved.ToArray());

		// The second round reads what the first has written in the present format. The new game in
		// slot 1 clears the state in between.
		for (int round = 0; round < 2; round++)
		{
			game.LoadGame(0);
			Character fox = Character.data[FOX];
			Assert.Equal(("森", 123456L, 1), (S.strName, S.Money, fox.state_));
			Assert.Equal((3, 12, 2, 19, 40), (fox.boushi_.id_, fox.RaijyouNum, fox.manzokuNum_, fox.manzoku_, fox.tensyon_));
			game.SaveGame(false);
			game.NewGame(1, ["山", 1L]);
		}
	}
}
