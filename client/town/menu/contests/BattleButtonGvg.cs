/*
 * Shows the festival's season, the day's hours and the reason it is shut, and takes the player to
 * the map, the leagues or the troupe. Show needs both the server's answer and the stored festival;
 * Schedule joins the two conditions, and while it is null the bill is mostly left alone. Judge
 * turns status and schedule into the line and the refusal, and both Show and OnClick ask it, so
 * that colour and click follow one rule. EditObstacle does the same for the edit button. Each full
 * Show also sets one timer for the next change that the clock alone brings about.
 */
using Pellox.Town.Live.Gvg;

namespace Korvane.Common.GlobalMenu;

/// <summary>The bill of the Square Festival: the season, the day's hours, and why one cannot go in.</summary>
public sealed class BattleButtonGvg : BattleButton
{
    const string MapViewName = "TownGvgMap";
    const string TroupeViewName = "TownMember";
    const string ClassViewName = "TownGvgClassInformationDialog";

    public Text seasonPeriodText = null!;
    public Text declareWarPeriodText = null!;
    public Text conquerPeriodText = null!;
    public Text notOpenText = null!;
    public CommonPushButton editButton = null!;

    /// <summary>
    /// Holds the one pending timer. AwaitNextChange disposes it before it looks for another, so
    /// repeated refreshes do not pile up.
    /// </summary>
    IDisposable? nextChange;

    static GvgEntity? Festival => EntityRepository.GetOrNull<GvgEntity>();
    /// <summary>
    /// A stored guild that the player has not joined counts as none, so callers need one null check
    /// for both cases.
    /// </summary>
    static GuildEntity? Guild => EntityRepository.GetOrNull<GuildEntity>() is { IsGuildJoined: true } guild ? guild : null;

    /// <summary>
    /// Before the first answer this is whichever status has the value 0. Show and OnClick therefore
    /// test Schedule before they judge by it.
    /// </summary>
    GvgTourStatusType Status => (GvgTourStatusType)(Answer?.gvg.tour_status ?? 0);
    /// <summary>
    /// Null until an answer has come and the festival is stored. A schedule that is not null thus
    /// proves that Festival was there too, which is what the "Festival!" in Show rests on.
    /// </summary>
    GvgSchedule? Schedule => Answer is null ? null : Festival?.Schedule;

    /// <summary>Why the cast cannot be changed, or null.</summary>
    string? EditObstacle => Guild is null ? LocalizationText.Get("BattleButtonGvg-16")
        : Status == GvgTourStatusType.active && Schedule is { } schedule && schedule.IsWithinPeriodOfDeckFixed()
            ? LocalizationText.Format("BattleButtonGvg-17", schedule.DeckFixedStartAt, schedule.DeckFixedEndAt)
        : null;

    /// <summary>The line on the bill, if any, and the toast that refuses a click; without a toast the way is open.</summary>
    public static (string? LineKey, string? Toast) Judge(GvgTourStatusType status, GvgSchedule schedule) => status switch
    {
        GvgTourStatusType.active or GvgTourStatusType.condition_unmet when schedule.is_pre_matching =>
            ("BattleButtonGvg-05", Say("08", schedule.PreMatchingEndAt)),
        GvgTourStatusType.active when schedule.IsWithinPeriodOfStandbyConquer() => (null, Say("12")),
        GvgTourStatusType.active when schedule.IsWithinPeriodOfAggregate() => (null, Say("13")),
        GvgTourStatusType.active => (null, null),
        GvgTourStatusType.keep_result => ("BattleButtonGvg-10", null),
        GvgTourStatusType.out_of_season => ("menu.festival.no_season", LocalizationText.Get("menu.festival.no_season")),
        GvgTourStatusType.maintenance => (null, Say("11")),
        GvgTourStatusType.condition_unmet => ("BattleButtonGvg-04", Say("07")),
        GvgTourStatusType.suspension when schedule.IsWithinSuspensionWeek(ServerDateTime.Now) =>
            ("BattleButtonGvg-04", Say("15", schedule.GetCurrentSuspensionWeek(), schedule.GetCurrentSuspensionWeek().AddDays(6))),
        GvgTourStatusType.suspension when GameDay.Today.DayOfWeek == DayOfWeek.Sunday => ("BattleButtonGvg-04", Say("14")),
        _ => ("BattleButtonGvg-04", Say("06")),
    };

    protected override void OnCreated()
    {
        // The base already refreshes here, before any answer can have been set up, so Show must
        // cope with a missing schedule.
        base.OnCreated();
        editButton.OnClickUp.AddListener(OnClickEdit);
        On<UpdateGvgBadgeMessage>(Refresh);
        On<UpdateAllUnitDeckMessage>(Refresh);
    }

