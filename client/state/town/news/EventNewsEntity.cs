namespace Korvane.Network.Entities;

/// <summary>The banners of events and campaigns: those for this player alone, then those for everybody.</summary>
public sealed class EventNewsEntity(GlobalMenuEventNews[] beginnerOrComebackBanners) : Entity<EventNewsEntity>
{
    GlobalMenuEventNews[] banners = [];

    /// <summary>The end of the banner that ends next.</summary>
    public DateTimeOffset NextEndAt { get; private set; }

    public void Update(GlobalMenuEventNews[] commonBanners)
    {
        banners = [.. beginnerOrComebackBanners, .. commonBanners];
        StandbyBannerNotifier();
    }

    /// <summary>Notes when a banner next ends, and announces those that have yet to start.</summary>
    public void StandbyBannerNotifier()
    {
        if (banners.Length == 0)
            return;
        var now = ServerDateTime.Now;
        NextEndAt = banners.Where(banner => banner.EndAt > now).MinBy(banner => banner.EndAt)?.EndAt ?? NextEndAt;
        var waiting = banners.Where(banner => banner.StartAt > now).OrderByDescending(banner => banner.StartAt);
        Broker.Default.Publish(new StandbyBannerNotifier([.. waiting]));
    }

    public bool IsActiveEventBanner() => banners.Any(banner => banner.BannerType.ToTabType() == BannerTabType.Event && IsOn(banner));

    /// <summary>The banners that show while the menu is closed.</summary>
    public GlobalMenuEventNews[] GetBanners() => BannersOn(banner => banner.IsDisplayInClosed);

    public GlobalMenuEventNews[] GetBanners(BannerTabType tab) => BannersOn(banner => banner.BannerType.ToTabType() == tab);

    static bool IsOn(GlobalMenuEventNews banner) => banner.StartAt <= ServerDateTime.Now && ServerDateTime.Now < banner.EndAt;

    GlobalMenuEventNews[] BannersOn(Func<GlobalMenuEventNews, bool> isWanted)
    {
        StandbyBannerNotifier();
        return [.. banners.Where(isWanted).Where(IsOn).OrderByDescending(banner => banner.priority)];
    }
}
