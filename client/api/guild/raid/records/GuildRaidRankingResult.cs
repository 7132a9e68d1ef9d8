namespace Korvane.Network.Apis;

public sealed partial class GuildRaidRankingResult
{
    public int player_reward_group_id;
    public int ranking;
}
