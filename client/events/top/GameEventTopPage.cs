/*
 * Draws the chosen event from one GameEventRaidInfo. Setup stores the model and then fills each
 * text and node from it, partly through HoursText, StatusText and Points, which read the stored
 * model and not a parameter. The texts are worked out once per Setup, so a countdown or a change
 * of state shows only when Setup runs again. The schedule button opens its dialog for the model
 * stored last.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>The chosen event in figures: its hours, its end, the player's points and tries.</summary>
public sealed class GameEventTopPage : Component
{
    /// <summary>
    /// The most opening windows spelled out in the hours line; the schedule dialog lists the rest.
    /// </summary>
    const int OpenTimeTakeMax = 3;

    public GameEventName gameEventName = null!;
    public Text kindText = null!;
    public Text lineText = null!;

    /// <summary>How far the events have grown with the player's Bigger Sign.</summary>
    public Node bossLevelRoot = null!;

    public Text bossLevelText = null!;
    public Node goCoop = null!;
    public Text performanceTime = null!;
    public CommonPushButton scheduleButton = null!;
    public Text openTime = null!;
    public Node raidPointRoot = null!;
    public Text raidPointText = null!;
    public GameEventGuildRanking guildRanking = null!;
    public GameEventQuestChallengeCount remainingChallenge = null!;
    public Text challengeStatusText = null!;
    public GameEventPresentChanceTag presentChanceTag = null!;

    /// <summary>What sets the kind apart. It gives way to a Fair Wind.</summary>
    public Node ruleRoot = null!;

    public Text ruleText = null!;

    GameEventRaidInfo model = null!;

    public void Setup(GameEventRaidInfo gameEvent)
    {
        // Must come first, since the helpers below read this field.
        model = gameEvent;
        gameEventName.SetupForTips(model.raid_id, model.RaidType);
        kindText.SetLocalizationKey($"events.kind.{model.RaidType}");
        lineText.SetLocalizationKey($"events.line.{model.raid_id}");
        var level = EntityRepository.Get<GameEventEntity>().PromotionLevel;
        bossLevelRoot.SetActive(level > 0);
        bossLevelText.Set(level);
        // The && binds tighter than the ||: a recruiting guild event is enough by itself, while a
        // raid boss needs both co-op and the unlocked stage.
        goCoop.SetActive(model.guild_event.is_recruiting
            || model.raid_boss.has_coop && CommonStageLock.IsUnlocked(GameEventConstants.RaidBossLockKey));
        performanceTime.Value = HoursText();
        scheduleButton.Node.SetActive(model.RaidType.IsLimitedOpenTime(model.RaidMode) && model.GameEventStatus != GameEventStatus.Ended);
        openTime.Value = model.EndAt() is { } end
            ? LocalizationText.Format("events.until", ServerDateTime.MoveToServerTimeZone(end))
            : LocalizationText.Get("TownGameEventTopLayer-InProgress");
        // Points is null for kinds without a score, which hides the node; the 0 set below is then
        // not seen. A real score of 0 is shown.
        raidPointRoot.SetActive(Points is not null);
        raidPointText.Set(Points ?? 0);
        guildRanking.Setup(model);
        // Tries are shown while the event is open or announced, but not to a player outside the
        // guild event.
        if ((model.IsOpenTime || model.GameEventStatus == GameEventStatus.Notice) && !model.IsGuildEventAndNotJoined)
            remainingChallenge.Setup(model);
        else
            remainingChallenge.Hide();
        challengeStatusText.Value = StatusText();
        challengeStatusText.Node.SetActive(challengeStatusText.Value != "");
        presentChanceTag.Setup(model, hideWhenNotAppear: true);
        // Reads whether the tag has just shown itself, so the tag's Setup has to run before this.
        ruleRoot.SetActive(!presentChanceTag.Node.ActiveSelf);
        ruleRoot.SetKind(model.RaidType);
        ruleText.SetLocalizationKey($"events.rule.{model.RaidType}");
    }

    protected override void OnCreated() => scheduleButton.OnClickUp.AddListener(() =>
        ViewDirector.Current.Push("TownGameEventScheduleDialog", new GameEventScheduleProperties().For(model)));

    int? Points => model.RaidType switch
    {
        RaidType.raid_boss => model.raid_boss.raid_point,
        RaidType.area_event => model.area_event.total_point,
        _ => null,
    };

    /// <summary>
    /// An ended event is settled first. Kinds without limited hours then show one daily pair of
    /// hours, and the others look for their next day in the schedule.
    /// </summary>
    string HoursText()
    {
        if (model.GameEventStatus == GameEventStatus.Ended)
            return LocalizationText.Get("End");
        if (!model.RaidType.IsLimitedOpenTime(model.RaidMode))
            return model.CurrentTimeZone is { IsAfterQualifyingTerm: true } ? LocalizationText.Get("End") : LocalizationText.Format(
                "GameEventPerformancePeriod-Single", model.ProhibitedPeriod.start_hour, model.ProhibitedPeriod.end_hour);
        // Days are compared by date alone, so today counts until midnight even when its windows
        // are over. With days on the 3rd, 5th and 8th, the 5th is picked on the 5th and the 8th on
        // the 6th. This relies on DaysOf giving the days in order.
        var today = ServerDateTime.Now.Date;
        return GameEventSchedule.DaysOf(model.RaidType, model.raid_id).FirstOrDefault(day => day.Key >= today) is { } next
            ? GameEventSchedule.Spell(next.Take(OpenTimeTakeMax))
            : model.NextOpening() is { } opening ? LocalizationText.Format("events.day", ServerDateTime.MoveToServerTimeZone(opening))
            : LocalizationText.Get("End");
    }

    /// <summary>
    /// The first match wins, so the order is the priority: the qualifying and final terms come
    /// before the general end, and the end before the guild notice. With no CurrentTimeZone the
    /// first three arms do not match. Only an open event reaches ResetText.
    /// </summary>
    string StatusText() => model switch
    {
        { CurrentTimeZone.IsBeforeQualifyingPeriod: true } => LocalizationText.Get("BeforeQualifyingTerm"),
        { CurrentTimeZone.IsAfterQualifyingTerm: true } => LocalizationText.Get("AfterQualifyingTerm"),
        { CurrentTimeZone.IsAfterFinalTerm: true } => LocalizationText.Get("AfterFinalTerm"),
        { GameEventStatus: GameEventStatus.Ended } => LocalizationText.Get("ChallengeFinished"),
        { IsGuildEventAndNotJoined: true } => LocalizationText.Get("GameEventGuildEventNotJoinedGuildToastMessage"),
        { IsOpenTime: false } => model.NextOpening() is { } opening
            ? new GameEventCountdownZone(ServerDateTime.Now, opening).GetRestTimeLocalizedText()
            : LocalizationText.Get("ChallengeFinished"),
        _ => ResetText(),
    };

    string ResetText()
    {
        // If GameEvent is null the comparison is false, so the tries count as not full.
        var isFull = model.challenge_count.remaining_count >= model.GameEvent?.FreeChallengeCount();
        // Nothing is said when no try is missing, when no reset is due, or when the reset would
        // come after the end. An event without an end passes the last test, as comparing with null
        // gives false.
        if (isFull || model.NextChallengeCountResetDate() is not { } reset || reset > model.EndAt())
            return "";
        // The rounded wait decides between the two texts. Minutes is just the part beyond full
        // hours (20 for 1 h 20 min), so it may be used only below one hour.
        var rest = TimeUtility.RoundUpWait(reset - ServerDateTime.Now);
        return rest.TotalHours < 1
            ? LocalizationText.Format("TownGameEventTopLayer-ChallengeCountRestMinutes", rest.Minutes)
            : LocalizationText.Format("TownGameEventTopLayer-ChallengeCountRestHour", rest.TotalHours);
    }
}
