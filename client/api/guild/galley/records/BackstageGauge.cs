/*
 * Holds the gauge's points and times as the server last calculated them.
 */
namespace Korvane.Network.Apis;

public sealed partial class BackstageGauge
{
    public string calculated_at = "";
    public int extended_gauge_count;
    public string gauge_end_at = "";
    public int max_gauge_point;
    public int remaining_gauge_point;
}
