using data;
using main;
using map.effect;
using ui;
using zorva.vessa.type;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace map;

// What the shop has taken lies at its facilities until the player collects it.
public partial class Building
{
	public const int TIP_AMOUNT_MAX = 3;

	/// <summary>The percentage of the most it can take at which a shelf shows its coins.</summary>
	public const int TIP_RATIO = 50;

	/// <summary>The tones on which coins fall one after the other. They suit the camp's music and that of its fever.</summary>
	private static readonly float[] COIN_PITCHES = [1, 9 / 8f, 4 / 3f];

	/// <summary>From its balloon to the sum that rises from it.</summary>
	private const int SUM_HEIGHT = 26;

	// What the register takes when all is sold, and the frame in which that was found.
	private static int registerTipMax_;
	private static int registerTipMaxFrame_ = -1;

	/// <summary>Which of the tones comes next.</summary>
	private static int coinPitch_;

	public int tip_;

	/// <summary>How many coins are shown over it, from 0 to <see cref="TIP_AMOUNT_MAX"/>.</summary>
	public int tipAmount_;

	public void AddTip(int money)
	{
		tip_ += money;
		int max = GetTipMax();
		if (ModelId == ChipModel.ID_REGI)
		{
			if (tip_ < 1)
				return;
			tipAmount_ = Graph.Easing(1, TIP_AMOUNT_MAX, max, tip_, 0);
			EventData.data[EventData.ID_PICK_MONEY].TellOnce();
			return;
		}
		int first = max * TIP_RATIO / 100;
		if (tip_ > first)
			tipAmount_ = Graph.Easing(1, TIP_AMOUNT_MAX, max - first, tip_ - first, 0);
	}

	/// <summary>Adds to its takings.</summary>
	/// <returns>How much of them the coins show that weren't there before.</returns>
	internal int AddVisibleTip(int money)
	{
		(int before, bool wasVisible) = (tip_, tipAmount_ > 0);
		AddTip(money);
		return tipAmount_ == 0 ? 0 : wasVisible ? tip_ - before : tip_;
	}

	/// <summary>A customer has taken goods. Half of their price lies at the shelf, the rest he pays at the register.</summary>
	internal void Sell(Character.Kounyuu purchase)
	{
		if (MyConfig.PICK)
			AddSales(AddVisibleTip(purchase.GetTakings()));
		salesNumMonth_ += purchase.num_;
		salesNumYear_ += purchase.num_;
	}

	internal void AddSales(int money)
	{
		salesMonth_ += money;
		salesYear_ += money;
	}

	/// <summary>What it takes when all is sold.</summary>
	public int GetTipMax()
	{
		if (ModelId != ChipModel.ID_REGI)
			return GetParam(ChipModel.PARAM2, false, true) * GetZaikoMax();
		if (registerTipMaxFrame_ == IApplication.TotalFrames)
			return registerTipMax_;
		(registerTipMax_, registerTipMaxFrame_) = (0, IApplication.TotalFrames);
		foreach (Building b in apdat_.mapShop_.buildings_)
			if (b.ModelId != ChipModel.ID_REGI)
				registerTipMax_ += b.GetTipMax() / 2;
		return registerTipMax_;
	}

	/// <summary>Collects its takings.</summary>
	/// <returns>Was there anything?</returns>
	public bool PickTip()
	{
		int tip = tip_;
		(tip_, tipAmount_) = (0, 0);
		S.LastPickMonth = AppData.GetGameCalendar().Month;
		if (tip < 1)
			return false;
		// Whoever does it needn't be told how.
		EventData.data[EventData.ID_PICK_MONEY].executed_ = true;
		apdat_.AddUriage(tip);
		apdat_.AddMoney(tip);
		R.Sound.Se04Nyukin.SetPitch(COIN_PITCHES[coinPitch_]);
		coinPitch_ = (coinPitch_ + 1) % COIN_PITCHES.Length;
		apdat_.PlaySe(R.Sound.SE_04_NYUKIN);
		PointF pos = GetFukidashiPosition();
		MyEffectShop.AddSurplus((int)pos.X, (int)pos.Y, (int)(pos.H + SUM_HEIGHT), tip, 0);
		return true;
	}
}
