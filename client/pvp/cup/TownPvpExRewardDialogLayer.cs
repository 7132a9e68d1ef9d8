/*
 * Shows the Cup's daily prizes on tab 0 and the weekly ones otherwise, and scrolls to the group
 * that holds the player's place. Tab changes run through ShowTab, which picks the rows in force at
 * that moment.
 */
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.Live.PvpEx;

public sealed class TownPvpExRewardDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public PvpPlayerStatus playerStatus = null!;
    public RankingPrizeList prizes = null!;

    static PvpExEntity Cup => EntityRepository.Get<PvpExEntity>();

    protected override void OnLayerAppearOnce()
    {
        playerStatus.Setup(Cup.PvpPlayer ?? new());
        this.OpenUntilClosed(dialog);
        // Called by hand, as the listener is not there yet to fill the first tab.
        ShowTab(0, isOn: true);
        dialog.OnTabChanged.AddListener(ShowTab);
    }

    void ShowTab(int tab, bool isOn)
    {
        if (!isOn)
            return;
        var (tables, now) = (MasterDataManager.Current, ServerDateTime.Now);
        IEnumerable<IPvpRewardGroup> groups = tab == 0
            ? tables.PvpExDailyReward.InForce(row => row.StartPvpExScheduleId, now)
            : tables.PvpExWeeklyReward.InForce(row => row.StartPvpExScheduleId, now);
        // Show gives -1 when no group holds the place, and the list is then not scrolled.
        if (prizes.Show(groups, Cup.Ranking) is >= 0 and var own)
            prizes.scroll.ScrollViewIndexToCenter(own);
    }
}
