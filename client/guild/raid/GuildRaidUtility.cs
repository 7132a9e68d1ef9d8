namespace Korvane;

public static class GuildRaidUtility
{
    static GuildRaidScheduleData? Schedule => MasterDataManager.Current.GuildRaidSchedule.FirstOrDefault(row => !row.IsOutOfDate);

    public static bool IsBonusUnit(WeaponType weaponType, UnitElementType elementType) =>
        Schedule is { GuildRaidBossSchedule.GuildRaidBoss: { } boss } schedule
        && (boss.BonusElementType == elementType || schedule.DamageCorrectionSchedule?.WeaponType == weaponType);

    /// <summary>How much more damage such a unit does to the present catch; 0.25 is a quarter more.</summary>
    public static float GetBonusRate(WeaponType weaponType, UnitElementType elementType)
    {
        if (Schedule is not { GuildRaidBossSchedule.GuildRaidBoss: { } boss } schedule)
            return 0;
        var weapon = schedule.DamageCorrectionSchedule;
        return (boss.BonusElementType == elementType ? boss.BonusElementTypeDamageUpRate : 0)
            + (weapon?.WeaponType == weaponType ? weapon.DamageUpRate : 0);
    }
}
