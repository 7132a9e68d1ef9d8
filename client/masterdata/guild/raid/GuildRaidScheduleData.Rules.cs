/*
 * Joins a raid period to its boss and weapon bonus. BonusRateOf adds the matching rates: 0.25 for
 * element and 0.1 for weapon give 0.35, but without a boss the result is 0 even if the weapon
 * matches.
 */
namespace MasterData;

public sealed partial class GuildRaidScheduleData
{
    /// <summary>
    /// Negates the whole window check instead of comparing EndAt alone.
    /// </summary>
    public bool IsOutOfDate => !ServerDateTime.IsValidWith(StartAt, EndAt);

    public GuildRaidBossScheduleData? GuildRaidBossSchedule => field ??= Tables.GuildRaidBossSchedule.FirstWith(row => row.ScheduleId, Id);

    public GuildRaidDamageCorrectionScheduleData? DamageCorrectionSchedule =>
        field ??= Tables.GuildRaidDamageCorrectionSchedule.FirstWith(row => row.ScheduleId, Id);

    /// <summary>How much more damage such a unit does; 0.25 is a quarter more.</summary>
    public float BonusRateOf(WeaponType weaponType, UnitElementType elementType) => GuildRaidBossSchedule?.GuildRaidBoss is not { } boss
        ? 0
        : (boss.BonusElementType == elementType ? boss.BonusElementTypeDamageUpRate : 0)
            + (DamageCorrectionSchedule?.WeaponType == weaponType ? DamageCorrectionSchedule.DamageUpRate : 0);
}
