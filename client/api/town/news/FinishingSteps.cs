/*
 * Passes announcement answers on to InformationEntity: the top answer replaces or refreshes its
 * announcements, and the text answer marks the requested one as read.
 */
namespace Korvane.Network.Apis;

public partial class AnnouncementTopResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.Get<InformationEntity>()?.UpdateAnnouncements(announcement_banners, announcements);
}

public partial class AnnouncementGetAnnouncementTextResponse
{
    /// <summary>
    /// The id comes from the request, because the answer holds the text but no id.
    /// </summary>
    public override void OnFinishResponse() => EntityRepository.Get<InformationEntity>()?.MarkRead(Request.announcement_id);
}
