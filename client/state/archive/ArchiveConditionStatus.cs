/*
 * Holds the highest count reported for each condition type, for one pair of character and weapon
 * type; ArchiveEntity feeds it through UpdateCount, and the named counts read the same dictionary.
 */
namespace Korvane.Network.Models;

/// <summary>What the units of one character and weapon type have done towards its rank. The counts never fall.</summary>
public sealed class ArchiveConditionStatus(int characterId, WeaponType weaponType)
{
    readonly Dictionary<CharacterRankConditionType, int> counts = [];

    public int CharacterId => characterId;
    public WeaponType WeaponType => weaponType;
    public int ProduceClearCount => GetCount(CharacterRankConditionType.required_produce_clear_count);
    public int RegularRaidClearCount => GetCount(CharacterRankConditionType.required_regular_raid_clear_count);
    public int TrainingCount => GetCount(CharacterRankConditionType.required_training_count);
    public int BreedCount => GetCount(CharacterRankConditionType.required_breed_count);

    /// <summary>
    /// A type that was never reported counts as 0.
    /// </summary>
    public int GetCount(CharacterRankConditionType type) => counts.GetValueOrDefault(type);

    /// <summary>
    /// With 5 held, a report of 3 leaves 5 and one of 8 makes it 8.
    /// </summary>
    public void UpdateCount(CharacterRankConditionType type, int count) => counts[type] = Math.Max(GetCount(type), count);
}
