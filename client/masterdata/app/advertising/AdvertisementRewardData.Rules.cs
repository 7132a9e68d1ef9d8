/*
 * Tells whether server time lies within the reward's StartAt and EndAt.
 */
namespace MasterData;

public sealed partial class AdvertisementRewardData
{
    public bool IsValid => ServerDateTime.IsValidWith(StartAt, EndAt);
}
