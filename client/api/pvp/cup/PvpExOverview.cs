/*
 * Turns the cup's raw time strings into dates on each read.
 */
namespace Korvane.Network.Apis;

public partial class PvpExOverview
{
    public DateTimeOffset OpenAt => ServerDateTime.ParseOrDefault(open_at);
    /// <summary>
    /// Only the opening time is checked, not an end.
    /// </summary>
    public bool IsOpen => ServerDateTime.IsValidStartAt(OpenAt);
}

public partial class PvpExChallenge
{
    public DateTimeOffset NextChallengeCountResetAt => ServerDateTime.ParseOrDefault(next_challenge_count_reset_at);
}
