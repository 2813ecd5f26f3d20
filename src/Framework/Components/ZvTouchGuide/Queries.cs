using System;

namespace zorva.framework.component;

// Whoever draws something that a hint may belong to asks for it in every frame. Nothing has the id -1.
public partial class ZvTouchGuide
{
	private TouchGuideItem Shown => items_.Find(static item => item.Show);

	public bool IsShow(int id) => Exists(true, id);

	/// <param name="arg">One of its arguments.</param>
	public bool IsShow(int id, int arg) => Exists(true, id, arg);

	public bool IsShow(int id, int[] args) => Exists(true, id, null, args ?? []);

	/// <summary>Is a hint of one of these ids shown?</summary>
	public bool IsShow(int[] ids) => Shown is { Id: not NONE } shown && Array.IndexOf(ids, shown.Id) >= 0;

	/// <summary>Is there such a hint, shown or not?</summary>
	public bool IsExist(int id) => Exists(false, id);

	/// <inheritdoc cref="IsExist(int)"/>
	/// <param name="arg">One of its arguments.</param>
	public bool IsExist(int id, int arg) => Exists(false, id, arg);

	/// <inheritdoc cref="IsExist(int)"/>
	public bool IsExist(int id, int[] args) => Exists(false, id, null, args ?? []);

	/// <summary>Is there a hint of one of these ids, shown or not?</summary>
	public bool IsExist(int[] ids) => Array.Exists(ids, IsExist);

	/// <summary>Has the id of the hint that is shown one of these bits?</summary>
	public bool IsShowFlag(int flag) => FindShown(flag) != null;

	/// <inheritdoc cref="IsShowFlag(int)"/>
	/// <param name="arg">One of the hint's arguments.</param>
	public bool IsShowFlag(int flag, int arg) => FindShown(flag)?.Has(arg) ?? false;

	/// <inheritdoc cref="IsShowFlag(int)"/>
	/// <param name="args">The hint's arguments.</param>
	public bool IsShowFlag(int flag, int[] args) => FindShown(flag)?.Has(args) ?? false;

	/// <summary>-1 while none is shown.</summary>
	public int GetShowId() => Shown?.Id ?? NONE;

	/// <summary>Null while none is shown.</summary>
	public int[] GetShowArgs() => Shown?.Args;

	/// <summary>The arguments of the oldest hint of this id; null if there is none.</summary>
	public int[] GetArgs(int id) => items_.Find(item => item.Id == id)?.Args;

	/// <summary>The ids of all hints, from old to new.</summary>
	public int[] GetList() => [.. items_.ConvertAll(static item => item.Id)];

	/// <param name="shown">Does only the one count that is shown?</param>
	/// <param name="arg">One of its arguments; null if they don't matter.</param>
	/// <param name="args">All its arguments; null if they don't matter.</param>
	private bool Exists(bool shown, int id, int? arg = null, int[] args = null)
	{
		foreach (TouchGuideItem item in items_)
		{
			if (item.Id == id && id != NONE && (item.Show || !shown)
				&& (arg is not { } one || item.Has(one)) && (args == null || item.Has(args)))
				return true;
		}
		return false;
	}

	private TouchGuideItem FindShown(int flag) => Shown is { } shown && (GetData(shown.Id)?.Flag & flag) is not (null or 0) ? shown : null;
}
