/*
 * Defines the raid's messages and the data passed to and from its views. The messages go over the
 * Town's broker and mostly carry nothing, so their type alone is the signal. Most property classes
 * keep their values under string keys through Get and Set, and a getter and its setter must use
 * the same key. Plain members serve where a dialog takes or returns a single value.
 */
namespace Korvane.Town.Guild.GuildRaid;

public enum GuildRaidDisplayMode { Top, Start, Battle }

// All on the Town's broker.
public readonly record struct GuildRaidBattleStartMessage(GuildRaidChallengeCountConsumeType ConsumeType);
public readonly record struct GuildRaidBattleSkipMessage;
/// <summary>
/// Carries no status of its own, so a receiver must get the current one elsewhere.
/// </summary>
public readonly record struct GuildRaidStatusResumeUpdateMessage;
public readonly record struct GuildRaidDamageEffectMessage;

public sealed class TownGuildRaidScoreProperties : Properties
{
    /// <summary>
    /// The three arrays read as empty when nothing was stored, so readers can loop over them
    /// without a null check.
    /// </summary>
    public GuildRaidDamageResult[] DamageResults
    {
        get => Get<GuildRaidDamageResult[]>("KeyDamageResults") ?? [];
        set => Set("KeyDamageResults", value);
    }

    public int[] ParticipationRewardIds
    {
        get => Get<int[]>("KeyParticipationRewardIds") ?? [];
        set => Set("KeyParticipationRewardIds", value);
    }

    public int[] HuntIds { get => Get<int[]>("KeyHuntIds") ?? []; set => Set("KeyHuntIds", value); }
    public bool IsHighScore { get => Get<bool>("KeyIsHighScore"); set => Set("KeyIsHighScore", value); }
    public bool IsSkipResult { get => Get<bool>("KeyIsSkipResult"); set => Set("KeyIsSkipResult", value); }
    /// <summary>
    /// A long, like the other damage values here, since totals may exceed the range of an int.
    /// </summary>
    public long SkipResultTotalDamage { get => Get<long>("KeySkipResultTotalDamage"); set => Set("KeySkipResultTotalDamage", value); }
}

public sealed class TownGuildRaidMissionRewardProperties : Properties
{
    public int BossId { get => Get<int>("KeyBossId"); set => Set("KeyBossId", value); }
    public int GroupExperience { get => Get<int>("KeyGroupExperience"); set => Set("KeyGroupExperience", value); }
}

public sealed class TownGuildRaidRewardConfirmationProperties : Properties
{
    public int BossId { get => Get<int>("KeyBossId"); set => Set("KeyBossId", value); }
    public int ScheduleId { get => Get<int>("KeyScheduleId"); set => Set("KeyScheduleId", value); }
    public long BossDamage { get => Get<long>("KeyBossDamage"); set => Set("KeyBossDamage", value); }
    public long BossHp { get => Get<long>("KeyBossHp"); set => Set("KeyBossHp", value); }
    public int GroupExperience { get => Get<int>("KeyGroupExperience"); set => Set("KeyGroupExperience", value); }
    /// <summary>
    /// The second argument makes the name read as empty text when none was stored.
    /// </summary>
    public string GroupName { get => Get("KeyGroupName", ""); set => Set("KeyGroupName", value); }
}

public sealed class GuildRaidBattleSkipProperties : Properties
{
    public int ScheduleId { get => Get<int>("KeyScheduleId"); set => Set("KeyScheduleId", value); }
    public long PreviousDamage { get => Get<long>("KeyPreviousDamage"); set => Set("KeyPreviousDamage", value); }

    /// <summary>The skip uses one of the week's spare tries.</summary>
    public bool IsSpare { get => Get<bool>("KeyIsSpare"); set => Set("KeyIsSpare", value); }
}

public sealed class PopGuildRaidBattleSkipProperties : Properties
{
    /// <summary>
    /// False until it is set, so closing the dialog without agreeing counts as a refusal.
    /// </summary>
    public bool IsOk { get; set; }
}

public sealed class GuildRaidWeeklyCountConfirmDialogProperties : Properties
{
    public int WeeklyCount { get; init; }
}

public sealed class PopGuildRaidWeeklyCountConfirmDialogProperties : Properties
{
    /// <summary>
    /// Starts as Back, so a dialog closed without pressing a button reads as turning back.
    /// </summary>
    public ViewButtonType ClickButtonType { get; set; } = ViewButtonType.Back;
}
