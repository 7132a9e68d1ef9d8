/*
 * Lists what acts on the unit, through the saved filter. Each refresh builds a new list, and the
 * grid's cells read it by index. Refreshes come from AvatarStatusDialog and from status messages
 * about this very unit.
 */
namespace Korvane.Town.Battle;

/// <summary>The states, bonuses and Harmonies of a unit, as they come and go. Whoever has bowed out has none.</summary>
public sealed class AvatarStatusContent : AvatarStatusContentBase
{
    public InfiniteGridScroll scroll = null!;
    public CommonPushButton filterButton = null!;
    public AvatarStatusFilterDialog filterDialog = null!;

    List<AvatarStatusBase> statusList = [];

    protected override void OnCreated()
    {
        // The callback reads the field, not a captured list, so cells follow each replacement of
        // statusList.
        scroll.Fill<AvatarStatusCell>(cell => cell.Setup(statusList[cell.Index]));
        filterButton.OnClickUp.AddListener(() => filterDialog.Open(Avatar));
        this.WhileShowing<UpdateAvatarThumbnail>(message =>
        {
            if (message.Avatar == Avatar && message.Type == UpdateAvatarThumbnail.UpdateType.Status)
                Refresh();
        });
    }

    protected override void OnRefresh(bool isFirst)
    {
        var (filter, countBefore) = (AvatarStatusSortFilter.SavedFilter, statusList.Count);
        filterButton.IsOn = filter.UseFilter();
        statusList = Avatar.IsAlive ? AvatarStatusSortFilter.GetStatusList(filter, Avatar) : [];
        stateEmpty.SetActive(statusList is []);
        // The old count was read before the list was replaced. A change from 4 to 5 entries sets
        // the grid up anew; an equal count only needs the Refresh below, since the entries may
        // still differ.
        if (isFirst || statusList.Count != countBefore)
            scroll.Setup(statusList.Count);
        if (isFirst)
            scroll.ScrollToTop();
        scroll.Refresh();
    }
}
