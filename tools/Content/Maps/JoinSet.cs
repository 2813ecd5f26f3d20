/*
 * Holds the frame that joined models show for each pattern of neighbours, and passes through a
 * Transfer as a list of only those patterns that have a frame.
 */
using System.Linq;
using zorva.framework.map.data;

namespace Content.Maps;

/// <summary>Models that join each other.</summary>
internal sealed class JoinSet
{
	/// <summary>Number of patterns in which neighbours can join.</summary>
	public const int PATTERNS = 49;

	public int Id { get; set; }
	public string Name { get; set; } = "";
	public int[] Models { get; set; } = [];

	/// <summary>By pattern; -1 for none.</summary>
	public int[] Frames { get; private set; } = [.. Enumerable.Repeat(NONE, PATTERNS)];

	public static JoinSet Take(Transfer file, JoinSet? set)
	{
		set ??= new JoinSet();
		set.Id = file.Int(set.Id);
		set.Name = file.Text(set.Name);
		set.Models = file.List(set.Models, file.Int);
		(int Pattern, int Frame)[] frames = [.. set.Frames.Index().Where(frame => frame.Item != NONE)];
		// Files name a pattern by its key, not by its index in Frames, so the index becomes a key
		// on the way out and the answer an index again.
		frames = file.List(frames, frame => (
			MergeChipSet.GetIdFromKey(file.Int(MergeChipSet.GetKeyFromId(frame.Pattern))), file.Int(frame.Frame)));
		foreach ((int pattern, int frame) in frames.Where(frame => frame.Pattern != NONE))
			set.Frames[pattern] = frame;
		return set;
	}
}
