namespace Korvane.Network.Apis;

public partial class GuildGuildMember : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int Rank => rank;
    public GuildMemberRoleType Role => (GuildMemberRoleType)role;
}

public partial class GuildGuildMemberDetail : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
    public GuildMemberRoleType Role => (GuildMemberRoleType)role;
    public DateTimeOffset LastLoginAt => ServerDateTime.ParseOrDefault(last_loggedin_at);
}

public partial class GuildGuildJoinRequest : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
}

public partial class GuildGuildGift : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(guild_gift_expire_at);
    public GuildGiftData? Gift => field ??= MasterDataManager.Current.GuildGift.FirstOrDefaultWithErrorLog(gift_id);
}
