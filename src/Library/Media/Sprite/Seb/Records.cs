using System;
using System.Linq;

namespace zorva.vessa.ui;

// What each layer shows in a frame: a record of SP_END values. Records and the arrays that they come in are used again by the
// next call, so who keeps one copies it. Drawing uses the "local" ones, and leaves the others as they are.
public partial class Seb
{
	private WorkValue works_;
	private WorkValue localWorks_;

	/// <summary>For each layer, the records that were asked for last, the newest first; or null.</summary>
	private (int FrameNo, int[] Sprite)[][] cache_;

	/// <summary>What every layer shows in a frame.</summary>
	public Sprite[] this[int frameNo] => Get(frameNo);

	/// <summary>What a layer shows in a frame.</summary>
	public Sprite this[int frameNo, int lineNo] => Get(frameNo, lineNo);

	private WorkValue Works => works_ ??= new WorkValue(GetLayersNum());

	private WorkValue LocalWorks => localWorks_ ??= new WorkValue(GetLayersNum());

	/// <summary>What a layer shows in a frame, or null for nothing.</summary>
	public int[] GetSprite(int frameNo, int lineNo) => Find(frameNo, lineNo, Works);

	/// <inheritdoc cref="GetSprite"/>
	public int[] GetSpriteLocal(int frameNo, int lineNo) => Find(frameNo, lineNo, LocalWorks);

	/// <summary>What every layer shows in a frame, null for nothing.</summary>
	public int[][] GetSprites(int frameNo) => Find(frameNo, Works);

	/// <inheritdoc cref="GetSprites"/>
	public int[][] GetSpritesLocal(int frameNo) => Find(frameNo, LocalWorks);

	public Sprite[] Get(int frameNo)
	{
		for (int layer = 0; layer < GetLayersNum(); layer++)
			Works.Sprites[layer] = Get(frameNo, layer);
		return Works.Sprites;
	}

	public Sprite Get(int frameNo, int lineNo) => GetSprite(frameNo, lineNo);

	/// <summary>Keeps the records of each layer that were asked for last. Comes after loading.</summary>
	/// <param name="size">How many.</param>
	public void SetCacheSize(int size)
	{
		cache_ = new (int, int[])[GetLayersNum()][];
		for (int layer = 0; layer < cache_.Length; layer++)
		{
			cache_[layer] = new (int, int[])[size];
			foreach (ref (int FrameNo, int[] Sprite) slot in cache_[layer].AsSpan())
				slot.Sprite = new int[SP_END];
		}
		ClearCache();
	}

	private void ClearCache()
	{
		foreach (var slots in cache_ ?? [])
			foreach (ref (int FrameNo, int[] Sprite) slot in slots.AsSpan())
				slot.FrameNo = -1;
	}

	private int[][] Find(int frameNo, WorkValue works)
	{
		for (int layer = 0; layer < GetLayersNum(); layer++)
			works.Result[layer] = Find(frameNo, layer, works);
		return works.Result;
	}

	private int[] Find(int frameNo, int lineNo, WorkValue works)
	{
		if (frameNo < 0 || lineNo < 0 || lineNo >= GetLayersNum())
			return null;
		if (cache_ == null)
			return Read(frameNo, lineNo, works.Records[lineNo]);
		Span<(int FrameNo, int[] Sprite)> slots = cache_[lineNo];
		int at = 0;
		while (at < slots.Length - 1 && slots[at].FrameNo != frameNo)
			at++;
		int[] sprite = slots[at].Sprite;
		if (slots[at].FrameNo != frameNo && Read(frameNo, lineNo, sprite) == null)
			return null;
		slots[..at].CopyTo(slots[1..]);
		slots[0] = (frameNo, sprite);
		return sprite;
	}

	private int[] Read(int frameNo, int lineNo, int[] sprite) =>
		Data.Find(frameNo % FLIP, lineNo, IsFlipFrame(frameNo) != flipHorizontal_, flipVertical_, sprite) ? sprite : null;

	/// <summary>What the results for a number of layers are put into.</summary>
	private sealed class WorkValue(int layers)
	{
		public readonly int[][] Records = [.. Enumerable.Range(0, layers).Select(_ => new int[SP_END])];
		public readonly int[][] Result = new int[layers][];
		public readonly Sprite[] Sprites = new Sprite[layers];
	}
}
