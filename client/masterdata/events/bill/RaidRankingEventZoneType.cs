/*
 * Names the stages of a ranking event in time order.
 */
namespace MasterData;

public enum RaidRankingEventZoneType
{
    None = 0,
    BeforeQualifyingTerm = 1,
    QualifyingTerm = 2,
    AfterQualifyingTerm = 3,
    FinalTerm = 4,
    AfterFinalTerm = 5,
}
