/*
 * Saves the map's plots, homes, groups and the state of an invitation, and restores them. Writing
 * and reading go through the same fields in the same order, with nothing in the stream to mark
 * them, so a change to one side needs the same change to the other. Table rows are stored as ids,
 * and a plot as its place in its list, with -1 for none. What needs other objects of the world
 * waits for Resume, which runs as a final step of loading.
 */
using System.Collections.Generic;
using System.Linq;
using data;
using game;
using java.io;
using zorva.framework.data;
using zorva.framework.world.objects;
using zorva.vessa.util;

namespace map;

// How it is saved, beside its cells and facilities. What the tables have lost since then is left out.
public partial class GameMap
{
	public override void OnSerialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, PurchaseLotCount);
		StreamUtil.WriteBoolean(stream, SkipFrameNight);
		StreamUtil.WriteInt(stream, KukakuList.Count);
		foreach (Kukaku plot in KukakuList)
			plot.Serialize(stream);
		StreamUtil.WriteInt(stream, HomeList.Count);
		foreach (Home home in HomeList)
			home.Serialize(stream);
		StreamUtil.WriteInt(stream, HumanGroupList.Count);
		foreach (HumanGroup group in HumanGroupList)
			group.Serialize(stream);
		StreamUtil.WriteInt(stream, syoutaiManth_);
		StreamUtil.WriteInt(stream, syoutaiManzoku_);
		StreamUtil.WriteInt(stream, syoutai_?.id_ ?? -1);
		StreamUtil.WriteInt(stream, KukakuList.IndexOf(syoutaiKukaku_));
		StreamUtil.WriteLong(stream, WorldObject.GetId(syoutaiHuman_));
		WriteRows(stream, syoutaiSentakushi_);
		WriteRows(stream, syoutaiChipModel_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		PurchaseLotCount = StreamUtil.ReadInt(stream);
		SkipFrameNight = StreamUtil.ReadBoolean(stream);
		KukakuList = ReadList(stream, static (Kukaku plot, InputStream s) => plot.Deserialize(s));
		// Items find their home again by its index in this list, so no entry may be dropped or
		// moved here.
		HomeList = ReadList(stream, static (Home home, InputStream s) => home.Deserialize(s));
		HumanGroupList = ReadList(stream, static (HumanGroup group, InputStream s) => group.Deserialize(s));
		syoutaiManth_ = StreamUtil.ReadInt(stream);
		syoutaiManzoku_ = StreamUtil.ReadInt(stream);
		// The raw id is kept because a null row alone can't tell an invitation whose row is gone
		// from none at all.
		int invitation = StreamUtil.ReadInt(stream);
		syoutai_ = SyoutaiData.Find(invitation);
		// Has to come before lost plots are removed, since the index counts them too: with plots 0
		// to 2 and 2 saved, dropping plot 0 first would leave nothing at 2. An index of -1 gives
		// null.
		syoutaiKukaku_ = KukakuList.ElementAtOrDefault(StreamUtil.ReadInt(stream));
		long guest = StreamUtil.ReadLong(stream);
		syoutaiSentakushi_ = ReadRows<SyoutaiSentakushiData>(stream);
		syoutaiChipModel_ = ReadRows<ChipModel>(stream);
		// Without the guest's site there is no invitation.
		if (syoutaiKukaku_ != null && IsLost(syoutaiKukaku_))
			syoutai_ = null;
		KukakuList.RemoveAll(IsLost);
		StreamUtil.AddFinalDeserialize(() => Resume(guest, invitation != -1));
	}

	/// <summary>Has the table lost its kind, or does it lie where no cells are?</summary>
	private bool IsLost(Kukaku plot) => plot.data_ == null || !CheckDataRange(plot.Right, plot.Bottom) || !CheckDataRange(plot.Left, plot.Top);

	private static void WriteRows<T>(OutputStream stream, List<T> rows)
		where T : BaseData
	{
		StreamUtil.WriteInt(stream, rows.Count);
		foreach (T row in rows)
			StreamUtil.WriteInt(stream, row.id_);
	}

	/// <summary>
	/// An id without a row is still read, so what follows in the stream stays aligned; the result
	/// may be shorter than the saved count.
	/// </summary>
	private static List<T> ReadRows<T>(InputStream stream)
		where T : BaseData<T>, new()
	{
		List<T> rows = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
			if (BaseData<T>.Find(StreamUtil.ReadInt(stream)) is { } row)
				rows.Add(row);
		return rows;
	}

	private static List<T> ReadList<T>(InputStream stream, System.Action<T, InputStream> read)
		where T : new()
	{
		List<T> list = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			T entry = new();
			read(entry, stream);
			list.Add(entry);
		}
		return list;
	}

	/// <summary>Comes when the whole game was read, and the map set up.</summary>
	private void Resume(long guest, bool invited)
	{
		syoutaiHuman_ = World.GetObject(guest) as Human;
		ClearCacheValue();
		foreach (Building b in buildings_)
			b.UpdateCombinations(false, true);
		UpdateWay();
		// Values are worked out again with the renewed combinations and ways, before the list for
		// visits is sorted by popularity.
		ClearCacheValue();
		ListForVisits();
		if (!invited || syoutai_ is { state_: not SyoutaiData.STATE_CLEAR })
			return;
		// Reached when an invitation was saved but its row or plot is lost, or its state is
		// STATE_CLEAR.
		EndInvitation();
		syoutaiManzoku_ = 0;
	}
}
