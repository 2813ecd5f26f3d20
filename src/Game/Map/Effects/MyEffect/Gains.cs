using System;
using data;
using game;
using zorva.vessa.util;

namespace map.effect;

// What comes with it.
public partial class MyEffect
{
	/// <summary>For each thing that is thrown into a fire.</summary>
	private const int FEVER = 8;

	/// <summary>When the first of them is there, and the frames until the next one.</summary>
	private const int BURNING_FRAME = 18;
	private const int BURNING_INTERVAL = 2;

	// In these frames a visitor gets all that pleases him.
	private const int COMFORT_FRAME = 10;
	private const int COMFORT_FRAMES = 10;

	/// <summary>How long it shows that somebody is a greater fan.</summary>
	private const int LEVEL_UP_TIME = 16;

	private const int HEAD_HEIGHT = 35;

	/// <summary>Updates for which it still shows that somebody has become a greater fan. Meanwhile nothing is added.</summary>
	private int pause_;

	/// <summary>How long all of that took so far.</summary>
	private int delay_;

	protected override void Gain()
	{
		if (Type == Types.ManzokuGet2)
			Please();
		else if (Type is Types.CampFireMoney or Types.CampFireKennkyuuPt)
			Burn();
	}

	protected override void Finish()
	{
		switch (Type)
		{
			case Types.SyokuziTsukuru3:
				Guest?.GetCharacter().AddTensyon(GetOption(3));
				break;
			case Types.KenkyuuPt:
				apdat_.AddKenkyuuPt(GetOption(4), GetOption(5), false);
				break;
			case Types.GetKenkyuuPt:
				apdat_.AddKenkyuuPt(GetOption(3), GetOption(4), false);
				if (apdat_.CheckAlreadyEvent(EventData.ID_MAIKAI_KENKYU_KAISHI)
					&& !apdat_.CheckAlreadyEvent(EventData.ID_HAZIMETE_KENKYUUPOINT_GET))
					apdat_.ExecEvent(EventData.ID_HAZIMETE_KENKYUUPOINT_GET, null, null);
				break;
		}
	}

	/// <summary>Pleases the visitor a little more. Each time that makes him a greater fan, it stops for a while.</summary>
	private void Please()
	{
		if (Guest is not { MyHome: not null } guest)
		{
			Dispose();
			return;
		}
		if (pause_ > 0)
		{
			pause_--;
			return;
		}
		int time = Time - delay_ - COMFORT_FRAME;
		int total = GetOption(4);
		int add = Graph.Easing(0, total, COMFORT_FRAMES, time, 0) - Graph.Easing(0, total, COMFORT_FRAMES, time - 1, 0);
		if (add <= 0)
			return;
		Option[3] -= add;
		if (apdat_.map_.IsInvited(guest))
			PleaseInvited(guest, add);
		else
			PleaseFan(guest.GetCharacter(), add);
	}

	private void PleaseInvited(Human guest, int add)
	{
		GameMap map = apdat_.map_;
		int goal = map.syoutai_.GetClearPoint();
		bool wasContent = map.syoutaiManzoku_ >= goal;
		map.syoutaiManzoku_ = Math.Min(map.syoutaiManzoku_ + add, goal);
		if (!wasContent && map.syoutaiManzoku_ >= goal)
			AddComAnime(R.Com.EFFECT00, guest.Position.X, guest.Position.Y - Position.H - guest.GetFloorHeight() - HEAD_HEIGHT, 0);
	}

	private void PleaseFan(Character guest, int add)
	{
		int level = guest.manzokuNum_;
		guest.AddManzoku(add);
		if (guest.manzokuNum_ <= level)
			return;
		pause_ = LEVEL_UP_TIME;
		delay_ += LEVEL_UP_TIME;
		Option[0] = Math.Max(Option[0], Option[1] + COMFORT_TIME + delay_);
	}

	/// <summary>Each thing that has come to the fire makes the camp more excited.</summary>
	private void Burn()
	{
		int time = Time - BURNING_FRAME;
		if (time >= 0 && time % BURNING_INTERVAL == 0 && time / BURNING_INTERVAL < GetOption(4) && Guest != null)
			apdat_.AddFeverValue(FEVER, false);
	}
}
