/*
 * Names the count that CountedRequirement returns; values run from 1 to 4.
 */
namespace MasterData;

public enum CharacterRankConditionType
{
    required_produce_clear_count = 1, required_regular_raid_clear_count, required_training_count, required_breed_count,
}
