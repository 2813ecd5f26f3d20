using System;
using System.Collections.Generic;
using game;
using savedata;
using zorva.framework.data;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace data;

/// <summary>What a visitor does somewhere: sitting, fishing, flying a kite.</summary>
public class VisitAnimeData : FindableData<VisitAnimeData>
{
	// Where it leads on to: nowhere, to a model, or to any of a group.
	public const int PARAMTYPE_NASHI = -1;
	public const int PARAMTYPE_MODEL = 0;
	public const int PARAMTYPE_GROUP = 1;

	// Catching insects, and fishing.
	public const int ID_MUSHITORI = 24;
	public const int ID_TSURI = 25;
	public const int ID_OYOGU = 10;

	// What would become of goods in Syouhin.STATE_CONTINUE: used up, or good for more.
	public const int FLAG_USED = 2;
	public const int FLAG_CONTINUE = 8;

	/// <summary>Means nothing.</summary>
	public const int FLAG_NARABERU = 4;

	/// <summary>It takes water beside the cell.</summary>
	public const int FLAG_SYUUI_MIZU = 16;

	// When it is done: in the morning, by day, in the evening, at night. Without any of these, at all times.
	public const int FLAG_ASA = 32;
	public const int FLAG_HIRU = 64;
	public const int FLAG_YUUGATA = 128;
	public const int FLAG_YORU = 256;

	/// <summary>Only for who owns the goods for it.</summary>
	public const int FLAG_KOUNYUU_CHECK = 1024;

	/// <summary>
	/// How it is done on the ground: the number of a pastime (<c>HumanTask</c>), which is 89 where an animation is enough. Facilities don't
	/// ask.
	/// </summary>
	public int humanTaskId_;

	/// <summary>The animation of whoever does it; some pastimes have their own.</summary>
	public int sebChara_;

	/// <summary>The largest group that does it; -1 for any.</summary>
	public int max_;
	public int icon_;

	/// <summary>What they may say, unless a facility where they do it has words of its own.</summary>
	[Balloons]
	public int[] fukidashi_;

	// Where it leads on to.
	public int nextType_;
	public int nextId_;

	// The points of each kind that it may yield.
	public int kenkyuuPt0_;
	public int kenkyuuPt1_;
	public int kenkyuuPt2_;
	public int kenkyuuPt3_;

	public override DataFormat GetFormat() => new("visit_anime.txt", DataLoad.FieldOrder, SaveData.SAVEB_VISIT_ANIME, []);

	/// <summary>Does it lead on to this model?</summary>
	public bool CheckNextChipModel(ChipModel model) => model.Matches(nextType_, nextId_);

	/// <summary>The task of whoever does it.</summary>
	public Id GetHumanTaskId() => HumanTask.FindPastime(humanTaskId_)?.Id ?? HumanTask.ID_IDLE;

	/// <summary>The points that it may yield, as pairs of a kind and a number.</summary>
	public List<int[]> GetKenkyuuPt() => Points.Pair(kenkyuuPt0_, kenkyuuPt1_, kenkyuuPt2_, kenkyuuPt3_);

	/// <summary>Draws somebody who does it.</summary>
	[Obsolete("Nothing in the game calls this.")]
	public void DrawIcon(Graphics g, Rect rect, int frame)
	{
		const int MARGIN = 2;
		g.ClipRect(rect.X + MARGIN, rect.Y + MARGIN, rect.Width - 2 * MARGIN, rect.Height - 2 * MARGIN, true);
		int seb = SebSet<BodySet>.GetSeb(sebChara_, Dir.RIGHT);
		Character.GetDefaultCharacter().Draw(g, rect.X + rect.Width / 2, rect.Y + rect.Height - MARGIN, seb, frame, -1, -1);
		g.PopClip();
	}
}
