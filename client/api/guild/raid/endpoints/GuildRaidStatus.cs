namespace Korvane.Network.Apis;

public sealed partial class GuildRaidStatusRequest : ApiRequest<GuildRaidStatusRequest, GuildRaidStatusResponse>
{
    public override string GetPath => "/api/guild_raid/status";
}

public sealed partial class GuildRaidStatusResponse : ApiResponse<GuildRaidStatusRequest, GuildRaidStatusResponse>
{
    public GuildRaidBoss boss = new();
    public GuildRaidDailyMaxDamageRanking[] daily_max_damage_rankings = [];
    public GuildRaidDamageLog[] damage_logs = [];
    public GuildRaidInfo info = new();
    public long last_owner_guild_raid_battle_history_damage;
    public GuildRaidDailyMaxDamageRanking my_daily_max_damage_ranking = new();
    public int request_interval_seconds;
}
