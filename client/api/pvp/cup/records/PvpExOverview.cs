/*
 * Bundles opening state, ranking and a nested challenge record that starts non-null.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExOverview
{
    public PvpExChallenge challenge = new();
    public bool is_maintenance;
    public bool is_opened_world;
    public string open_at = "";
    public int ranking;
}
