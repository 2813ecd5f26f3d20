using System;
using data;
using map;
using savedata;
using ui;
using zorva.framework.component;
using zorva.framework.savedata;

namespace Game.Tests.Visitors;

/// <summary>The land of a new game. Time only passes by Step, and only those come whom a test sends.</summary>
internal sealed class Camp : IDisposable
{
	private readonly WorldComponent worldBefore_;
	private readonly ZvSaveData? saveBefore_ = ZvSaveData.Current;

	public Camp()
	{
		_ = RunningGame.Instance;
		worldBefore_ = AppData.GetInstance().world_;
		ZvSaveData.Current = new SaveData();
		S.NewsavedataVersion = SaveData.SAVEDATA_VERSION;
		AppData.GetInstance().world_ = new WorldComponent("camp");
		Map = AppData.GetInstance().world_.Add(new GameMap());
		Map.Load(ChipModel.MAPFOLDER, "map00.mab");
	}

	public GameMap Map { get; }

	public void Dispose()
	{
		AppData.GetInstance().world_ = worldBefore_;
		ZvSaveData.Current = saveBefore_;
	}
}

public sealed class TryTest
{
	[Xunit.Fact]
	public void Try()
	{
		using Camp camp = new();
		Console.WriteLine(camp.Map.buildings_.Count);
	}
}
