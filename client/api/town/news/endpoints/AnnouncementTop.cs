/*
 * Pairs the request to /api/announcement/top with the banners and announcements that the finishing
 * step hands to InformationEntity.
 */
namespace Korvane.Network.Apis;

public sealed partial class AnnouncementTopRequest : ApiRequest<AnnouncementTopRequest, AnnouncementTopResponse>
{
    public override string GetPath => "/api/announcement/top";
}

public sealed partial class AnnouncementTopResponse : ApiResponse<AnnouncementTopRequest, AnnouncementTopResponse>
{
    public AnnouncementAnnouncementBanner[] announcement_banners = [];
    public AnnouncementTopResponseAnnouncements announcements = new();
}
