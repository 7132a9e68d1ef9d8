/*
 * Names the furthest cleared stage by id, not by number.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStagePlayerStatus
{
    public int cleared_max_stage_id;
}
