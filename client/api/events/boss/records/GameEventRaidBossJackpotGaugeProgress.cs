/*
 * Reports one jackpot gauge's progress, with a separate flag for being full.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossJackpotGaugeProgress
{
    public bool is_max;
    public int progress;
}
