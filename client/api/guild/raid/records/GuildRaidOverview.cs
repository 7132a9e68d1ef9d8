namespace Korvane.Network.Apis;

public sealed partial class GuildRaidOverview
{
    public bool can_join_battle;
    public bool is_show_badge;
    public int remaining_challenge_count;
    public int remaining_weekly_challenge_count;
}
