/*
 * Damages saves of a busy camp and checks that each is either refused with a known exception or
 * loads into a game that runs for an hour. SaveBusyCamp makes the bytes, RecordStore puts the
 * damaged ones in place of slot 0, and Play runs the camp on whatever was loaded.
 */
using System;
using System.Buffers.Binary;
using data;
using Tests.Camp;
using Tests.Visitors;
using ui;
using Xunit;
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.vessa.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace Game.Tests.State;

/// <summary>Records whose checksums are right, but which say something that no game has written.</summary>
public sealed class SpoiltSavesTest
{
	private const int RECORD = AppData.RSSYS_SAVE1;
	private const int SAVES = 40;

	private static readonly int[] values_ = [-1, 0, 1, 40, 65_536, int.MaxValue, int.MinValue];

	private readonly RunningGame game_ = RunningGame.Instance;

	private static AppData Hub => AppData.GetInstance();

	[Fact]
	public void EachIsRefusedOrCanBePlayed()
	{
		byte[] whole = SaveBusyCamp();
		// The fixed seed makes a failure repeatable.
		Random random = new(1);
		int played = 0;
		for (int i = 0; i < SAVES; i++)
		{
			byte[] spoilt = [.. whole];
			// Any byte may be hit, so a value can also straddle two fields; the subtraction keeps
			// all four bytes inside.
			int place = random.Next(spoilt.Length - sizeof(int));
			BinaryPrimitives.WriteInt32BigEndian(spoilt.AsSpan(place), values_[i % values_.Length]);
			RecordStore.WriteRecord(AppData.RS_SYSTEM, RECORD, spoilt);
			// Without its backup only the spoilt record can be read.
			RecordStore.DeleteBackup(AppData.RS_SYSTEM, RECORD);
			try
			{
				Hub.LoadGame(0);
			}
			catch (Exception e) when (e is SaveException or NewerRecordException)
			{
				// What was read of it is forgotten, or this would fail.
				StreamUtil.ExecuteFinalDeserialize();
				continue;
			}
			// An error would be shown in a box, for which there is no answer.
			Play();
			played++;
		}
		// At least one save must be refused and one played, or one of the two paths went untested.
		Assert.InRange(played, 1, SAVES - 1);
	}

	[Theory]
	[InlineData(-1, 20)]
	[InlineData(20, 9999)]
	[InlineData(int.MinValue, 0)]
	public void ASiteOutsideTheMapIsLeftOut(int xi, int yi)
	{
		Hub.NewGame(0, ["森", 1L]);
		Hub.map_.BuildKukaku(30, 30, KukakuData.data[KukakuData.ID_3], 0, false);
		int sites = Hub.map_.KukakuList.Count;
		Hub.map_.KukakuList[0].Location = new Location(xi, yi, 0);
		Hub.SaveGame(false);
		Hub.LoadGame(0);
		Play();
		// Only the misplaced site is dropped, and the camp still runs.
		Assert.Equal(sites - 1, Hub.map_.KukakuList.Count);
	}

	private static byte[] SaveBusyCamp()
	{
		Hub.NewGame(0, ["森", 1L]);
		WorldComponent shop = Hub.worldShop_;
		BusyCamp camp = new();
		// Puts the shop's world back, so that the save doesn't get whatever BusyCamp leaves there.
		Hub.worldShop_ = shop;
		for (int i = 0; i < 4 * BusyCamp.HOUR; i++)
			camp.Step();
		Hub.SaveGame(false);
		return RecordStore.ReadRecord(AppData.RS_SYSTEM, RECORD);
	}

	private void Play()
	{
		CampStage stage = new();
		Hub.frmGame_ = stage;
		FormManager.GetInstance().ChangeCurrentForm(stage, false);
		game_.Machine.Step(2);
		stage.Steps = BusyCamp.HOUR;
		game_.Machine.Step();
	}
}
