/*
 * Fills a grid cell with one announcement and keeps its id, which the click handler, subscribed
 * once in OnCreated, reads only at the click, so that a cell filled again opens its latest
 * announcement.
 */
using Korvane.Common;
using Korvane.Common.Information;

namespace Korvane.Town.Information;

/// <summary>A line of the board, which opens its announcement.</summary>
public sealed class InformationCell : InfiniteGridCell
{
    public InformationHeader header = null!;
    public CommonPushButton button = null!;
    public Node newBadge = null!;

    int announcementId;

    public void OnUpdate(AnnouncementAnnouncement model)
    {
        announcementId = model.Id;
        header.Set(model.Tag, ServerDateTime.ParseOrDefault(model.updated_at), model.Title);
        newBadge.SetActive(model.IsNewBadge);
    }

    protected override void OnCreated() =>
        button.OnClickUp.Subscribe(_ => CommonInformationComponentLayer.Open(announcementId)).AddTo(this);
}
