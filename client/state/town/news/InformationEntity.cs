using Korvane.Town.Information;

namespace Korvane.Network.Entities;

/// <summary>The announcements by menu, their banners, and the pictures shown at sign-in.</summary>
public sealed class InformationEntity(
    AnnouncementPopupImage[] popupImages, AnnouncementAnnouncementBanner[] banners, PlayerInitializeResponseAnnouncements initial)
    : Entity<InformationEntity>
{
    // In the order of the menus.
    AnnouncementAnnouncementsByTag[] lists = [initial.tag_all, initial.tag_event_and_campaign, initial.tag_update, initial.tag_important];

    public AnnouncementPopupImage[] LoginInfoImages { get; } = popupImages;
    public AnnouncementAnnouncementBanner[] TopBanners { get; private set; } = banners;

    IEnumerable<AnnouncementAnnouncement> Loaded => lists.SelectMany(list => list.announcements);

    public void UpdateAnnouncements(AnnouncementAnnouncementBanner[] topBanners, AnnouncementTopResponseAnnouncements top)
    {
        TopBanners = topBanners;
        lists = [top.tag_all, top.tag_event_and_campaign, top.tag_update, top.tag_important];
    }

    public bool HasAnnouncements() => lists.Any(list => list.announcements.Length > 0);

    public AnnouncementAnnouncement[] GetList(InformationMenuType menu) => ListOf(menu)?.announcements ?? [];

    public AnnouncementAnnouncement? Find(int id) => Loaded.FirstOrDefault(entry => entry.id == id);

    /// <summary>A picture is shown once, for as long as the device keeps it.</summary>
    public AnnouncementPopupImage[] UnseenLoginInfoImages() =>
        [.. LoginInfoImages.Where(image => !InstantUrlImageLoader.HasCache(image.resource_url))];

    /// <summary>It is no longer new, wherever it is listed.</summary>
    public void MarkRead(int id)
    {
        foreach (var entry in Loaded.Where(entry => entry.id == id))
            entry.has_notification = false;
        foreach (var banner in TopBanners.Where(banner => banner.announcement_id == id))
            banner.has_notification = false;
    }

    /// <summary>How many the server has, loaded or not.</summary>
    public int GetCount(InformationMenuType menu) => ListOf(menu)?.total_count ?? 0;

    /// <summary>Loads the next page. When all are loaded it does nothing, and does not call back.</summary>
    public void AddInformationRequest(InformationMenuType menu, int loadedCount, Action? onFinish)
    {
        if (loadedCount >= GetCount(menu))
            return;
        new AnnouncementTopListRequest { content_tags = [.. TagsOf(menu).Select(tag => (int)tag)], offset = loadedCount }
            .ToTask(isBlockTap: true)
            .OnResponse(response =>
            {
                ListOf(menu)?.announcements = [.. GetList(menu).UnionBy(response.announcements.announcements, entry => entry.id)];
                onFinish?.Invoke();
            })
            .AddToTaskQueue();
    }

    static AnnouncementTag[] TagsOf(InformationMenuType menu) => menu switch
    {
        InformationMenuType.EventCampaign => [AnnouncementTag.Campaign, AnnouncementTag.Event],
        InformationMenuType.Update => [AnnouncementTag.Update],
        InformationMenuType.Important => [AnnouncementTag.Important],
        _ => [],
    };

    AnnouncementAnnouncementsByTag? ListOf(InformationMenuType menu) =>
        lists.ElementAtOrDefault((int)menu)
        ?? DataFault.Report<AnnouncementAnnouncementsByTag>($"表示対応していないInformationMenuTypeです。=> {menu}");
}
