/*
 * Fills a carousel cell with one banner and keeps the id of its announcement for the click
 * handler, which is subscribed only once.
 */
using Korvane.Common;

namespace Korvane.Town.Information;

/// <summary>A picture of the front page, with the title of the announcement that it opens.</summary>
public sealed class TopBannerCell : InfiniteGridCell
{
    public CommonBanner banner = null!;
    public Text headline = null!;
    public Node newBadgeObject = null!;

    int announcementId;

    public void OnUpdate(AnnouncementAnnouncementBanner model)
    {
        announcementId = model.announcement_id;
        banner.SetupUrlImageLoader(model.resource_url);
        // The title is not part of the banner but is looked up by id; if there is none, SetOrHide
        // gets null.
        headline.SetOrHide(EntityRepository.Get<InformationEntity>()?.Find(announcementId)?.Title);
        newBadgeObject.SetActive(model.has_notification);
    }

    protected override void OnCreated() =>
        banner.Button.OnClickUp.Subscribe(_ => CommonInformationComponentLayer.Open(announcementId)).AddTo(this);
}
