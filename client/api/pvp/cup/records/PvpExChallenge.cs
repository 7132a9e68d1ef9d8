/*
 * Carries challenge counts and entry state; the next reset time stays unparsed text.
 */
namespace Korvane.Network.Apis;

public sealed partial class PvpExChallenge
{
    public bool is_entry;
    public string next_challenge_count_reset_at = "";
    public int recovered_challenge_count;
    public int remaining_challenge_count;
}
