/*
 * Works out which units the current week favours, and by how much, from the master data.
 * InitializeUnitBonus runs once, from the constructor, and fills the arrays and values that the
 * queries then read. The results are not recalculated later, so an entity that lives past a week's
 * change keeps the old ones.
 */
namespace Korvane.Network.Entities;

// The units that the week favours, as of sign-in. All bonuses are in percent.
public sealed partial class PvpExEntity
{
    public int[] AdvantageSubUnitIds { get; private set; } = [];
    public float AdvantageAttackValue { get; private set; }
    public float AdvantageHpValue { get; private set; }
    public PvpExPointBonusUnit[] PointBonusUnits { get; private set; } = [];

    public bool IsPointBonusUnit(int subUnitAvatarId) => PointBonusUnits.Any(unit => unit.SubUnitAvatar.Id == subUnitAvatarId);

    /// <summary>
    /// Takes the best single bonus, not a sum. The cast to float? makes Max give null rather than
    /// throw when nothing matches, and that becomes 0.
    /// </summary>
    public float GetMaxPointBonus(IEnumerable<int> subUnitAvatarIds) =>
        PointBonusUnits
            .Where(unit => subUnitAvatarIds.Contains(unit.SubUnitAvatar.Id)).Max(unit => (float?)unit.BonusPoint.BonusPercentage) ?? 0;

    /// <summary>The player owns a unit that would earn more points than those in the deck.</summary>
    public bool IsBadge(Deck deck)
    {
        if (PointBonusUnits.Length == 0 || PlayerRankBonusType.unlock_pvp_ex.IsLocked())
            return false;
        // The comparison below is strict: with 10 in the deck and 20 owned the badge shows, with
        // 20 in both it does not.
        var owned = EntityRepository.Get<PlayerUnitEntity>().SubUnits.Select(unit => unit.character.avatar_id);
        return GetMaxPointBonus(deck.SubUnits.Select(unit => unit.AvatarId)) < GetMaxPointBonus(owned);
    }

    void InitializeUnitBonus()
    {
        var tables = MasterDataManager.Current;
        var favoured = tables.PvpExBonusSubUnit.Where(row => ServerDateTime.IsValidStartAt(row.StartAt)).ToArray();
        var attack = tables.PvpExUnitBonusParameter.FirstWith(row => row.TargetParameter, UnitParameterType.attack);
        var hp = tables.PvpExUnitBonusParameter.FirstWith(row => row.TargetParameter, UnitParameterType.max_hp);
        (AdvantageAttackValue, AdvantageHpValue) = (attack?.BonusPercentage ?? 0, hp?.BonusPercentage ?? 0);
        // A unit in both week ranges is listed once, so this list does not tell which of the two
        // bonuses a unit has.
        AdvantageSubUnitIds = [.. IdsWithin(attack).Union(IdsWithin(hp))];
        PointBonusUnits =
        [
            .. from unit in favoured
               from bonus in tables.PvpExUnitBonusPoint
               where unit.IsValidWith(bonus.StartWeekNum, bonus.EndWeekNum) && unit.SubUnit?.IsEnabledRegion == true
               let avatar = unit.SubUnit!.Avatars.FirstWith(row => row.Rarity, bonus.Rarity)
               where avatar is not null
               select new PvpExPointBonusUnit(avatar, bonus),
        ];

        // Without a parameter row there is no week range, so no unit passes, in line with the
        // value of 0 set above.
        IEnumerable<int> IdsWithin(PvpExUnitBonusParameterData? weeks) =>
            favoured
                .Where(unit => weeks is not null && unit.IsValidWith(weeks.StartWeekNum, weeks.EndWeekNum)).Select(unit => unit.SubUnitId);
    }
}
