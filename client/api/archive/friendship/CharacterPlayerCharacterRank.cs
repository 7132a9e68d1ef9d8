/*
 * Works out whether a character can move on to its next rank condition. IsRankUp picks the
 * candidate from the cached chain, and IsMeetCondition tests it against the star level and the
 * counts held by ArchiveEntity.
 */
namespace Korvane.Network.Apis;

/// <summary>How far one character has come along its chain of rank conditions for one weapon type.</summary>
public partial class CharacterPlayerCharacterRank
{
    public CharacterData? Character => field ??= MasterDataManager.Current.Character.FirstOrDefaultWithErrorLog(character_id);
    /// <summary>
    /// A stored 0 falls back to the default gallery unit's type, and to 0 again if that is missing.
    /// </summary>
    public WeaponType WeaponType => weapon_type != 0 ? (WeaponType)weapon_type : Character?.DefaultGalleryUnit?.WeaponType ?? 0;

    /// <summary>The condition unlocked last.</summary>
    public CharacterRankConditionData? Condition =>
        current_condition_id == 0
            ? null
            : MasterDataManager.Current.CharacterRankCondition.FirstOrDefaultWithErrorLog(current_condition_id);

    public bool IsRankUp
    {
        get
        {
            var started = Chain.Where(row => ServerDateTime.IsValidStartAt(row.StartAt));
            // After order 3 only a started row of order 4 qualifies. If the current id has no row,
            // this is null, matches nothing and gives no rank-up.
            var nextOrder = Condition?.Order + 1;
            return IsMeetCondition(
                current_condition_id == 0 ? started.MinBy(row => row.Order) : started.FirstOrDefault(row => row.Order == nextOrder));
        }
    }

    /// <summary>
    /// Built once from character_id and WeaponType, so both must be settled before the first read.
    /// </summary>
    CharacterRankConditionData[] Chain => field ??=
        [.. MasterDataManager.Current.CharacterRankCondition.Where(row => row.CharacterId == character_id && row.WeaponType == WeaponType)];

    public bool IsMeetCondition(CharacterRankConditionData? condition)
    {
        if (condition is null || max_star_level < condition.RequiredStarLevel)
            return false;
        // Without a counted requirement, the star level alone decides.
        if (condition.CountedRequirement is not var (type, required))
            return true;
        var archive = EntityRepository.Get<ArchiveEntity>();
        // A missing archive counts as 0, which fails any positive requirement.
        return (archive?.GetCharacterRankConditionCount(condition.CharacterId, WeaponType, type) ?? 0) >= required;
    }
}
