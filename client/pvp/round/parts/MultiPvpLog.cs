/*
 * Keeps a sorted copy of Map.LogList, shows its newest line in the small cell and, while the state
 * "open" is on, all of it in the scroll. Both an update message and the enabling of the component
 * lead to Refresh, which rebuilds the copy and touches the scroll only if the window is open and
 * the number of lines has changed. Open fills the scroll itself, because Refresh skips that while
 * the window is closed. Reaching the start of the scroll asks the server for lines older than the
 * first one held.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

/// <summary>The latest line of the round's log, and a window with all of them. It holds the state "open".</summary>
public sealed class MultiPvpLog : Component
{
    public MultiPvpLogMessageCell miniLogMessage = null!;
    public CommonPushButton logButton = null!;
    public List<CommonPushButton> closeButtons = [];
    public InfiniteGridScroll logWindowMessageScroll = null!;
    public Node goEmptyMessage = null!;

    readonly Holders asking = new();
    /// <summary>
    /// Sorted with the oldest first. The scroll's cells read it by their index, so the length given
    /// to the scroll must match it.
    /// </summary>
    MultiPvpMultiPvpTopLog[] logs = [];
    /// <summary>
    /// Set by each history reply: true once a reply brings no lines, which stops further requests
    /// from this component.
    /// </summary>
    bool isHistoryEnd;

    bool IsOpen => Node.HasState("open");

    protected override void OnCreated()
    {
        logButton.OnClickUp.AddListener(Open);
        closeButtons.ForEach(button => button.OnClickUp.AddListener(Close));
        logWindowMessageScroll.Fill<MultiPvpLogMessageCell>(cell => cell.Setup(logs[cell.Index]));
        logWindowMessageScroll.Settings.OnScrollToStartPosition.AddListener(RequestLogHistory);
        this.WhileShown<UpdateMultiPvpLogMessage>(Broker.Default, _ => Refresh());
        this.WhileShown<ClickMultiPvpNotificationWindowMessage>(TownBroker.Current, _ => Close());
    }

    protected override void OnEnabled() => StartRoutine(RefreshSoon());

    IEnumerator RefreshSoon()
    {
        yield return Wait.EndOfFrame;
        Refresh();
    }

    void Refresh()
    {
        // Both values must be read before the list is replaced and the scroll refilled. A closed
        // window counts as being at the end.
        var (oldest, wasAtEnd) = (logs.FirstOrDefault(), !IsOpen || logWindowMessageScroll.EndDistance < 1);
        // Only the counts are compared, so this too has to run before the new list is assigned.
        var isUnchanged = logs.Length == Map.LogList.Count;
        // Lines with the same display time are ordered by log_id, which keeps their order steady
        // from one refresh to the next.
        logs = [.. Map.LogList.OrderBy(log => log.LogDisplayAt).ThenBy(log => log.log_id)];
        miniLogMessage.Setup(logs.LastOrDefault());
        if (!IsOpen || isUnchanged)
            return;
        Fill();
        // A reader at the end follows new lines. Otherwise, if older lines came in front, the line
        // that was first is brought to the top: with 10 older lines before it, its index goes from
        // 0 to 10 and the scroll goes to 10.
        if (wasAtEnd)
            logWindowMessageScroll.ScrollToBottom();
        else if (oldest is not null && oldest != logs[0])
            logWindowMessageScroll.ScrollToViewIndex(Array.IndexOf(logs, oldest), isFitToTop: true);
    }

    void Fill()
    {
        goEmptyMessage.SetActive(logs is []);
        logWindowMessageScroll.Setup(logs.Length);
    }

    void Open()
    {
        // The state has to be on before RequestLogHistory is called, since that returns at once
        // while IsOpen is false.
        Node.SetState("open", true);
        SeType.MultiPvpOpenLogWindow.Play();
        Fill();
        logWindowMessageScroll.ScrollToBottom();
        if (!Round.IsRequestedOnceLogHistory)
            RequestLogHistory();
    }

    void Close()
    {
        // Close also runs on a click on the notification window, when the log may be closed
        // already, so the sound is tied to the state.
        if (IsOpen)
            SeType.MultiPvpCloseLogWindow.Play();
        Node.SetState("open", false);
    }

    void RequestLogHistory()
    {
        // An empty list has no oldest line whose time could be sent, and a request still held in
        // asking blocks a second one for the same lines.
        if (!IsOpen || isHistoryEnd || asking.Any || logs is [])
            return;
        var request = new MultiPvpHistoryRequest
        {
            multi_pvp_battle_group_id = Round.BattleGroupId, previous_log_display_at = logs[0].log_display_at,
        };
        this.Send(request, response => isHistoryEnd = response.multi_pvp_logs is []).Holding(asking.Hold(this));
    }
}

/// <summary>It holds the state on for a line that concerns the player.</summary>
public sealed class MultiPvpLogMessageCell : InfiniteGridCell
{
    public Text dateText = null!;
    public Text messageText = null!;

    public void Setup(MultiPvpMultiPvpTopLog? log)
    {
        dateText.SetOrHide(log?.LogDisplayAt);
        messageText.Value = log is null ? LocalizationText.Get("round.log.empty") : CreateMessage(log);
        Node.SetState(States.On, log is { IsAttackerMySelf: true } or { IsDefenderMySelf: true }
            or { ProgressStatus: MultiPvpProgressStatus.get_point });
    }

    string CreateMessage(MultiPvpMultiPvpTopLog log)
    {
        if (log.ProgressStatus == MultiPvpProgressStatus.get_point)
            return LocalizationText.Format("MultiPvpLogGetPoint", MultiPvpUtility.PhaseToName(log.phase), log.point);
        var key = log.ProgressStatus switch
        {
            MultiPvpProgressStatus.site_entry => "MultiPvpLogEntry",
            MultiPvpProgressStatus.site_conquered => "MultiPvpLogConquered",
            MultiPvpProgressStatus.attack_win => "MultiPvpLogAttackerWin",
            MultiPvpProgressStatus.defense_win => "MultiPvpLogDefenderWin",
            _ => DataFault.Report<string>($"ログ表示に対応していないMultiPvpMultiPvpTopLog[{log.progress_status}] LogId[{log.log_id}]が送られています"),
        };
        return key is null ? "" : LocalizationText.Format(
            key,
            log.Site?.Name,
            MultiPvpPlayerDisplayInformation.NameOf(this, Map.GetPlayer(log.attack_player_id, log.attack_world_id)),
            MultiPvpPlayerDisplayInformation.NameOf(this, Map.GetPlayer(log.defense_player_id, log.defense_world_id),
                log.defense_npc_setting_id));
    }
}
