namespace zorva.vessa.ad;

/// <summary>The advert banner of a phone.</summary>
public class AdMobView
{
}
