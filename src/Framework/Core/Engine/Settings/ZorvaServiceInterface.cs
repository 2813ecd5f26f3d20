/*
 * Registers the settings for online services, adverts and page statistics, all applied in OnCreate
 * before the game is created. The setters only store values in static members, which the services
 * read for themselves.
 */
using zorva.common.cfg;
using zorva.framework.analytics;
using zorva.framework.system;
using zorva.vessa.system;

namespace zorva.framework.host;

/// <summary>The online services, adverts and statistics. Nobody runs any for this game yet, so all addresses are empty.</summary>
public sealed class ZorvaServiceInterface : InterfaceBase
{
	private enum AdmobLocations
	{
		Top = 0,
		Bottom = 1,
	}

	protected override void OnInitFieldAccessor()
	{
		Add("offlineMode", false, value => ZorvaBase.OfflineMode = value);
		Add("developHost", "", value => ZvZorvaService.DefaultDevHost = value);
		Add("publicHost", "", value => ZvZorvaService.DefaultPubHost = value);
		// Being an enum, it is read by the exact name of a member, such as High; a number or other
		// capitals are refused.
		Add("networkLevel", NetworkLevels.High, value => ZvZorvaService.DefaultNetworkLevel = value);
		Add("autoConnect", true, value => ZvZorvaService.AutoConnect = value);
		Add("isUpdateAppList", true, value => ZorvaBase.IsUpdateAppList = value);
		Add("isUpdateLineup", true, value => ZorvaBase.IsUpdateLineup = value);

		Add("admobOn", false, value => Config.ADMOB_ENABLE = value);
		Add("admobUnitId", "", value => Config.AD_UNIT_ID = value);
		// The packaged text names the place, but Config keeps its number: Bottom is stored as 1.
		Add("admobLocation", AdmobLocations.Top, value => Config.AD_LOCATION = (int)value);

		Add("analyticsId", "", value => AnalyticsTracker.PropertyId = value);
	}
}
