/*
 * Ranks performance from best to worst, so a smaller number means a better result.
 */
namespace MasterData;

public enum ProducePerformanceType
{
    excellent = 1,
    great = 2,
    good = 3,
    bad = 4,
}
