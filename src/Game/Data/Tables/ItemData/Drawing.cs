using R;
using zorva.vessa.ui;

namespace data;

// Its icon.
public partial class ItemData
{
	public const int ICON_W = 40;
	public const int ICON_H = 40;

	// Two icons of the items stand for other things: points, and an achievement.
	public const int ICON_POINT = 9;
	public const int ICON_ZISSEKI = 12;

	private Seb Icons => type_ switch
	{
		TYPE_SYOUHI or TYPE_ITTEI_KIKAN => Com.IconItem,
		TYPE_CAMP_DOUGU => Body.Item000,
		_ => Body.IconItem,
	};

	/// <param name="scale">In percent.</param>
	public void Draw(Graphics g, float x, float y, float scale)
	{
		g.PushMatrix(Matrix.ScaleTemporary(scale / 100, scale / 100, 0, 0));
		Icons.Draw(g, x, y, icon_, -1);
		g.PopMatrix();
	}

	/// <summary>A harvest may have no icon.</summary>
	public void DrawAnchor(Graphics g, float x, float y, int anchor)
	{
		if (icon_ != -1 || type_ is TYPE_CAMP_DOUGU or TYPE_SYOUHI or TYPE_ITTEI_KIKAN)
			Icons.DrawAnchor(g, x, y, icon_, anchor);
	}

	/// <summary>The pictures of tools stand on their origin as they are.</summary>
	public void DrawBottomCenter(Graphics g, float x, float y)
	{
		if (type_ == TYPE_CAMP_DOUGU)
			Icons.Draw(g, x, y, icon_, -1);
		else
			DrawAnchor(g, x, y, Graphics.ANCHOR_BOTTOM | Graphics.ANCHOR_CENTER);
	}
}
