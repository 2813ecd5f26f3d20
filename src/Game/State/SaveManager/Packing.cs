/*
 * Turns the objects of a running game into blocks of bytes and back. The table parts_ pairs the
 * number of a block with its writer and its reader, which have to agree on the format. OnPack
 * writes the one block it is asked for, while OnLoadGame resets the hub and then reads them all in
 * the order of the table. A save whose world is empty skips the blocks and gets its maps and
 * economy as a new game does.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using java.io;
using java.lang;
using zorva.framework.script;
using zorva.vessa.util;

namespace savedata;

// The blocks of a saved game that belong to no table.
public partial class SaveManager
{
	/// <summary>
	/// The economies are read with one entry for each month, the monthly sales with one more, so
	/// 13.
	/// </summary>
	private const int MONTHS = 12;

	/// <summary>How each is written and read, in the order in which they are read.</summary>
	private static readonly Part[] parts_ =
	[
		new(SaveData.SAVEB_WORLD, static stream => Hub.world_.Serialize(stream), static stream => Hub.world_.Deserialize(stream)),
		new(SaveData.SAVEB_WORLD_SHOP, static stream => Hub.worldShop_.Serialize(stream), static stream => Hub.worldShop_.Deserialize(stream)),
		new(SaveData.SAVEB_SCRIPT_ENGINE, ScriptEngine.Serialize, ScriptEngine.Deserialize),
		new(
			SaveData.SAVEB_DELAY_EVENTS,
			static stream => WriteList(stream, Hub.delayEvents_, static (stream, script) => script.Serialize(stream)),
			static stream => Hub.delayEvents_ = ReadList(stream, ReadDelayEvent)),
		new(SaveData.SAVEB_POPUP, static stream => Hub.popup_.Serialize(stream), static stream => Hub.popup_.Deserialize(stream)),
		new(
			SaveData.SAVEB_MONTHLY,
			static stream => WriteList(stream, Hub.monthlySales_, StreamUtil.WriteLong),
			static stream => Hub.monthlySales_ = ReadArray(stream, StreamUtil.ReadLong, MONTHS + 1)),
		new(
			SaveData.SAVEB_YOYAKU_KYAKU,
			static stream => WriteGuests(stream, Hub.yoyakuKyaku_),
			static stream => Hub.yoyakuKyaku_ = ReadGuests(stream)),
		new(
			SaveData.SAVEB_YOYAKU_KYAKU_QUEUE,
			static stream => WriteGuests(stream, Hub.yoyakuKyakuQueue_),
			static stream => Hub.yoyakuKyakuQueue_ = ReadGuests(stream)),
		new(
			SaveData.SAVEB_SYOUTAI_ECONOMIES,
			static stream => WriteList(stream, Hub.economies_, StreamUtil.WriteInt),
			static stream => Hub.economies_ = ReadArray(stream, StreamUtil.ReadInt, MONTHS)),
		new(
			SaveData.SAVEB_SYOUTAI_FORECAST_ECONOMIES,
			static stream => WriteList(stream, Hub.forecastEconomy_, StreamUtil.WriteInt),
			static stream => Hub.forecastEconomy_ = ReadArray(stream, StreamUtil.ReadInt, MONTHS)),
		// A list of texts that stays empty.
		new(SaveData.SAVEB_STRTBLE, static stream => StreamUtil.WriteInt(stream, 0), static _ => { }),
	];

	protected override void OnPrePack() => S.SavedataVersion = SaveData.SAVEDATA_VERSION;

	protected override byte[] OnPack(int id)
	{
		using ByteArrayOutputStream stream = new();
		// A number that no part has writes nothing, and the block becomes an array of length zero.
		Array.Find(parts_, part => part.Id == id)?.Write(stream);
		return stream.ToByteArray();
	}

	protected override void OnPostPack(byte[][] bins)
	{
	}

	protected override void OnLoadGame()
	{
		S.TentDebug = 3;
		// It may have been brought back from its backup.
		Describe(Slot, new Summary(Save));
		// Games from before the camp had its land begin it now.
		if (S.binWorld.Length == 0)
		{
			// The clock gives the seed, so the land differs each time such a game is loaded, until
			// it is saved with its world. S.RandomSeed isn't set here, unlike in OnNewGame.
			MakeMaps(JSystem.CurrentTimeMillis());
			Start();
			return;
		}
		// Has to come before the blocks are read, since they fill the hub.
		Hub.ResetGame();
		foreach (Part part in parts_)
		{
			using ByteArrayInputStream stream = new(S.bins[part.Id]);
			// Each block has a stream of its own, so bytes that one reader leaves over don't shift
			// the next.
			part.Read(stream);
		}
		// Not saved but gathered from the table; null entries and those with an EffectFrame of 0
		// are left out.
		Hub.effCharacter_ = [.. Character.data.Where(static chara => chara?.EffectFrame > 0)];
		// The maps aren't whole before.
		StreamUtil.AddFinalDeserialize(Hub.InitData);
	}

	private static void WriteList<T>(OutputStream stream, IReadOnlyCollection<T> list, Action<OutputStream, T> write)
	{
		// The count goes first, because ReadList relies on it to know where to stop. Guests with
		// the ids 4, 9 and 12 are written as 3, 4, 9, 12.
		StreamUtil.WriteInt(stream, list.Count);
		foreach (T entry in list)
			write(stream, entry);
	}

	private static List<T> ReadList<T>(InputStream stream, Func<InputStream, T> read)
	{
		List<T> list = [];
		// A count of zero or less gives an empty list.
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			list.Add(read(stream));
		return list;
	}

	/// <param name="length">What the game counts on, whatever was saved.</param>
	private static T[] ReadArray<T>(InputStream stream, Func<InputStream, T> read, int length)
	{
		T[] array = [.. ReadList(stream, read)];
		// With a length of 12, ten saved entries get two zeros at the end, and of fourteen the
		// last two are dropped.
		Array.Resize(ref array, length);
		return array;
	}

	private static void WriteGuests(OutputStream stream, List<Character> guests) =>
		WriteList(stream, guests, static (stream, guest) => StreamUtil.WriteInt(stream, guest.id_));

	/// <summary>Without those that the table no longer has.</summary>
	private static List<Character> ReadGuests(InputStream stream) =>
		[.. ReadList(stream, StreamUtil.ReadInt).Select(Character.Find).OfType<Character>()];

	private static DelayEvent ReadDelayEvent(InputStream stream)
	{
		DelayEvent script = new();
		script.Deserialize(stream);
		return script;
	}

	/// <param name="Id">Its number among the blocks of <see cref="SaveData"/>.</param>
	private sealed record Part(int Id, Action<OutputStream> Write, Action<InputStream> Read);
}
