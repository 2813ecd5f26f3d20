/*
 * Implements a save manager whose hooks fill and read two tables: System holds values shared by
 * the slots, Save those of one game. The shelf lives outside Save as a list, so OnPack turns it
 * into bytes under SHELF and OnLoadGame rebuilds it from them; the two must keep the same format.
 * Calls records the hooks around saving, which lets a test check their order and result.
 */
using System;
using System.Collections.Generic;
using java.io;
using zorva.framework.savedata;
using zorva.vessa.util;

namespace Framework.Tests.Core;

/// <summary>The saves of a small game: a few values, a shelf with things on it, and the table of goods.</summary>
internal sealed class TestSaves : ZvSaveManager<TestSaves.SystemData, TestSaves.SaveData>
{
	/// <summary>The hooks of saves that have run, with the slot.</summary>
	public List<string> Calls { get; } = [];

	public List<DataPackTest.Pack> Shelf { get; private set; } = [];
	public SaveSlotInfo[]? Slots { get; set; }

	public static new TestSaves GetInstance() => (TestSaves)ZvSaveManager.GetInstance();

	protected override void OnNewSystem() => System.strs[SystemData.OWNER] = "nobody";

	protected override void OnLoadSystem()
	{
		// An owner called "thief" makes loading throw, which gives tests a system save that exists
		// but fails to load.
		if (System.strs[SystemData.OWNER] == "thief")
			throw new InvalidOperationException("It is stolen");
	}

	protected override void OnSaveSystem() => System.ints[SystemData.SAVES]++;

	protected override void OnInitGame() => Shelf = [];

	protected override void OnNewGame(object[] args) => Save.strs[SaveData.NAME] = (string)args[0];

	protected override void OnLoadGame()
	{
		using ByteArrayInputStream stream = new(Save.bins[SaveData.SHELF]);
		// The count comes first, as OnPack wrote it. Packs are added to the present Shelf without
		// clearing it, so things already there would stay.
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			Shelf.Add(DataPackTest.Box.Read(stream));
	}

	protected override void OnPreSaveGame() => Calls.Add($"begin {Slot}");

	protected override void OnPostSaveGame(bool saved)
	{
		Calls.Add($"{(saved ? "saved" : "failed")} {Slot}");
		// Only a save that succeeded puts its name into the system data, at the index NAMES plus
		// the slot.
		if (saved)
			System.strs[SystemData.NAMES + Slot] = Save.strs[SaveData.NAME];
	}

	protected override void OnPrePack()
	{
	}

	protected override byte[] OnPack(int id)
	{
		// An id other than SHELF gives an empty array.
		ByteArrayOutputStream stream = new();
		if (id == SaveData.SHELF)
		{
			StreamUtil.WriteInt(stream, Shelf.Count);
			Shelf.ForEach(pack => pack.Serialize(stream));
		}
		return stream.ToByteArray();
	}

	protected override void OnPostPack(byte[][] bins) => bins[SaveData.NOTE] = [1, 2];

	protected override SaveSlotInfo[]? GetSaveSlotInfo() => Slots;

	public sealed class SystemData : ZvSystemData
	{
		public static readonly int SAVES = Int(0);
		public static readonly int OWNER = String("");

		/// <summary>One for each slot.</summary>
		public static readonly int NAMES = String("");

		/// <summary>
		/// Field initializers run before this body, so the three further strings come after NAMES,
		/// and slots 0 to 3 each have one.
		/// </summary>
		static SystemData()
		{
			for (int slot = 1; slot < 4; slot++)
				String("");
		}
	}

	public sealed class SaveData : ZvSaveData
	{
		public static readonly int DAY = Int(1);
		public static readonly int MONEY = Long(3_000_000_000);
		public static readonly int NAME = String("");
		public static readonly int SHELF = Binary();
		public static readonly int NOTE = Binary();
		public static readonly int UNUSED = Binary();
		public static readonly int GOODS = Binary();
	}
}
