namespace Korvane.Network.Apis;

public sealed partial class GuildRaidBattleSkipRequest : ApiRequest<GuildRaidBattleSkipRequest, GuildRaidBattleSkipResponse>
{
    public string boss_date = "";
    public int consume_type;
    public long last_owner_guild_raid_battle_history_damage;

    public override string GetPath => "/api/guild_raid/battle_skip";
}

public sealed partial class GuildRaidBattleSkipResponse : ApiResponse<GuildRaidBattleSkipRequest, GuildRaidBattleSkipResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public long before_max_damage;
    public ItemConvertedItem[] converted_items = [];
    public int[] guild_hunt_rewards = [];
    public int[] guild_raid_participation_player_reward_ids = [];
    public bool is_new_record;
    public long total_damage;
    public ItemUpdatedItem[] updated_items = [];
}
