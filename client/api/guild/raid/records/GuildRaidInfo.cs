namespace Korvane.Network.Apis;

public sealed partial class GuildRaidInfo
{
    public string battle_joinable_at = "";
    public bool can_join_battle;
    public bool is_show_ranking_reward_dialog;
    public bool is_show_reward_dialog;
    public long max_damage;
    public int remaining_challenge_count;
    public int remaining_weekly_challenge_count;
}
