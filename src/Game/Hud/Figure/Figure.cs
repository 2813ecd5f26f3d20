using data;
using R;
using zorva.vessa.ui;
using static ui.AppDraw;

namespace ui;

/// <summary>Puts a person or an animal together, layer by layer. The values are those of <see cref="DrawCharacter"/>.</summary>
internal ref struct Figure(Graphics g, Pose pose, float x, float y)
{
	/// <summary>From one picture to the next.</summary>
	private const float DEPTH_STEP = 0.01f;

	/// <summary>So many more steps lie before the hat and the layers in front of it.</summary>
	private const int HAT_GAP = 5;

	/// <summary>The first frame that shows an item as it is carried.</summary>
	private const int CARRIED = 10;

	/// <summary>The layer that is drawn, with this figure's picture and place.</summary>
	private static readonly int[] layer_ = new int[Seb.SP_END];

	private int pictures_;

	public BoushiData Hat { get; init; }
	public KabanData Bag { get; init; }
	public int Dish { get; init; }
	public ItemData Item { get; init; }
	public float Depth { get; init; }
	public int Basket { get; init; }
	public int Light { get; init; }

	private readonly Character Chara => pose.Chara;

	/// <summary>For speed, people go without hats and bags.</summary>
	private readonly bool IsDressed =>
		Chara.type_ != Character.TYPE_CHARACTER || Chara.id_ == Character.ID_MANEKIN || S.Current == null || S.Quality == 1;

	public void Draw()
	{
		Seb animation = Chara.GetResource().seb[pose.Seb];
		for (int layer = 0; layer < animation.GetLayersNum(); layer++)
		{
			if (animation.GetSprite(pose.Frame, layer) is not { } sprite || sprite[Seb.SP_TEX_ID] < 0 || !Has(layer))
				continue;
			sprite.CopyTo(layer_, 0);
			// Everybody is painted looking left.
			(int dx, int dy) = pose.GetOffset(layer, looksLeft: sprite[Seb.SP_REVERS_U] == 0);
			layer_[Seb.SP_TRANS_X] += dx;
			layer_[Seb.SP_TRANS_Y] += dy;
			if (layer == LAY_BODY)
				DrawBasket(behind: true);
			DrawLayer(animation, layer);
			if (layer == LAY_BODY)
				DrawBasket(behind: false);
		}
	}

	private readonly bool Has(int layer) => pose.Shows(layer) && layer switch
	{
		LAY_ICON_OKU or LAY_ICON_TEMAE => Item != null || Dish != -1,
		LAY_KABAN_OKU or LAY_KABAN_TEMAE => Bag is { imgId_: not -1 } && IsDressed,
		LAY_BOUSHI => Hat is { imgId_: not -1 } && IsDressed,
		_ => true,
	};

	private void DrawLayer(Seb animation, int layer)
	{
		NextDepth(layer >= LAY_BOUSHI ? HAT_GAP : 0);
		switch (layer)
		{
			case LAY_ICON_OKU or LAY_ICON_TEMAE:
				DrawCarried();
				break;
			case LAY_KABAN_OKU or LAY_KABAN_TEMAE:
				DrawWith(animation, BodyKaban.img, Bag.imgId_);
				break;
			case LAY_BOUSHI:
				DrawWith(animation, BodyBoushi.img, Hat.imgId_);
				break;
			case LAY_BODY when Chara.id_ == Character.ID_MANEKIN:
				Com.Mannequin.Draw(g, x - 1, y, 0, -1);
				break;
			case LAY_BODY or LAY_BODY2:
				DrawWith(animation, animation.img, Chara.Body);
				break;
			default:
				animation.Draw(g, x, y, animation.img, layer_);
				break;
		}
	}

	/// <summary>All bodies have the same layout, as have all hats and all bags: the layer fits any of them.</summary>
	private readonly void DrawWith(Seb animation, Image[] pictures, int picture)
	{
		layer_[Seb.SP_TEX_ID] = picture;
		animation.Draw(g, x, y, pictures, layer_);
	}

	/// <summary>The layer only marks the place.</summary>
	private readonly void DrawCarried()
	{
		Seb carried = Item != null ? Body.Item000 : Body.RyouriIcon000;
		carried.SetOffset(layer_[Seb.SP_TRANS_X], layer_[Seb.SP_TRANS_Y]);
		g.SetFlipMode(layer_[Seb.SP_REVERS_U] * Graphics.FLIP_HORIZONTAL + layer_[Seb.SP_REVERS_V] * Graphics.FLIP_VERTICAL);
		if (Item != null)
			carried.Draw(g, x, y, Item.icon_ + CARRIED, -1);
		else
			carried.DrawFrame(g, x, y, Body.img, Dish, 0);
		g.SetFlipMode(Graphics.FLIP_NONE);
		carried.ClearOffset();
	}

	private void DrawBasket(bool behind)
	{
		if (Basket == -1 || !pose.Holds(Basket, behind, out int frame, out int dx, out int dy))
			return;
		NextDepth(0);
		if (Light != -1)
			g.PopBlendMode();
		Seb basket = Body.seb[Basket];
		basket.SetOffset(dx, dy);
		basket.Draw(g, x, y, frame, -1);
		basket.ClearOffset();
		if (Light != -1)
			g.PushBlendMode(Graphics.BLEND_LIGHT, Light);
	}

	private void NextDepth(int gap)
	{
		if (!float.IsNaN(Depth))
			g.SetDepth(Depth + DEPTH_STEP * (pictures_ + gap));
		pictures_++;
	}
}
