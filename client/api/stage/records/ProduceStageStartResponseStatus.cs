/*
 * Groups the player's boss and stage progress.
 */
namespace Korvane.Network.Apis;

public sealed partial class ProduceStageStartResponseStatus
{
    public ProduceBossPlayerStatus boss = new();
    public ProduceStagePlayerStatus stage = new();
}
