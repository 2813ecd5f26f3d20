using System.Collections.Generic;
using R;
using ui;
using zorva.framework.util;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace form;

/// <summary>What stands in a cell of the build window.</summary>
internal abstract class BuildEntry
{
	public abstract string Name { get; }

	/// <summary>-1 for what has no price.</summary>
	public virtual int Price => -1;

	/// <summary>Pairs of a kind of points for research, and how many it takes; null for none.</summary>
	public virtual List<int[]> Points => null;
	public virtual bool IsNew => false;

	/// <summary>Has it a window that tells more about it?</summary>
	public virtual bool HasDetails => true;

	/// <param name="alike">All entries of this class. The window's pages are about them.</param>
	public virtual SubForm MakeDetails(BuildEntry[] alike) => null;

	/// <summary>The player wants it.</summary>
	/// <param name="form">The build window.</param>
	public abstract void Choose(SubForm form);

	public abstract void Draw(Graphics g, Rect cell);

	/// <summary>Draws how many the player has left.</summary>
	protected static void DrawStock(Graphics g, Rect cell, int stock) => GraphicsUtil.DrawNumImage(
		g, stock > 0 ? Num.NumBlue : Num.NumRed, GUtil.NUM_MUL, stock, "", cell.Right - 3, cell.Y + 3, 0, Graphics.ANCHOR_RIGHT);
}
