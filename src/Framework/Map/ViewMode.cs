using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map;

/// <summary>How the cells of a map lie on the screen.</summary>
public class ViewMode
{
	// Only kept in the records of maps.
	private int upperSideX_;
	private int upperSideWidth_;

	private Point offset_;

	public enum Modes
	{
		Isometric = 0,
		Diagonal = 1,
		Top = 2,
	}

	public Modes Mode { get; set; }

	/// <summary>The size of a cell's picture.</summary>
	public Size ChipSize { get; set; }

	/// <summary>From a cell to the next of its row.</summary>
	public Point XStep { get; set; }

	/// <summary>From a cell to the next of its column.</summary>
	public Point YStep { get; set; }

	/// <summary>Added to a point of the screen before its cell is looked for.</summary>
	public Point Offset => offset_;

	/// <summary>Diamonds: rows go right and down, columns left and down.</summary>
	public static ViewMode MakeIsometricView(Size chipSize, int chipPadding)
	{
		int x = chipSize.Width / 2 + 2 * chipPadding;
		int y = (chipSize.Height + 1) / 2 + chipPadding;
		return new ViewMode
		{
			Mode = Modes.Isometric,
			ChipSize = chipSize,
			XStep = new Point(x, y, 0),
			YStep = new Point(-x, y, 0),
		};
	}

	/// <summary>Rows go right, columns down and aside.</summary>
	/// <param name="upperSideX">How far a cell's upper side lies to the right of the lower one; 0 for all that is left.</param>
	public static ViewMode MakeDiagonalView(Size chipSize, int upperSideX, int upperSideWidth)
	{
		int x = upperSideX != 0 ? -upperSideX : chipSize.Width - upperSideWidth;
		return new ViewMode
		{
			Mode = Modes.Diagonal,
			ChipSize = chipSize,
			XStep = new Point(upperSideWidth, 0, 0),
			YStep = new Point(x, chipSize.Height, 0),
			offset_ = new Point(x < 0 ? x : 0, 0, 0),
		};
	}

	/// <summary>Rectangles, which are a diagonal view without the slant.</summary>
	public static ViewMode MakeTopView(Size chipSize) => new()
	{
		Mode = Modes.Diagonal,
		ChipSize = chipSize,
		XStep = new Point(chipSize.Width, 0, 0),
		YStep = new Point(0, chipSize.Height, 0),
	};

	public void Serialize(OutputStream stream)
	{
		StreamUtil.WriteInt(stream, (int)Mode);
		StreamUtil.WriteSize(stream, ChipSize);
		StreamUtil.WriteInt(stream, upperSideX_);
		StreamUtil.WriteInt(stream, upperSideWidth_);
		StreamUtil.WritePoint(stream, offset_);
		StreamUtil.WritePoint(stream, XStep);
		StreamUtil.WritePoint(stream, YStep);
	}

	public void Deserialize(InputStream stream)
	{
		Mode = (Modes)StreamUtil.ReadInt(stream);
		ChipSize = StreamUtil.ReadSize(stream);
		upperSideX_ = StreamUtil.ReadInt(stream);
		upperSideWidth_ = StreamUtil.ReadInt(stream);
		offset_ = StreamUtil.ReadPoint(stream);
		XStep = StreamUtil.ReadPoint(stream);
		YStep = StreamUtil.ReadPoint(stream);
	}
}
