/*
 * Works out one ButtonState from the lock, the server's answer and the stored round, and lets it
 * decide the colour, the message and what a click does. Show draws all of it and then sets timers
 * for the phases of a battle day. The timer for the opening of the map leads back to a full
 * Refresh; the others announce a badge change. That announcement is a message this bill hears
 * itself, through UpdateBadge, so badges are redrawn without setting the timers again.
 */
using Korvane.Town.MultiPvp;

namespace Korvane.Common.GlobalMenu;

/// <summary>The bill of the Lamp Round. As it is always there, it also sees the day's phases change.</summary>
public sealed class BattleButtonMultiPvp : BattleButton
{
    const string ViewName = "TownMultiPvpMap";

    public Text seasonText = null!;
    public Text inactiveMessageText = null!;
    public Text nextEntryText = null!;
    public CommonPushButton entryButton = null!;
    public CommonPushButton editButton = null!;
    public CommonPushButton helpButton = null!;
    public CommonBadge entryBadge = null!;
    public CommonBadge editBadge = null!;

    /// <summary>
    /// Cleared and filled again by AwaitPhases, and disposed for good with the component.
    /// </summary>
    readonly CompositeDisposable timers = [];

    /// <summary>The names are part of the keys of their texts.</summary>
    public enum ButtonState
    {
        Locked, Open, NotMatchingWeek, StandbyBattleStart, StandbyMatchingFriday, Maintenance, EntryUnitCount, OutOfSeason,
        NextWeekSeasonStart, Suspension,
    }

    /// <summary>
    /// The order of the arms is their precedence. Lock, maintenance and suspension come first and
    /// hold even without a round; a matched round under maintenance is therefore Maintenance, not
    /// Open. A player with too few units for next week gets EntryUnitCount even if a season is
    /// running, because that arm stands above NotMatchingWeek. A missing round matches none of the
    /// property patterns and ends as OutOfSeason.
    /// </summary>
    public ButtonState State => Round switch
    {
        _ when IsLocked => ButtonState.Locked,
        _ when Answer is { is_multi_pvp_maintenance: true } => ButtonState.Maintenance,
        _ when Answer is { is_multi_pvp_suspension: true } => ButtonState.Suspension,
        { IsMatched: true } round => IsBeforeFirstDay(round) ? ButtonState.StandbyBattleStart : ButtonState.Open,
        { IsStandbyMatchingFriday: true } => ButtonState.StandbyMatchingFriday,
        { NextWeek: not null, CanEntryByDeck: false } => ButtonState.EntryUnitCount,
        { CurrentSeason: not null } => ButtonState.NotMatchingWeek,
        { NextWeek: not null } => ButtonState.NextWeekSeasonStart,
        _ => ButtonState.OutOfSeason,
    };

    static MultiPvpEntity? Round => EntityRepository.GetOrNull<MultiPvpEntity>();
    static DateTimeOffset MapOpensAt => MultiPvpTimeSettingType.matching_first_day_in_map_time.ToDateTime();

