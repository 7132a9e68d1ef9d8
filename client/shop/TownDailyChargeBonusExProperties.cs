/*
 * Passes a DailyChargeBonusExCampaign, or null, to a view under a single key.
 */
namespace Korvane;

public sealed class TownDailyChargeBonusExProperties : Properties
{
    const string Key = "KeyDailyChargeBonusExCampaign";

    public DailyChargeBonusExCampaign? DailyChargeBonusExCampaign { get => Get<DailyChargeBonusExCampaign>(Key); set => Set(Key, value); }
}
