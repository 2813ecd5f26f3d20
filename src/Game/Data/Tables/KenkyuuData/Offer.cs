using System;

namespace data;

// What is offered. All but one of these are null.
public partial class KenkyuuData
{
	public ChipModel Model => throw new NotImplementedException();

	public ItemData Item => throw new NotImplementedException();

	public Character Chara => throw new NotImplementedException();

	public KukakuData Kukaku => throw new NotImplementedException();

	public Character Animal => throw new NotImplementedException();

	public VehicleData Vehicle => throw new NotImplementedException();

	public UrimonoData Urimono => throw new NotImplementedException();

	/// <summary>The name of what is offered, or else its own.</summary>
	public string GetName() => throw new NotImplementedException();
}
