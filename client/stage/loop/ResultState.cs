/*
 * Closes a show and hands the loop back to StartState. Enter starts MainRoutine on the director;
 * it sends the end request, writes the log, then waits for three moments in turn: the fade of the
 * music, the end of the show, and the start of the next. The routine runs on without a view, so
 * drawing is guarded by Context.IsActive, and OnActivate draws the present state for a view that
 * comes midway.
 */
using Korvane.Town.Battle;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Produce;

/// <summary>Has the show paid, shows what it brought, and counts down to the end of its slot.</summary>
public sealed class ResultState : ProduceStateBase
{
    const double BattleEndOffsetMillSeconds = 500;
    const int BgmFadeOutMillSeconds = 5000;
    const int BgmFadeOutOffsetMillSeconds = 1000;

    bool isResultWait;

    /// <summary>
    /// EndWaitSeconds turns negative once the battle clock passes the end, and a fade needs a
    /// length of zero or more.
    /// </summary>
    float RemainingMilliseconds => Math.Max(0, Context.EndWaitSeconds * 1000);

    protected override void Enter()
    {
        base.Enter();
        // Until the end request is over, a view that comes must not be shown a result.
        isResultWait = false;
        if (Context.IsActive)
            ShowCountDown(isAnimation: true);
        Context.Director.StartRoutine(MainRoutine());
    }

    protected override void OnActivate()
    {
        base.OnActivate();
        ShowCountDown(isAnimation: false);
        SetBgm();
        View.ShowAvatarThumbnail(true);
        // A view that comes late gets the outcome without the reward lines, which only ShowResult
        // passes on.
        if (isResultWait)
            View.SetResult(Context.IsWin);
    }

    protected override void OnResume()
    {
        base.OnResume();
        if (Context.IsActive)
            SetBgm();
    }

    protected override void OnSetBgm() => BgmFadeOut();

    IEnumerator MainRoutine()
    {
        // Must finish before the log and the result, which read the reward it leaves in the
        // context. If it fails, the reward stays null and the routine still goes on.
        yield return EndRequest();
        SetResultLog();
        if (Context.IsAlreadyExecutedEnd)
            Context.StockMessageLogs.Add(LogCell.Parameter.Of("BattleLog-ResumeProduce"));
        Context.StockMessageLogs.Add(LogCell.Parameter.Of("BattleLog-Ready"));
        if (Context.IsActive)
            ShowResult();
        Broker.Default.Publish(new EndProduce());
        isResultWait = true;

        var show = Context.ProduceStageStart!;
        // A show of 60000 ms starts its fade at 55000.
        var fadeAt = show.EndMilliseconds - BgmFadeOutMillSeconds;
        var nextStartAt = show.EndTime.AddMilliseconds(BattleEndOffsetMillSeconds);
        while (Context.CurrentBattleMilliseconds <= fadeAt)
            yield return null;
        BgmFadeOut();
        while (IsStillBefore(show.EndTime))
            yield return null;
        if (Context.IsActive)
            View.EndBows();
        while (IsStillBefore(nextStartAt))
            yield return null;
        Send(StateEventId.Start);

        // By a clock that has been set back, the show has yet to begin. The server has another one by then.
        bool IsStillBefore(DateTimeOffset moment) => ServerDateTime.Now is var now && show.StartTime <= now && now < moment;
    }

    void ShowCountDown(bool isAnimation)
    {
        View.SetAvatarInteractable(false, isIgnoreButton: false);
        View.SetCountDown(Context.EndWaitSeconds, isAnimation);
        SetAppealGaugeUIByResult();
    }

    void ShowResult()
    {
        var result = Context.BattleResult;
        if (Context.Reward is { } reward)
        {
            var lines = Context.IsWin ? BattleUtility.GetResultRewardParameters(reward) : [];
            View.SetResult(Context.IsWin, result.GameMode, result.BattleResource.deck_name, lines);
        }
        else
            View.SetResult(Context.IsWin);
        SetMessageLogsFromStock();
    }

    void BgmFadeOut()
    {
        // The fade outlasts the show by a second: with 5000 ms left it takes (5000 + 1000) / 1000
        // = 6 seconds.
        if (Context.IsActive)
            StopBgm((RemainingMilliseconds + BgmFadeOutOffsetMillSeconds) / 1000);
    }
}
