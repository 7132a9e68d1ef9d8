/*
 * Names the two encore difficulties; the names also end up in text keys.
 */
namespace MasterData;

public enum RaidEncoreEventDifficulty
{
    normal = 1,
    hard = 2,
}
