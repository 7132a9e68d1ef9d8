/*
 * Lists past fights and opens one again on request. A derived layer hands its rows to Show, which
 * sorts them and opens the dialog. A click in a cell arrives as BattleReplayRequestMessage, is
 * matched to its row by id, and RequestPlayback of the derived layer brings the result to watch or
 * inspect.
 */
using Korvane.Town.Battle;

namespace Korvane.Town.Live.Pvp;

/// <summary>The past fights of either contest.</summary>
public abstract class BasePvpHistoryLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public PvpPlayerStatus playerStatus = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;

    IPvpBattleHistory[] histories = [];

    protected override void InitializeOnce()
    {
        // Reads the field each time a cell is filled, so Show can replace the array without
        // registering again.
        gridScroll.Fill<PvpHistoryCell>(cell => cell.Setup(histories[cell.Index]));
        this.WhileOnTop<BattleReplayRequestMessage>(TownBroker.Current, OnBattleReplayRequestMessage);
        dialog.Node.SetActive(false);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is PopBattleProperties)
            ComponentLocator.Get<BgmSwitcher>().SetupBgm("TownPvpTop");
    }

    protected abstract void RequestPlayback(IPvpBattleHistory history, Action<IBattleResult> onResponse);

    protected void Show(IEnumerable<IPvpBattleHistory> rows)
    {
        // Newest first. This must be set before the grid is, since the cells index into it.
        histories = [.. rows.OrderByDescending(row => row.BattleStartedAt)];
        dialog.Node.SetActive(true);
        goEmptyMessage.SetActive(histories is []);
        gridScroll.Setup(histories.Length);
        this.OpenUntilClosed(dialog);
    }

    void OnBattleReplayRequestMessage(BattleReplayRequestMessage message)
    {
        var history = histories.First(row => row.BattleDetailsId == message.BattleId);
        RequestPlayback(history, result =>
        {
            // The log counts for whoever attacked.
            result.RealtimeBattleResult.SetWin(history.IsWin);
            // The history row doubles as the rival's profile.
            var fight = new PvpFight(result, history, history.IsBattleAttack);
            if (message.IsResultDetail)
                fight.ShowDetail();
            else
                fight.Watch();
        });
    }
}
