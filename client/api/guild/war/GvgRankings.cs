namespace Korvane.Network.Apis;

public partial class GvgRankingInfo
{
    public GvgClassType GvgClassType => (GvgClassType)guild_class;
    public bool IsValid => season_id != 0;
}

public partial class GvgLeagueRanking
{
    public GvgClassType GvgClassType => (GvgClassType)guild_class;
    public string ClassName => MasterDataManager.Current.GvgClassName.RequiredWith(row => row.GuildClassType, GvgClassType)?.Name ?? "";
    public string ServerName => MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(guild_world_id)?.Name ?? "";
}

public partial class GvgBattleGroupRankingGuild
{
    public GvgClassType GvgClassType => (GvgClassType)guild_class_type;
    public GvgClassGroupType GvgClassGroupType =>
        MasterDataManager.Current.GvgClassDetail.RequiredWith(row => row.GuildClassType, GvgClassType)?.GuildClassGroupType ?? 0;
    public string ClassName => MasterDataManager.Current.GvgClassName.RequiredWith(row => row.GuildClassType, GvgClassType)?.Name ?? "";
    public string ServerName => MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(guild_world_id)?.Name ?? "";
}

public partial class GvgBattleGroupRankingSite
{
    public string ServerName => MasterDataManager.Current.World.FirstOrDefaultWithErrorLog(guild_world_id)?.Name ?? "";
}
