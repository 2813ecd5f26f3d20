using System.Collections.Generic;
using java.io;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.component;

/// <summary>
/// The hints that ask the player to touch something. One is shown at a time: whoever draws what it belongs to asks for it. It
/// stays until it is removed, unless a hint of priority comes.
/// </summary>
public partial class ZvTouchGuide
{
	/// <summary>What the game says of each id.</summary>
	private static readonly Dictionary<int, Data> data_ = [];

	/// <summary>From old to new.</summary>
	private readonly List<TouchGuideItem> items_ = [];
	private int makeCount_;

	/// <summary>The frame in which a hint was drawn last.</summary>
	private int showFrames_;

	/// <param name="Flag">Bits of the game's own, such as on which screens the hint appears.</param>
	public sealed record Data(int Id, int Flag);

	/// <returns>The id.</returns>
	public static int Regist(int id, int flag)
	{
		data_.TryAdd(id, new Data(id, flag));
		return id;
	}

	/// <summary>Null for an id that wasn't registered.</summary>
	public static Data GetData(int id) => data_.GetValueOrDefault(id);

	/// <summary>Adds a hint, unless there is the same already.</summary>
	/// <param name="id">What the player shall touch.</param>
	/// <param name="args">Tell apart hints of the same id.</param>
	/// <param name="prioritize">Shall it go before those that don't, even if one of them is shown already?</param>
	public void Add(int id, int[] args = null, bool prioritize = false)
	{
		if (items_.Exists(item => item.Id == id && item.Has(args)))
			return;
		items_.Add(new TouchGuideItem(id, args ?? [], prioritize, makeCount_++));
		UpdateVisibility();
	}

	public void Remove(int id)
	{
		items_.RemoveAll(item => item.Id == id);
		UpdateVisibility();
	}

	/// <param name="arg">One of its arguments.</param>
	public void Remove(int id, int arg)
	{
		items_.RemoveAll(item => item.Id == id && item.Has(arg));
		UpdateVisibility();
	}

	public void Remove(int id, int[] args)
	{
		items_.RemoveAll(item => item.Id == id && item.Has(args));
		UpdateVisibility();
	}

	/// <summary>Forgets hints that make no sense any more, and chooses the one that is shown.</summary>
	public void UpdateVisibility()
	{
		TouchGuideItem best = null;
		TouchGuideItem shown = null;
		for (int i = 0; i < items_.Count; i++)
		{
			TouchGuideItem item = items_[i];
			if (!IsAlive(item.Id, item.Args))
			{
				items_.RemoveAt(i--);
				continue;
			}
			if (item.Show)
				shown = item;
			if (best == null || (item.Prioritize, item.Count).CompareTo((best.Prioritize, best.Count)) > 0)
				best = item;
		}
		if (best == null || shown != null && (shown.Prioritize || !best.Prioritize))
			return;
		if (shown != null)
			shown.Show = false;
		best.Show = true;
	}

	/// <summary>Draws the hint.</summary>
	/// <param name="x">The middle of what shall be touched.</param>
	/// <param name="y">The middle of what shall be touched.</param>
	public virtual void DrawTouchGuide(Graphics g, int x, int y)
	{
		showFrames_ = IApplication.TotalFrames;
		R.Framework.Component.TouchGuide.Draw(g, x, y, showFrames_, -1);
	}

	public virtual void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, makeCount_);
		StreamUtil.WriteInt(stream, showFrames_);
		StreamUtil.WriteInt(stream, items_.Count);
		foreach (TouchGuideItem item in items_)
		{
			StreamUtil.WriteInt(stream, item.Id);
			StreamUtil.WriteBoolean(stream, item.Show);
			StreamUtil.WriteInt(stream, item.Count);
			StreamUtil.WriteArray(stream, item.Args, 4);
			StreamUtil.WriteBoolean(stream, item.Prioritize);
		}
	}

	public virtual void Deserialize(InputStream stream)
	{
		makeCount_ = StreamUtil.ReadInt(stream);
		showFrames_ = StreamUtil.ReadInt(stream);
		items_.Clear();
		for (int n = StreamUtil.ReadInt(stream); n > 0; n--)
		{
			int id = StreamUtil.ReadInt(stream);
			bool show = StreamUtil.ReadBoolean(stream);
			int count = StreamUtil.ReadInt(stream);
			int[] args = StreamUtil.ReadArray<int[]>(stream, 4);
			items_.Add(new TouchGuideItem(id, args ?? [], StreamUtil.ReadBoolean(stream), count) { Show = show });
		}
	}

	/// <summary>Does a hint still make sense?</summary>
	protected virtual bool IsAlive(int id, int[] args) => true;
}
