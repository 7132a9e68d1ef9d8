namespace Korvane.Network.Apis;

/// <summary>How often the units of one character and weapon type did one kind of thing.</summary>
public partial class CharacterCharacterRankUnitCondition
{
    public CharacterRankConditionType ConditionType => (CharacterRankConditionType)character_rank_condition_type;
    public SubUnitData? SubUnit => field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(sub_unit_id);
    public int CharacterId => SubUnit?.CharacterId ?? 0;
    public WeaponType WeaponType => SubUnit?.WeaponType ?? 0;
}

public static class CharacterCharacterRankUnitConditionExtensions
{
    public static void ToUpdateEntity(this CharacterCharacterRankUnitCondition[] updateConditions) =>
        EntityRepository.Get<ArchiveEntity>()?.UpdateCharacterRankConditionStatus(updateConditions);
}
