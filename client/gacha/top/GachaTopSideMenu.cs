/*
 * Lists the open gacha menus in a scroll grid and keeps the id of the chosen one. A press on a
 * cell or a call to ChangeSideMenu ends in UpdateSelectSideMenu, which redraws the cells and
 * publishes the new choice for the gacha screen to load. Setup publishes nothing, so its caller
 * must load the details itself.
 */
using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha.Top;

/// <summary>The posters of the auditions that are open.</summary>
public sealed class GachaTopSideMenu : Component
{
    public InfiniteGridScroll scroll = null!;

    GachaMenuMenuGroup[] menuGroups = [];
    GachaChangePickupBadge? changePickupBadge;
    int selectId;

    public void Setup(GachaMenuMenuGroup[] groups, GachaMenuMenuGroup? selectMenuGroup)
    {
        (menuGroups, selectId) = (groups, selectMenuGroup?.id ?? 0);
        changePickupBadge = new([.. groups.Select(group => group.id)]);
        changePickupBadge.Check(selectId);
        // The groups, the chosen id and the badge must be set by now, since the cell callback
        // reads all three.
        scroll.Setup(groups.Length);
        ScrollTo(selectId);
    }

    /// <summary>Does nothing for a menu that is not listed.</summary>
    public void ChangeSideMenu(int id)
    {
        if (ScrollTo(id))
            UpdateSelectSideMenu(id);
    }

    protected override void OnCreated()
    {
        scroll.Fill<GachaTopSideMenuCell>(cell =>
        {
            var group = menuGroups[cell.Index];
            // Only a menu with an end date can be marked new.
            cell.Setup(group, group.id == selectId, isNew: group.HasEndAt && changePickupBadge!.IsEnable(group.id));
        });
        this.WhileShown<ClickSideMenuMessage>(message => UpdateSelectSideMenu(message.Id));
    }

    bool ScrollTo(int id)
    {
        var index = Array.FindIndex(menuGroups, group => group.id == id);
        if (index >= 0)
            scroll.ScrollViewIndexToCenter(index);
        return index >= 0;
    }

    void UpdateSelectSideMenu(int id)
    {
        selectId = id;
        changePickupBadge?.Check(id);
        scroll.Refresh();
        TownBroker.Current.Publish(new UpdateSelectSideMenuMessage(id));
    }
}
