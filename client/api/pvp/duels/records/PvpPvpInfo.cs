/*
 * Carries maintenance state and ranking, with ranking_type as a plain number.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpPvpInfo
{
    public bool is_maintenance;
    public int ranking;
    public int ranking_type;
}
