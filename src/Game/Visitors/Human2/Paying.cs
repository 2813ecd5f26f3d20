using data;
using map;
using map.effect;
using R;
using ui;
using zorva.vessa.type;
using zorva.vessa.util;

namespace game;

// What a customer takes, books and pays.
public partial class Human2
{
	/// <summary>From where a balloon begins up to the sum that appears over a counter.</summary>
	private const int SUM_HEIGHT = 16;

	/// <summary>From the feet up to where it shows that goods sell well.</summary>
	private const int EXP_HEIGHT = 36;

	// At the service counter: the clerk moves twice, the price appears, and the stay is booked.
	private const int SERVICE_TIME = 80;
	private const int BOOKING_FRAME = 20;
	private const int BOOKED_FRAME = 40;

	// At the register. After the price of one piece comes the next.
	private const int PAY_FRAME = 20;
	private const int PAY_INTERVAL = 4;

	/// <summary>Takes goods out of a shelf. False if there are none.</summary>
	private bool Buy(Building shelf)
	{
		int num = 1 + shelf.GetCombinationBonus(CombinationData.CHIP_PARAM_TYPE5) + ItemData.GetItemKouka(ItemData.KOUKATYPE_3);
		if (apdat_.IsFever())
			num += 1 + AppData.Random(3);
		num = int.Min(num, shelf.zaikoNum);
		if (num < 1)
			return false;
		UrimonoData goods = shelf.urimono_;
		Character.Kounyuu purchase = new(goods, shelf.GetParam(ChipModel.PARAM2, false, true), num, shelf);
		kago_.Add(purchase);
		GetCharacter().AddKounyuu(purchase);
		shelf.SubZaiko(num);
		shelf.Sell(purchase);
		MyEffectShop.AddExp((int)Position.X, (int)Position.Y, (int)Position.H + EXP_HEIGHT, goods.id_, num, 5);
		return true;
	}

	private bool DoService(Task task)
	{
		if (Visit is not { Model.type_: ChipModel.TYPE_SERVICE_COUNTER } counter)
			return GiveUpVisit();
		Paint(task);
		MoveClerk(counter, task.Frame is >= 10 and <= 20 or >= BOOKED_FRAME and < 60);
		if (task.Frame == BOOKING_FRAME)
		{
			if (!Buy(counter))
				return GiveUpVisit();
			PointF pos = GetSumPosition(SUM_HEIGHT);
			MyEffectShop.AddSurplus(pos.X, pos.Y, pos.H, kago_[^1].money_, 0);
			apdat_.yoyakuKyaku_.Add(GetCharacter());
		}
		if (task.Frame == BOOKED_FRAME)
			SetFukidashi(Fukidashi.YOYAKU, 30, 5, null);
		if (task.Frame < SERVICE_TIME)
			return false;
		EndVisit();
		return true;
	}

	/// <summary>In this frame all is paid, and the clerk packs it.</summary>
	private int PaidFrame => PAY_FRAME + PAY_INTERVAL * kago_.Count;

	private bool DoRegister(Task task)
	{
		if (Visit is not { Model.type_: ChipModel.TYPE_REZI } register)
			return GiveUpVisit();
		Task.PaintInfo paint = Paint(task);
		int paid = PaidFrame;
		MoveClerk(register, task.Frame >= paid && task.Frame < paid + 20);
		if (task.Frame is >= 5 and <= 15 || task.Frame >= paid + 20)
			paint.SetSeb(BodySet.GetSeb(Body.MONYOMONYO_U, dir_), 0);
		// Whatever becomes of the register from now on, he doesn't pay again.
		if (task.Frame == PAY_FRAME)
		{
			Pay(0);
			flag_ |= FLAG_REZI_FINISH;
		}
		if (task.Frame >= paid + 30)
			kago_.Clear();
		if (kago_.Count > 0)
			return false;
		SetFukidashi(NONE, NONE, 0, null);
		EndVisit();
		return true;
	}

	/// <summary>Pays for one thing after the other. A save doesn't hold that, so whoever was paying goes on when it is loaded.</summary>
	/// <param name="wait">Frames until it begins; below 0 it has begun before.</param>
	private void Pay(int wait)
	{
		PointF pos = GetSumPosition(SUM_HEIGHT);
		MyEffectShop.AddSurplus2(pos.X, pos.Y, pos.H, this, wait);
	}

	private static void MoveClerk(Building counter, bool busy)
	{
		if (counter.FindObject(counter.reziId_) is { } clerk)
			clerk.Frame = busy ? 1 : 0;
	}
}
