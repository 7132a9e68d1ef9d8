/*
 * Shows the guild raid's state on its panel and turns button presses into messages or views. Setup
 * has to come first with a status from the server: it keeps that status, and the run, skip and
 * reward buttons decide from the kept copy. Running and skipping send no request here. They
 * publish a message on TownBroker or open a dialog, and TownGuildRaidLayer picks up the message or
 * the dialog's answer and sends the turn. That layer also takes holds on Busy, which the run, skip
 * and page buttons check before acting.
 */
using Korvane.Town.LimitedBonus;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild.GuildRaid;

/// <summary>The pages and buttons around the catch.</summary>
public sealed class GuildRaidTop : Component
{
    public Timeline inDirector = null!;
    public Timeline outDirector = null!;
    public Text bossNameText = null!;
    public MissionGauge damageGauge = null!;
    public GuildRaidBoards boards = null!;
    public BonusAdvantageRow elementRow = null!;
    public BonusAdvantageRow weaponRow = null!;
    public Node remainingChallengeCountObject = null!;
    public Text remainingDailyChallengeCountText = null!;
    public Text remainingWeeklyChallengeCountText = null!;
    public Text battleJoinableAtText = null!;
    public CommonPushButton weeklyCountCheckBox = null!;
    public CommonPushButton runButton = null!;
    public CommonPushButton skipButton = null!;

    GuildRaidStatusResponse status = new();

    /// <summary>While a turn or a prize is on its way, no button acts.</summary>
    public Holders Busy { get; } = new();

    static int ScheduleId => GuildRaidUtility.GetCurrentGuildRaidSchedule()?.Id ?? 0;

    /// <summary>
    /// Looked up again on each read, so it follows the status that Setup stored last. Null when the
    /// master data has no row for the id.
    /// </summary>
    GuildRaidBossData? Boss => MasterDataManager.Current.GuildRaidBoss.FirstOrDefaultWithErrorLog(status.boss.boss_id);
    /// <summary>
    /// Either pool will do: 0 tries left today and 2 spare ones for the week still allow a turn.
    /// </summary>
    bool HasChallengeCount => status.info.remaining_challenge_count > 0 || status.info.remaining_weekly_challenge_count > 0;

    /// <summary>Today's tries are used up.</summary>
    bool TakesSpare => status.info.remaining_challenge_count <= 0;

    /// <summary>The player wants to be asked before a spare one goes.</summary>
    bool AsksForSpares => TakesSpare && !GuildRaidPrefs.IsSkipWeeklyCountCheckDialog;

    /// <summary>
    /// 0 counts as having no earlier turn to repeat, so there is nothing to skip to.
    /// </summary>
    long PreviousDamage => status.last_owner_guild_raid_battle_history_damage;

    public void Setup(GuildRaidStatusResponse status)
    {
        // Stored before anything else, because Boss, HasChallengeCount and PreviousDamage read the
        // field and not the parameter.
        this.status = status;
        if (Boss is not { } boss)
            return;
        bossNameText.Set(boss.SubUnit?.Character?.Name);
        damageGauge.Setup(status.boss.total_damage, status.boss.total_hp);
        boards.Setup(status);
        GuildRaidTab.ShowAdvantages(elementRow, weaponRow, boss, GuildRaidUtility.GetCurrentGuildRaidSchedule());
        SetupRunButton(status.info);
        // The prefs hear of the current schedule before the check box is drawn from them, so the
        // box shows what holds after that call.
        GuildRaidPrefs.ForgetOtherWeeks(ScheduleId);
        weeklyCountCheckBox.SetStateOn(GuildRaidPrefs.IsSkipWeeklyCountCheckDialog);
    }

    public void ChooseBoard(bool isLatest) => boards.Choose(isLatest);

    /// <summary>
    /// Today's tries go before the week's spare ones. With 0 left today and 2 spare, the weekly
    /// message goes out at once if the player has turned the question off; otherwise the confirm
    /// dialog opens, and its answer starts the turn through TownGuildRaidLayer.OnLayerResumeFrom.
    /// </summary>
    public void OnClickRunButton()
    {
        if (Busy.Any)
            return;
        if (!status.info.can_join_battle)
            this.ShowLocalizedToast("TownGuildRaidLayer-02");
        else if (!HasChallengeCount)
            this.ShowLocalizedToast("TownGuildRaidLayer-05");
        else if (status.info.remaining_challenge_count > 0)
            TownBroker.Current.Publish(new GuildRaidBattleStartMessage(GuildRaidChallengeCountConsumeType.daily));
        else if (!AsksForSpares)
            TownBroker.Current.Publish(new GuildRaidBattleStartMessage(GuildRaidChallengeCountConsumeType.weekly));
        else
        {
            OpenView(
                "TownGuildRaidWeeklyCountConfirmDialog",
                new GuildRaidWeeklyCountConfirmDialogProperties { WeeklyCount = status.info.remaining_weekly_challenge_count });
        }
    }

