/*
 * Answers questions about the current guild raid from master data and the player's deck, and keeps
 * no state of its own. The bonus checks go through the schedule that is in date now, so their
 * answers change with it and come out as false or 0 when there is none. The deck helpers work
 * together: GetGuildRaidFrontDeckUnits gives the front row, and UnitAt finds a unit in it by team
 * position.
 */
namespace Korvane.Town.Guild.GuildRaid;

public static class GuildRaidUtility
{
    public static GuildRaidScheduleData? GetCurrentGuildRaidSchedule() =>
        MasterDataManager.Current.GuildRaidSchedule.FirstOrDefault(row => !row.IsOutOfDate);

    public static bool IsBonusUnit(WeaponType weaponType, UnitElementType elementType) =>
        GetCurrentGuildRaidSchedule() is { GuildRaidBossSchedule.GuildRaidBoss: { } boss } schedule
        && (boss.BonusElementType == elementType || schedule.DamageCorrectionSchedule?.WeaponType == weaponType);

    /// <summary>How much more damage such a unit does to the present catch; 0.25 is a quarter more.</summary>
    public static float GetBonusRate(WeaponType weaponType, UnitElementType elementType) =>
        GetCurrentGuildRaidSchedule()?.BonusRateOf(weaponType, elementType) ?? 0;

    /// <summary>
    /// Empty places are dropped, so an index in the result need not match a team position. Without
    /// a raid deck the array is empty.
    /// </summary>
    public static IDeckUnit[] GetGuildRaidFrontDeckUnits() => [..
        from unit in EntityRepository.Get<DeckEntity>().GetDeck(GameMode.guild_raid)?.PlayerDeck.player_deck_units ?? []
        where !unit.IsEmpty && unit.TeamType == TeamType.Front
        orderby unit.TeamPosition
        select unit];

    /// <summary>
    /// Null when nobody stands at that position.
    /// </summary>
    public static IPlayerUnit? UnitAt(this IDeckUnit[] front, int position) =>
        front.FirstWith(unit => unit.TeamPosition, position)?.PlayerUnit;

    public static CommonItemListContent[] RewardsOfBoss(int bossId) => [.. MasterDataManager.Current.GuildRaidBossReward
        .AllWith(row => row.GuildRaidBossId, bossId)
        .Select(row => new CommonItemListContent(row.RewardType, row.RewardItemId, row.RewardQuantity))];

    public static (ItemType Type, int Id, long Quantity)[] RewardsOfPlace(int rewardGroupId) => [..
        from row in MasterDataManager.Current.GuildRaidRankingPlayerReward
        where row.RewardGroupId == rewardGroupId
        select (row.RewardType, row.RewardItemId, (long)row.RewardQuantity)];
}
