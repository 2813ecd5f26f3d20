using data;
using game;

namespace map.effect;

// What comes with it.
public partial class MyEffectShop
{
	/// <summary>Frames from the price of one purchase to the next.</summary>
	private const int PURCHASE_INTERVAL = 4;

	/// <summary>The frame in which goods get their experience.</summary>
	private const int EXP_FRAME = 10;

	/// <summary>How long it shows that goods have reached another level.</summary>
	private const int LEVEL_UP_TIME = 16;

	/// <summary>Frames for which that still shows.</summary>
	private int levelUpFrames_;

	/// <summary>The customer who pays; null if he has gone.</summary>
	private Human2 Customer => World.GetObject(Option[2]) as Human2;

	protected override void Gain()
	{
		if (Type == Types.Money2)
			CheckOut();
		else if (Type == Types.Exp)
			Learn();
	}

	private void CheckOut()
	{
		int index = (Time - 1) / PURCHASE_INTERVAL;
		if ((Time - 1) % PURCHASE_INTERVAL != 0 || Customer is not { } customer || index >= customer.kago_.Count)
			return;
		Character.Kounyuu purchase = customer.kago_[index];
		if (!main.MyConfig.PICK)
			Book((long)purchase.money_ * purchase.num_);
		else if (customer.Visit is { ModelId: ChipModel.ID_REGI } register)
		{
			int shown = register.AddVisibleTip(purchase.GetTakings());
			purchase.shelf_?.AddSales(shown);
		}
		else
			Book(purchase.GetTakings());
	}

	private static void Book(long money)
	{
		apdat_.AddMoney(money);
		apdat_.AddUriage(money);
	}

	private void Learn()
	{
		if (levelUpFrames_ > 0)
			levelUpFrames_--;
		if (Time != EXP_FRAME)
			return;
		UrimonoData goods = UrimonoData.data[(int)Option[2]];
		int level = goods.Level;
		goods.AddExp((int)Option[3]);
		if (goods.Level <= level)
			return;
		apdat_.mapShop_.ClearCacheValue();
		levelUpFrames_ = LEVEL_UP_TIME;
		apdat_.TellOfBetterGoods(goods);
	}
}
