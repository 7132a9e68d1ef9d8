/*
 * Runs the show that fits the latest answer. Refresh calls SetRoutine, which picks a routine by
 * mode, and Present stops the old one before starting it. The routines wait for moments named in
 * the answer, then draw the same detail again or request a new one, and either way control comes
 * back to SetRoutine. The field presentation holds the mode and moment being played, so that an
 * equal answer does not restart the show. A change of owner bypasses all this with
 * ResultRoutineBySiteConquered, which ends on the map.
 */
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

// What is played between two answers. One routine runs at a time, and ends when the screen is covered.
public sealed partial class TownMultiPvpSiteDetailLayer
{
    public Node middle = null!;
    public Text stageText = null!;
    public Tween stageTextAnimation = null!;
    public Particles resultEffect = null!;
    public CommonPushButton skipButton = null!;
    public float reloadOffsetSeconds = 1;
    public float resultSiteConqueredStartToastSeconds = 1.5f;
    public float resultSiteConqueredShowToastSeconds = 3.5f;

    (SiteDetailMode Mode, string NextRequestAt)? presentation;
    bool isEnableResultSiteConqueredSkip;

    /// <summary>
    /// Read from the skip button, which is turned on at the start of the conquest show. Showing
    /// that button for another purpose would stop OnMapUpdated from requesting.
    /// </summary>
    bool IsConquered => skipButton.Node.ActiveSelf;

    void SetRoutine(MultiPvpSiteDetail detail)
    {
        if (presentation == (detail.Mode, detail.next_request_at))
            return;
        presentation = (detail.Mode, detail.next_request_at);
        Announce(detail.Mode switch
        {
            SiteDetailMode.InBattle => "round.stage.battle",
            SiteDetailMode.Replacing => "round.stage.replacing",
            SiteDetailMode.Result => $"round.stage.{detail.last_site_history.ProgressStatus}",
            _ => null,
        });
        // A battle with no defender on stage has no show, and falls through to waiting for the
        // next moment.
        Present(detail.Mode switch
        {
            SiteDetailMode.InBattle when defenseTeamList.TopTeamModel is not null => BattleRoutine(detail),
            SiteDetailMode.Result => ResultRoutine(detail),
            SiteDetailMode.Replacing => SiteReplacingRoutine(detail),
            _ => WaitNextRequestRoutine(detail),
        });
    }

    void Present(IEnumerator routine)
    {
        // The old routine stops even if the node is hidden and no new one can start.
        // OnLayerResumeFrom later clears presentation and starts the show again.
        StopAllRoutines();
        if (Node.ActiveInHierarchy)
            StartRoutine(routine);
    }

    void Announce(string? key)
    {
        stageText.SetOrHide(key is null ? null : LocalizationText.Get(key));
        if (key is not null)
            stageTextAnimation.PlayAnimation();
    }

    /// <summary>A list that is open would hide half of the lamp.</summary>
    void FadeMiddle() => middle.FadeTo(
        attackTeamList.slideAnimation.IsOpened || defenseTeamList.slideAnimation.IsOpened ? 0 : 1, attackTeamList.slideAnimation.duration);

    /// <summary>
    /// The offset gives the server some slack: at 1 second, a moment of 12:00:00 has passed only
    /// after 12:00:01.
    /// </summary>
    bool HasPassed(DateTimeOffset moment) => ServerDateTime.Now > moment.AddSeconds(reloadOffsetSeconds);

    IEnumerator WaitNextRequestRoutine(MultiPvpSiteDetail detail)
    {
        var at = detail.NextRequestAt;
        // No next moment is named, so the routine ends and no timed request follows.
        if (at.IsDefault())
            yield break;
        // Waits even if the moment is already past. Otherwise answers that keep naming a past
        // moment would set off requests without a pause.
        yield return Wait.Seconds(reloadOffsetSeconds);
        yield return Wait.Until(() => HasPassed(at));
        // Without this, an answer with the same mode and moment would be turned away by
        // SetRoutine, and nothing would be left running to ask again.
        presentation = null;
        RequestSiteDetail();
    }

