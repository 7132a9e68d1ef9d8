/*
 * Ties an expectation level to a stage by its id.
 */
namespace Korvane.Network.Apis;

public sealed partial class EarnProduceStageExpectationLevel
{
    public int expectation_level;
    public int stage_id;
}
