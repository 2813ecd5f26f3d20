namespace zorva.framework.system.coin;

/// <summary>The player's wallet. Nothing is sold for coins, so it is empty.</summary>
public class ZvCoin : IZorvaServiceData
{
	public string TAG => "COIN";

	public virtual void Init()
	{
	}

	public virtual void Finish()
	{
	}

	public virtual void LoadSystem(byte[] data)
	{
	}

	public virtual byte[] WriteSystem() => [];

	public virtual void NewGame(bool take)
	{
	}

	public virtual void LoadGame(byte[] data)
	{
	}

	public virtual byte[] WriteGame() => [];
}
