/*
 * Feeds the carousel from the information entity's banners, and hides it if there are none.
 */
namespace Korvane.Town.Information;

/// <summary>The front page's pictures, in turn.</summary>
public sealed class TopBannerScroll : CommonCarouselBase<TopBannerCell>
{
    AnnouncementAnnouncementBanner[] currentModels = [];

    public void Setup()
    {
        // Cells are filled from this array by index, so it is replaced before Set announces its
        // length.
        currentModels = EntityRepository.Get<InformationEntity>()?.TopBanners ?? [];
        Node.SetActive(currentModels is not []);
        if (currentModels is [])
            Log.Warning("お知らせのバナー情報が未登録です。");
        else
            Set(currentModels.Length);
    }

    protected override void OnUpdateCell(TopBannerCell cell) => cell.OnUpdate(currentModels[GetIndex(cell.Index)]);
}
