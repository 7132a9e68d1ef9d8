/*
 * Runs filter, sort and selection widgets outside a real list screen. `GalleryFilter` counts the
 * avatars that pass the stored filter, then counts again at each
 * `CommonFilterUpdateFilterMessage`; `GallerySort` sets up the other widgets and flips a selector
 * cell when its click message comes.
 */
using Korvane.Common;

namespace Pellox.Development;

/// <summary>Counts the costumes that pass its filter, as a list screen would.</summary>
public sealed class GalleryFilter : Component
{
    public CommonFilterList filterList = null!;
    public Text countText = null!;

    protected override void OnStart()
    {
        filterList.Initialize(nameof(GalleryFilter));
        // Uses the same key as `Initialize`, so the two have to change together.
        Count(ComponentLocator.Get<SortFilterDataManager>().GetFilterData(nameof(GalleryFilter)));
        TownBroker.Current.Subscribe<CommonFilterUpdateFilterMessage>(message => Count(message.FilterData)).AddTo(this);
    }

    void Count(FilterData filter)
    {
        // An avatar without a wearable sub unit is tested as element 0.
        var avatars = MasterDataManager.Current.SubUnitAvatar;
        countText.Format(
            avatars.Count(avatar => filter.Passes((int)(avatar.WearableSubUnit?.ElementType ?? 0), (int)avatar.Rarity)), avatars.Length);
    }
}

/// <summary>
/// Answers the selector's clicks itself: without the subscription below, no code here would change
/// a cell's `IsOn`.
/// </summary>
public sealed class GallerySort : Component
{
    public CommonSortList sortList = null!;
    public ToggleCellSelector selector = null!;
    public RankUpText rank = null!;
    public CommonProduceCampaignOverview campaigns = null!;

    protected override void OnStart()
    {
        sortList.Initialize(nameof(GallerySort));
        selector.Setup(new([.. Enumerable.Range(0, 30).Select(_ => new ToggleCellModel())], maxSelectableCount: 3));
        TownBroker.Current.Subscribe<SelectorCellClickMessage>(message => message.Cell.IsOn ^= true).AddTo(this);
        // Falls back to rank 1 while there is no player entity.
        rank.Setup(EntityRepository.GetOrNull<PlayerEntity>()?.Player.Rank ?? 1);
        campaigns.Setup();
    }
}
