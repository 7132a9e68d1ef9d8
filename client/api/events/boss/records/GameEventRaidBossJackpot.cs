/*
 * Describes a raid boss jackpot: its rates, its switch and its gauges' progress.
 */
namespace Korvane.Network.Apis;

public sealed partial class GameEventRaidBossJackpot
{
    public int drop_up_rate;
    public bool enabled;
    public GameEventRaidBossJackpotGaugeProgress[] gauge_progress_list = [];
    public int gauge_rate;
}