    IEnumerator BattleRoutine(MultiPvpSiteDetail detail)
    {
        // The time is checked between rounds, so a round that has begun is played to its end by
        // both sides.
        while (!HasPassed(detail.NextRequestAt))
        {
            yield return attackTeamList.PlayAttack(defenseTeamList);
            yield return defenseTeamList.PlayAttack(attackTeamList);
        }
        yield return WaitNextRequestRoutine(detail);
    }

    IEnumerator ResultRoutine(MultiPvpSiteDetail detail)
    {
        var endAt = detail.BattleResultEndAt;
        // If the result's time was already over when the answer was shown, the poses appear
        // without sound or effect.
        PlayResult(detail.last_site_history, isFresh: !HasPassed(endAt));
        yield return Wait.Until(() => HasPassed(endAt));
        RedrawTeams();
        if (detail.IsArrival)
            Refresh();
        else
            yield return WaitNextRequestRoutine(detail);
    }

    IEnumerator SiteReplacingRoutine(MultiPvpSiteDetail detail)
    {
        var endAt = detail.SiteReplaceCompletedAt;
        ForceUpdate();
        yield return Wait.Until(() => HasPassed(endAt));
        // Draws the detail at hand, without a request. A new routine starts only if its mode has
        // changed by now.
        Refresh();
    }

    IEnumerator ResultRoutineBySiteConquered(MultiPvpSiteDetail detail)
    {
        var owner = Map.GetPlayer(detail.owner_player_id, detail.owner_world_id);
        // The field siteDetail still holds the answer from before the change, and so names the
        // former owner, while the parameter names the new one.
        var loser = Map.GetPlayer(siteDetail!.owner_player_id, siteDetail.owner_world_id);
        battleDetailButton.Node.SetActive(false);
        attackButton.Node.SetActive(false);
        defenseButton.Node.SetActive(false);
        stackTeamCountText.Value = "";
        skipButton.Node.SetActive(true);
        // Its place is the toast's, which says the same.
        log.Node.SetActive(false);
        Announce(loser is { IsMySelf: true } ? "round.stage.lost" : "round.stage.site_conquered");
        PlayResult(detail.last_site_history, isFresh: true);
        if (detail.Site is { } site)
            landmarkIcon.Setup(site, owner, LevelOf(SiteId));
        yield return Wait.Seconds(resultSiteConqueredStartToastSeconds);
        // Skipping is possible from the toast on. Before that, a tap on the button does nothing.
        isEnableResultSiteConqueredSkip = true;
        this.ShowSiteConqueredToast(owner, loser, defenseTeamList.TopTeamModel?.NpcSettingId ?? 0);
        yield return Wait.Seconds(resultSiteConqueredShowToastSeconds);
        ReturnToMap();
    }

    void PlayResult(MultiPvpSiteHistory history, bool isFresh)
    {
        // Whatever is not a defense_win counts as a win for the attackers, a conquest included.
        var isDefenseWin = history.ProgressStatus == MultiPvpProgressStatus.defense_win;
        attackTeamList.PlayResult(!isDefenseWin);
        defenseTeamList.PlayResult(isDefenseWin);
        if (!isFresh)
            return;
        // Looks at the losing side: after a defense_win that is the attackers. Someone who only
        // watches hears the winning sound.
        var isOwnLoss = MultiPvpTeamCellModel.Of(history, isAttack: isDefenseWin).IsMySelf;
        (isOwnLoss ? SeType.MultiPvpResultLose : SeType.MultiPvpResultWin).Play();
        if (!isOwnLoss)
            resultEffect.Play();
        ForceUpdate();
    }

    void OnClickSkip()
    {
        if (!isEnableResultSiteConqueredSkip)
            return;
        // Stopped first, or the routine would go on to call ReturnToMap a second time.
        StopAllRoutines();
        ComponentLocator.GetOrNull<CommonToast>()?.ForceEndToast();
        ReturnToMap();
    }
}