    /// <summary>
    /// Goes without the dialog only if the player has switched it off for this very schedule and no
    /// spare try needs asking about. With the dialog off but 0 tries left today and the spare
    /// question still on, it opens all the same.
    /// </summary>
    public void OnClickSkip()
    {
        if (Busy.Any)
            return;
        if (!status.info.can_join_battle)
            this.ShowLocalizedToast("TownGuildRaidLayer-02");
        else if (PreviousDamage == 0)
            this.ShowLocalizedToast("catch.skip.first");
        else if (!HasChallengeCount)
            this.ShowLocalizedToast("TownGuildRaidLayer-05");
        else if (GuildRaidPrefs.ScheduleIdForDisableShowSkipDialog == ScheduleId && !AsksForSpares)
            TownBroker.Current.Publish(new GuildRaidBattleSkipMessage());
        else
        {
            OpenView("TownGuildRaidBattleSkip", new GuildRaidBattleSkipProperties
            {
                PreviousDamage = PreviousDamage, ScheduleId = ScheduleId, IsSpare = TakesSpare,
            });
        }
    }

    public void OnClickWeeklyCountCheckBox()
    {
        // The chained assignment stores the flipped preference and keeps the new value, so the box
        // and the toast both show the state after the click.
        var isSkipped = GuildRaidPrefs.IsSkipWeeklyCountCheckDialog = !GuildRaidPrefs.IsSkipWeeklyCountCheckDialog;
        weeklyCountCheckBox.SetStateOn(isSkipped);
        this.ShowLocalizedToast(isSkipped ? "TownGuildRaidLayer-31" : "TownGuildRaidLayer-32");
    }

    public void OnClickGuildTop()
    {
        if (!Busy.Any)
            ViewDirector.Current.Replace(TownGuildTopLayer.ViewName);
    }

    public void OnClickRankingButton() => Open("TownGuildRaidRanking", null);

    public void OnClickPartyButton() =>
        Open("TownMemberPartySelect", new TownMemberPartySelectProperties
        {
            GameMode = GameMode.guild_raid, EnableBonusValue = true, EnableBonusUnitDescending = false,
        });

    public void OnClickRewardConfirmationButton() => Open("TownGuildRaidRewardConfirmation", new TownGuildRaidRewardConfirmationProperties
    {
        BossId = status.boss.boss_id,
        ScheduleId = ScheduleId,
        BossDamage = status.boss.total_damage,
        BossHp = status.boss.total_hp,
        GroupExperience = Boss?.Experience ?? 0,
        GroupName = MyGuild.Guild.name,
    });

    static void ShowCount(Text text, int count)
    {
        text.Set(count);
        text.Node.SetState("short", count <= 0);
    }

    void Open(string viewName, Properties? properties)
    {
        if (!Busy.Any)
            OpenView(viewName, properties);
    }

    void SetupRunButton(GuildRaidInfo info)
    {
        // The colours rest on the same conditions that the click handlers test again; a press that
        // fails them is answered there with a toast that gives the reason.
        runButton.SetColor(info.can_join_battle && HasChallengeCount);
        skipButton.SetColor(info.can_join_battle && HasChallengeCount && PreviousDamage != 0);
        remainingChallengeCountObject.SetActive(info.can_join_battle);
        ShowCount(remainingDailyChallengeCountText, info.remaining_challenge_count);
        ShowCount(remainingWeeklyChallengeCountText, info.remaining_weekly_challenge_count);
        battleJoinableAtText.Node.SetActive(!info.can_join_battle);
        if (info.can_join_battle)
            return;
        // Measured against the server's clock, not the device's. Reached only while joining is
        // barred, as the text is hidden otherwise.
        var wait = ServerDateTime.ParseOrDefault(info.battle_joinable_at) - ServerDateTime.Now;
        battleJoinableAtText.Set(TimeUtility.GetWaitString(wait));
    }
}
