/*
 * Passes a DailyChargeBonusCampaign, or null, to a view under a single key.
 */
namespace Korvane;

public sealed class TownDailyChargeBonusProperties : Properties
{
    const string Key = "KeyDailyChargeBonusCampaign";

    public DailyChargeBonusCampaign? DailyChargeBonusCampaign { get => Get<DailyChargeBonusCampaign>(Key); set => Set(Key, value); }
}
