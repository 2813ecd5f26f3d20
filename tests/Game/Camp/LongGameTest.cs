using System;
using data;
using map;
using ui;
using Xunit;
using Tests.Camp;
using zorva.framework.form;

namespace Game.Tests;

public sealed class LongGameTest
{
	[Fact]
	public void NewGame()
	{
		RunningGame running = RunningGame.Instance;
		AppData hub = AppData.GetInstance();
		hub.NewGame(0, ["川", 5L]);
		CampStage stage = new();
		hub.frmGame_ = stage; hub.Push(stage);
		running.Machine.Step(2);
		GameMap m = hub.map_;
		foreach ((int x, int y) in new (int, int)[] { (30, 31), (34, 31), (26, 31), (30, 25) })
			m.BuildKukaku(x, y, KukakuData.data[3], 0, false);
		foreach ((int id, int x, int y) in new (int, int, int)[] { (61, 31, 32), (61, 35, 32), (60, 27, 32), (50, 37, 32), (78, 37, 28), (76, 32, 26), (95, 34, 26), (57, 28, 26) }) m.Build(id, x, y, true);
		stage.CloseWindows(); hub.ExecEvent(1, null, null);
		var t = System.Diagnostics.Stopwatch.StartNew();
		int year = 0, guard = 0, frames = 0;
		while (S.Year < 17 && t.ElapsedMilliseconds < 30000)
		{
			stage.Steps = 20000;
			running.Machine.Step(1);
			frames++;
			if (hub.world_ == null) break;
			if (FormManager.GetInstance().GetTopForm() != stage) {
				if (++guard % 400 == 399) Console.Error.WriteLine("stuck in " + FormManager.GetInstance().GetTopForm() + (FormManager.GetInstance().GetTopForm() as form.SubForm)?.type_);
				if (guard % 400 == 399) stage.CloseWindows(); else
				{ if (guard % 4 == 0) running.Machine.Input.Strike(global::Host.Key.Enter); }
			} else guard = 0;
			if (S.Year * 12 + S.Month != year) {
				year = S.Year * 12 + S.Month;
				if (S.Month is 4 or 10) Console.Error.WriteLine($"{t.ElapsedMilliseconds} {frames} {AppData.Frame} {AppData.GetGameCalendar()} money {S.Money} sales {S.MonthUriagePre} guests {S.MonthRaijyousuuPre} total {S.RuikeiRaijyousuu} fans {MachiData.GetFunTotal()} seed {S.RandomSeed} ending {S.Ending} walkers {hub.world_.GetObjects<game.Human>().Length} shop {hub.IsOpenShop}");
			}
		}
		FormManager.GetInstance().Pop(stage);
		running.Machine.Step(2);
	}
}
