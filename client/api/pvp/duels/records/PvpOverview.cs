/*
 * Carries the challenge counts that recovery and battle replies return as pvp_challenge.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpOverview
{
    public int recovered_challenge_count;
    public int remaining_challenge_count;
}
