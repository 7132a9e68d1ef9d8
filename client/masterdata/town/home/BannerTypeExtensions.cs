/*
 * Sorts banners into two tabs, with Campaign as the default.
 */
namespace MasterData;

public enum BannerTabType { Event, Campaign }

public static class BannerTypeExtensions
{
    /// <summary>
    /// A newly added banner type lands in Campaign unless it is named here.
    /// </summary>
    public static BannerTabType ToTabType(this BannerType type) =>
        type == BannerType.raid_event ? BannerTabType.Event : BannerTabType.Campaign;
}
