/*
 * Hands a finished response's banners and announcements to InformationEntity, if there is one.
 */
namespace Korvane.Network.Apis;

public partial class AnnouncementTopResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.Get<InformationEntity>()?.UpdateAnnouncements(announcement_banners, announcements);
}