    /// <summary>
    /// Finds the season that covers the start of next week, the earliest if several do. Null
    /// without a next week or a fitting row.
    /// </summary>
    static MultiPvpSeasonData? NextWeekSeason => Round?.NextWeek is { } week
        ? MasterDataManager.Current.MultiPvpSeason.OrderBy(row => row.StartDate)
            .FirstOrDefault(row => row.IsDateTimeWithinPeriod(week.StartAt))
        : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        Opens(entryButton, "TownMultiPvpEntryDialog");
        Opens(editButton, "TownMultiPvpUnitSelect", () => new MultiPvpUnitSelectProperties { EditMode = MultiPvpUtility.GetEditMode() });
        Opens(helpButton, "CommonHelpDialog", () => new CommonHelpDialogProperties { TopViewName = ViewName });
        On<UpdateMultiPvpDeckMessage>(Refresh);
        On<UpdateMultiPvpNextEntryMessage>(Refresh);
        // Badges alone, not Refresh: a timer that announces badges must not rebuild the timers it
        // belongs to.
        On<UpdateMultiPvpBadgeMessage>(UpdateBadge);
        On<UnitOpenedMessage>(AnnounceBadges);
        On<RemoveUnitsMessage>(AnnounceBadges);
    }

    protected override void OnDestroyed() => timers.Dispose();

    protected override void Show()
    {
        var (state, round) = (State, Round);
        button.SetColor(state == ButtonState.Open);
        inactiveMessageText.SetOrHide(state == ButtonState.Open ? "" : LocalizationText.Get($"MultiPvpButtonState-{state}"));
        // The running season goes first; the one of next week fills in when none is running.
        seasonText.SetOrHide((round?.CurrentSeason ?? NextWeekSeason) is { } season
            ? LocalizationText.Format("menu.round.season", season.MoveToServerTimeStartDate, GameDay.Of(season.MoveToServerTimeEndDate))
            : "");
        nextEntryText.SetOrHide(round?.NextWeek is { } week ? NextEntry(round, week) : "");
        // Depends on next week, not on the state of this one: entry can be open while the map is
        // shut, but not under maintenance.
        entryButton.IsInteractable = round?.NextWeek is not null && state != ButtonState.Maintenance;
        UpdateBadge();
        AwaitPhases(round);
    }

    protected override void OnClick()
    {
        // Out of season has a fixed text. The other closed states choose theirs by name, such as
        // "MultiPvp-Toast-Suspension", and get the next season's title, which may be null.
        if (State == ButtonState.OutOfSeason)
            this.ShowLocalizedToast("MultiPvpWaitForNextSeason");
        else if (State != ButtonState.Open)
            this.ShowLocalizationFormatToast($"MultiPvp-Toast-{State}", NextWeekSeason?.Title);
        else if (!IsAlreadyAt(ViewName) && Round is { } round)
        {
            // Tells the server which log was displayed last. The map is opened in the callback, so
            // the player stays here until the answer has come.
            var request = new MultiPvpTopRequest
            {
                last_log_display_at = round.GetLastDisplayAtString(), last_log_id = round.LastLogId,
                multi_pvp_battle_group_id = round.BattleGroupId,
            };
            this.Send(request, _ =>
                ViewDirector.Current.Replace(0, ViewName, new MultiPvpMapProperties { LastRefreshAt = ServerDateTime.Now }));
        }
    }

    /// <summary>The next round for the player, or what they still lack for it.</summary>
    static string NextEntry(MultiPvpEntity round, MultiPvpWeek week) =>
        !round.CanEntryByLimitedMission ? LocalizationText.Format(
            "menu.round.errands", round.CurrentLimitedMissionPoint, MultiPvpSettingType.mission_achieved_count_threshold.ToValue())
        : !round.CanEntryByDeck ? LocalizationText.Format(
            "menu.round.cast", round.DeckPlayerUnits.Count, MultiPvpSettingType.min_deck_select_count.ToValue())
        : LocalizationText.Format(
            round.Overview.next_multi_pvp_entry.is_first_half ? "menu.round.first_half" : "menu.round.second_half", week.StartAt);

    void UpdateBadge()
    {
        // A locked bill is treated as having no round, which turns all three badges off. This
        // matters because badge messages also arrive while it is locked, and ShowLocked hides just
        // the common badge.
        var round = IsLocked ? null : Round;
        commonBadge.SetActive(round is { IsContentsBadgeOn: true });
        entryBadge.SetActive(round is { IsEntryBadgeOn: true });
        editBadge.SetActive(round is { IsEditBadgeOn: true });
    }

    void AwaitPhases(MultiPvpEntity? round)
    {
        // Comes before the check, so that a round which is no longer in battle also loses its old
        // timers.
        timers.Clear();
        if (round is not { IsMatched: true, Overview.current_multi_pvp_entry.IsCurrentInBattle: true })
            return;
        // The opening of the map can turn StandbyBattleStart into Open, so the whole bill is
        // redrawn; the later phases touch badges alone.
        Await(MapOpensAt, Refresh);
        Await(round.StartBattlePhaseAt, AnnounceBadges);
        Await(round.StartMiddlePointPhaseAt, Recover);
        Await(round.EndBattlePhaseAt, Recover);

        void Await(DateTimeOffset moment, Action act)
        {
            // Strictly later than now. When the map's timer fires at, say, 10:00 and Refresh comes
            // back here at 10:00, that moment is not set again, and the refresh does not repeat
            // itself.
            if (moment > ServerDateTime.Now)
                timers.Add(ServerTimer.At(moment, act));
        }

        void Recover()
        {
            // Recovered before the announcement, so that listeners already find the new count.
            round.RecoverUnitUsableCount();
            AnnounceBadges();
        }
    }

    /// <summary>
    /// True on the weekday of the first battle day, until the map's hour. On the other days of a
    /// matched round the state is Open at any hour.
    /// </summary>
    static bool IsBeforeFirstDay(MultiPvpEntity round) =>
        round.Overview.current_multi_pvp_entry.FirstDay is { IsMatchCurrentDayOfWeek: true } && ServerDateTime.Now < MapOpensAt;

    static void AnnounceBadges() => Publish(new UpdateMultiPvpBadgeMessage());
}
