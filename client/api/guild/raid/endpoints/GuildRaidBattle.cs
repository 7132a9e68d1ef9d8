namespace Korvane.Network.Apis;

public sealed partial class GuildRaidBattleRequest : ApiRequest<GuildRaidBattleRequest, GuildRaidBattleResponse>
{
    public string boss_date = "";
    public int consume_type;

    public override string GetPath => "/api/guild_raid/battle";
}

public sealed partial class GuildRaidBattleResponse : ApiResponse<GuildRaidBattleRequest, GuildRaidBattleResponse>
{
    public MissionAchievedEntity[] achieved_missions = [];
    public long before_max_damage;
    public ItemConvertedItem[] converted_items = [];
    public GuildRaidDamageResult[] damage_results = [];
    public int[] guild_hunt_rewards = [];
    public int[] guild_raid_participation_player_reward_ids = [];
    public bool is_new_record;
    public ItemUpdatedItem[] updated_items = [];
}