    protected override void Show()
    {
        var schedule = Schedule;
        // The comparison with out_of_season counts only once there is a schedule; without one, the
        // season and the hours are both hidden.
        var hasSeason = schedule is not null && Status != GvgTourStatusType.out_of_season;
        commonBadge.SetActive(schedule is not null && Festival!.IsGvgButtonBadge());
        editButton.IsInteractable = schedule is not null;
        seasonPeriodText.Node.SetActive(hasSeason);
        // While the result is kept, the season stays on the bill but the day's hours go.
        foreach (var hours in new[] { declareWarPeriodText, conquerPeriodText })
            hours.Node.SetActive(hasSeason && Status != GvgTourStatusType.keep_result);
        // The colours, the line and the timer below all need the schedule; without it they stay as
        // they were.
        if (schedule is null)
            return;

        var (lineKey, toast) = Judge(Status, schedule);
        // Grey is a colour here and does not block the click: OnClick still runs and shows the
        // toast. The edit button works the same way with its own reason.
        button.SetColor(toast is null);
        editButton.SetColor(EditObstacle is null);
        notOpenText.SetOrHide(lineKey is null ? "" : LocalizationText.Get(lineKey));
        // The season's end is shown one day earlier: an EndAt on the 8th reads as the 7th. A
        // default date is passed on as it is, since no day can be taken from the smallest date.
        if (Festival!.CurrentSeason is { } season)
            seasonPeriodText.Format(season.StartAt, season.EndAt.IsDefault() ? season.EndAt : season.EndAt.AddDays(-1));
        declareWarPeriodText.Format(schedule.DeclareWarStartAt, schedule.DeclareWarEndAt);
        conquerPeriodText.Format(schedule.ConquerStartAt, schedule.ConquerEndAt);
        // Two ends for Judge and both edges of the fixed-deck period for EditObstacle. They need
        // not be in order, as AwaitNextChange sorts them.
        AwaitNextChange([schedule.StandbyConquerEndAt, schedule.AggregateEndAt, schedule.DeckFixedStartAt, schedule.DeckFixedEndAt]);
    }

    protected override void OnClick()
    {
        if (Schedule is not { } schedule || Festival is not { } festival)
            return;
        // Judged again at the click, because the clock may have passed a limit since the bill was
        // drawn. Without a battle group the leagues are shown; otherwise the map opens.
        // IsAlreadyAt closes the list as a side effect, so it is asked after IsOwnTour: when that
        // is false, the map is replaced even if it is on top.
        if (Judge(Status, schedule).Toast is { } toast)
            this.ShowToast(toast);
        else if (festival.BattleGroupId == 0)
            ShowLeagues(festival);
        else if (!(festival.IsOwnTour && IsAlreadyAt(MapViewName)))
            ViewDirector.Current.Replace(0, MapViewName, new GvgMapProperties { BattleGroupId = festival.BattleGroupId });
    }

    // The festival has no cast of its own: its teams are picked on the map, from the whole troupe as it stands.
    void OnClickEdit()
    {
        if (EditObstacle is { } reason)
            this.ShowToast(reason);
        else if (!IsAlreadyAt(TroupeViewName))
            ViewDirector.Current.Replace(0, TroupeViewName);
    }

    // The periods include their last second.
    void AwaitNextChange(DateTimeOffset[] moments)
    {
        // Disposed even if no moment is left, so that a timer from an older schedule cannot fire.
        nextChange?.Dispose();
        // A moment equal to now still lies within its period, so it is kept and the timer fires
        // one tick later. With an end at 12:00:00, a refresh at exactly 12:00:00 would find the
        // period still on; one tick after, it is over and the next moment is picked.
        if (moments.Where(moment => moment >= ServerDateTime.Now).Order().ToArray() is [var next, ..])
            nextChange = ServerTimer.At(next.AddTicks(1), Refresh).AddTo(this);
    }

    /// <summary>A guild that did not qualify is first told why, once a week.</summary>
    static void ShowLeagues(GvgEntity festival)
    {
        var key = PlayerPrefsKeys.GvgNotMatchingDialogFirstLook;
        // Season, week and guild together make up what was seen, so a change in one of them brings
        // the dialog back. Without a guild or a season there is nothing to remember, and the class
        // view opens at once.
        var look = Guild is { } guild && festival.CurrentSeason is { } season
            ? new NotMatchingDialogFirstLook
            {
                seasonId = season.id, weekNumber = festival.CurrentWeekNumber, guildId = guild.Guild.guild_id,
            }
            : null;
        if (look is null || look == PlayerPrefsJson.GetPrefs<NotMatchingDialogFirstLook>(key))
        {
            ViewDirector.Current.Push(ClassViewName);
            return;
        }
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            Icon = "square",
            Title = LocalizationText.Get("TownGvgNotMeetParticipationConditionsDialog-Title"),
            Message = LocalizationText.Format("TownGvgNotMeetParticipationConditionsDialog-Message",
                CommonSettingType.gvg_participation_threshold_guild_point.ToValue()),
            BackButton = LocalizationText.Get("dialog_button_ok"),
            OnClosed = () =>
            {
                // Saved on closing, not on opening: a dialog that was not closed does not count as
                // seen. The class view follows from here, so both ways end there.
                PlayerPrefsJson.SetPrefs(key, look);
                ViewDirector.Current.Push(ClassViewName);
            },
        });
    }

    /// <summary>
    /// Puts the number into the key: Say("08", end) formats the text "BattleButtonGvg-08" with that
    /// end.
    /// </summary>
    static string Say(string number, params ReadOnlySpan<object?> args) => LocalizationText.Format($"BattleButtonGvg-{number}", args);

    /// <summary>
    /// A record, because ShowLeagues compares the saved look with the new one by value. A field
    /// added here takes part in that comparison.
    /// </summary>
    sealed record NotMatchingDialogFirstLook
    {
        public int seasonId;
        public int weekNumber;
        public long guildId;
    }
}
