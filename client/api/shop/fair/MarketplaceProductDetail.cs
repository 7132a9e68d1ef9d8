/*
 * Gives typed views of one product's details, and derives its star level from master data.
 */
namespace Korvane.Network.Apis;

public partial class MarketplaceProductDetail
{
    public int ProductId => id;
    public int HimePrice => price;
    public ItemType SellPriceItemType => (ItemType)sell_price_item_type;
    public int SubUnitAvatarId => sub_unit_avatar_id;
    public UnitTalentType TalentType => (UnitTalentType)talent_type;
    public int BreakthroughCount => breakthrough_count;
    public int BreedLevel => breed_level;
    public int BreedCount => breeded_count;
    public int MaxStrength => max_strength;
    public int MaxAgility => max_agility;
    public int MaxIntelligence => max_intelligence;
    public int MaxVitality => max_vitality;
    public int TokenEnergy => token_energy;
    public int[] PassiveSkillIds => passive_skill_ids;
    /// <summary>
    /// A skill id of 0 marks an empty slot and is left out: 501 and 0 give just 501. The array is
    /// built anew on each read, so keep it if it is used often.
    /// </summary>
    public long[] ActiveSkillIds => [.. new[] { battle_skill_level_id1, battle_skill_level_id2 }.Where(skillId => skillId != 0)];
    public EquipmentType[] EquipmentTypes => [.. sub_equipment_types.Select(type => (EquipmentType)type)];
    public int StarLevel => GetStarLevel(breakthrough_count, total_lesson_point);

    /// <summary>
    /// Takes the values as arguments, so a level other than the current one can be worked out too.
    /// Missing master or lesson data gives 0.
    /// </summary>
    public int GetStarLevel(int targetBreakthrough, int targetLessonPoint) =>
        MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(sub_unit_avatar_id)
            ?.WearableSubUnit?.GetLessonData(targetBreakthrough, targetLessonPoint)?.StarLevel ?? 0;
}
