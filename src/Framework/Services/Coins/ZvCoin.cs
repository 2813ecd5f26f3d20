using zorva.common.cfg;
using zorva.framework.system.coin.ui;
using zorva.vessa.ui;

namespace zorva.framework.system.coin;

/// <summary>The player's wallet. There is one.</summary>
public class ZvCoin : CoinManager
{
	public ZvCoin()
	{
		// Coins that were paid for must run out there.
		if (Config.APPLI_TYPE == Config.APPLITYPE_ANDROID && Language.Japanese())
			EXPIRE_DAYS = 180;
		instance_ = this;
	}

	/// <summary>Null before there is one.</summary>
	public static new ZvCoin GetInstance() => (ZvCoin)instance_;
}
