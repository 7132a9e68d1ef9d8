/*
 * Decides what the map shows by itself when it comes to the front. PlayEffectInOrder tries the
 * class announcement, the day's start or end, the situation and last the changes on the map; a
 * step that returns true has taken the screen and ends the run. The run starts again after the
 * appear animation, the day effect, the curtain and a change of phase. What was shown is
 * remembered in Settings, Properties or Map, so the next run gets further.
 */
using System.Globalization;
using static Korvane.Town.MultiPvp.LampRound;

namespace Korvane.Town.MultiPvp;

// What the map has to tell, one thing after the other. It holds the state "morning" before a day's play, and "night" after it.
public sealed partial class TownMultiPvpMapLayer
{
    public Timeline dayEffect = null!;
    public Text dayText = null!;
    public Text dayNoteText = null!;

    readonly SerialDisposable phaseTimer = new();

    bool IsInFront => View is { IsTopView: true } && Node.ActiveInHierarchy && !dayEffect.IsPlaying;

    protected override void OnFinishAppearAnimation() => PlayEffectInOrder();

    /// <summary>True the first time that it is asked with this value.</summary>
    static bool IsNews(string key, string value)
    {
        // Asking also stores the value, so ask only when the news will be shown at once.
        var isNews = Settings.GetString(key) != value;
        Settings.SetString(key, value);
        return isNews;
    }

    void PlayEffectInOrder()
    {
        // The order of these checks matters: each step marks its news as seen, and stopping at the
        // first true one leaves the later news for the next run.
        if (IsInFront && !mapView.mapTexture.HasLoading && Round.MapInformation is not null
            && !PushClassAnnouncement() && !PlayStartEndEffectIfNeeded() && !PushSituationIfNeeded())
            PlayConqueredEffect();
    }

    bool PushClassAnnouncement()
    {
        if (!IsNews(PlayerPrefsKeys.MultiPvpLastClassAnnouncementBattleGroupId, Round.BattleGroupId.ToString(CultureInfo.InvariantCulture)))
            return false;
        ViewDirector.Push("TownMultiPvpClassAnnouncement");
        return true;
    }

    bool PlayStartEndEffectIfNeeded()
    {
        // Start and end have a key each, but both store the moment at which the day's play starts.
        // Whoever first opens the map after the end sees only the end effect.
        var isStart = Round.IsInBattlePhase;
        var key = isStart ? PlayerPrefsKeys.MultiPvpLastPlayStartEffectDate : PlayerPrefsKeys.MultiPvpLastPlayEndEffectDate;
        // IsNews comes last, or the key would be used up before the play has started.
        if (Entry.Today is not { } today || ServerDateTime.Now < Round.StartBattlePhaseAt
            || !IsNews(key, Round.StartBattlePhaseAt.ToISOString()))
            return false;
        dayText.Format(today.Day);
        dayNoteText.SetLocalizationKey(isStart ? "round.day.start" : "round.day.end");
        (isStart ? SeType.MultiPvpStartBattle : SeType.MultiPvpEndBattle).Play();
        StartRoutine(PlayDayEffect());
        return true;
    }

    IEnumerator PlayDayEffect()
    {
        using (this.BlockTaps())
        {
            dayEffect.Node.SetActive(true);
            dayEffect.Play();
            yield return Wait.While(() => dayEffect.IsPlaying);
            dayEffect.Node.SetActive(false);
        }
        // The key is stored by now, so this run passes the day effect and goes on to the
        // situation.
        PlayEffectInOrder();
    }

    bool PushSituationIfNeeded()
    {
        if (Properties.IsViewedSituationOnce)
            return false;
        // Set before the test for empty lists, so the situation is looked at once even if there
        // was nothing to tell.
        Properties.IsViewedSituationOnce = true;
        var situation = new MultiPvpSituationProperties
        {
            ResultSiteModels = MultiPvpUtility.ToSituationResultSiteModels(Map.SituationLogList),
            DefenseSiteModels = MultiPvpUtility.ToSituationDefenseSiteModels(Map.GetOwnerSiteEntries()),
        };
        if (situation is { ResultSiteModels: [], DefenseSiteModels: [] })
            return false;
        // The log is marked as viewed only when it is shown, and after the lists were made from
        // it.
        Map.ViewedSituationLog();
        ViewDirector.Push("TownMultiPvpSituation", situation);
        return true;
    }

    void PlayConqueredEffect()
    {
        if (!IsInFront)
            return;
        // Of the changes that concern the player, gains come before losses, then the highest
        // level, then the lowest id.
        var nearest = Map.ChangeOwnerSiteInformationList.Where(change => change.IsRelatedMySelf)
            .OrderByDescending(change => change.CurrentOwnerPlayer is { IsMySelf: true })
            .ThenByDescending(change => LevelOf(change.SiteId)).ThenBy(change => change.SiteId).FirstOrDefault();
        if (nearest is not null)
        {
            FocusAndSelectLandmark(nearest.SiteId);
            // Must follow the focus above, since FocusLandmark disposes of a waiting timer.
            mapView.FocusUncoveredLater(nearest.SiteId);
            this.BlockTapsFor(mapView.focusDuration);
        }
        // Comes last, because the lamps remove the changes from Map that were searched above.
        mapView.PlayConqueredEffect();
    }

    void SetupPhaseEffect()
    {
        // Morning is a day of play before its start. Night is whatever is neither morning nor
        // play.
        var isMorning = Entry.IsCurrentInBattle && ServerDateTime.Now < Round.StartBattlePhaseAt;
        Node.SetState("morning", isMorning);
        Node.SetState("night", !isMorning && !IsPlaying);
        attackButton.SetColor(IsPlaying);
        defenseButton.SetColor(IsPlaying);
        dayEffect.Node.SetActive(dayEffect.IsPlaying);
        StartRefreshCoolTime();
        // The phase includes its last instant, so the timer fires just after it.
        var changesAt = (isMorning ? Round.StartBattlePhaseAt : Round.EndBattlePhaseAt).AddTicks(1);
        // At night no change is due and the old timer is dropped. Otherwise this sets itself up
        // again, from morning to play and from play to night.
        phaseTimer.Disposable = !isMorning && !IsPlaying ? null : ServerTimer.At(changesAt, () =>
        {
            // Behind another view nothing happens here; OnLayerAppear sets the phase up when the
            // map returns.
            if (!IsInFront)
                return;
            SetupPhaseEffect();
            PlayEffectInOrder();
        });
    }
}
