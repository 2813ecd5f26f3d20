using System;
using System.Collections.Generic;
using System.Linq;
using zorva.vessa.ui;

namespace Content.Sprites;

/// <summary>
/// Turns the steps of a layer into keys and back. A layer glides from key to key and ends with its last one, so a step that stays
/// in its place needs a second key where it ends.
/// </summary>
internal static class Timeline
{
	/// <param name="frames">Length of the sprite: the last step lasts until then.</param>
	public static int[][] ToKeys(IReadOnlyList<Step> steps, int frames)
	{
		List<int[]> keys = [];
		int frame = 0;
		for (int i = 0; i < steps.Count; i++)
		{
			bool last = i == steps.Count - 1;
			int end = last ? frames : frame + steps[i].Frames;
			keys.Add(steps[i].ToKey(frame));
			if (end - frame > 1 && (last || !steps[i].Glide && (steps[i].X, steps[i].Y) != (steps[i + 1].X, steps[i + 1].Y)))
				keys.Add(steps[i].ToKey(end - 1));
			frame = end;
		}
		return [.. keys];
	}

	/// <param name="toStep">Makes a step of one frame.</param>
	public static List<Step> ToSteps(int[][] keys, Func<int[], Step> toStep)
	{
		List<Step> steps = [];
		if (keys.Length > 0 && keys[0][Seb.SP_FRAME_NO] > 0)
			steps.Add(Step.Nothing with { Frames = keys[0][Seb.SP_FRAME_NO] });
		for (int i = 0; i < keys.Length; i++)
		{
			int first = i;
			while (i + 1 < keys.Length && IsSame(keys[i], keys[i + 1]))
				i++;
			int start = keys[first][Seb.SP_FRAME_NO];
			int end = keys[i][Seb.SP_FRAME_NO];
			int next = i + 1 < keys.Length ? keys[i + 1][Seb.SP_FRAME_NO] : end + 1;
			bool glide = next - end > 1 && !IsAt(keys[i], keys[i + 1]);
			Step step = toStep(keys[first]);
			if (glide && end > start)
				steps.Add(step with { Frames = end - start });
			steps.Add(step with { Frames = next - (glide ? end : start), Glide = glide });
		}
		return steps;
	}

	private static bool IsSame(int[] a, int[] b) => a.AsSpan(Seb.SP_TEX_ID).SequenceEqual(b.AsSpan(Seb.SP_TEX_ID));

	private static bool IsAt(int[] a, int[] b) =>
		(a[Seb.SP_TRANS_X], a[Seb.SP_TRANS_Y]) == (b[Seb.SP_TRANS_X], b[Seb.SP_TRANS_Y]);
}
