/*
 * Shows its place only while it has banners, and lays out its cells again only when the list
 * differs from the last one in content or order, so an unchanged Refresh does not disturb the
 * turning.
 */
namespace Korvane.Common.GlobalMenu;

/// <summary>One place on the wall, where posters take turns.</summary>
public sealed class EventNewsCarousel : CommonCarouselBase<EventNewsCell>
{
    GlobalMenuEventNews[] currentModels = [];

    public void Setup(GlobalMenuEventNews[] banners)
    {
        Node.SetActive(banners.Length > 0);
        if (banners.SequenceEqual(currentModels))
            return;
        currentModels = banners;
        Set(banners.Length);
        InfiniteGridScroll.Refresh(isAllCell: true);
    }

    protected override void OnUpdateCell(EventNewsCell cell)
    {
        if (currentModels.Length > 0)
            cell.OnUpdate(currentModels[GetIndex(cell.Index)]);
    }
}
