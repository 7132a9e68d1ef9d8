/*
 * Gives members, applicants and gift senders a common player profile, mapping raw names, ranks and
 * powers and parsing server time strings. The views hold no copies, so a changed field shows on
 * the next read.
 */
namespace Korvane.Network.Apis;

public partial class GuildGuildMember : IOtherPlayerProfile
{
    public string PlayerName => name;
    public int Rank => rank;
    public GuildMemberRoleType Role => (GuildMemberRoleType)role;
}

public partial class GuildGuildMemberDetail : IOtherPlayerProfile
{
    public string PlayerName => name;
    public int EmblemId => emblem_id;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
    public GuildMemberRoleType Role => (GuildMemberRoleType)role;
    public DateTimeOffset LastLoginAt => ServerDateTime.ParseOrDefault(last_loggedin_at);
}

public partial class GuildGuildJoinRequest : IOtherPlayerProfile
{
    public string PlayerName => name;
    public long TotalPower => deck_total_battle_point;
    public int Rank => rank;
}

public partial class GuildGuildGift : IOtherPlayerProfile
{
    public string PlayerName => name;
    public DateTimeOffset ExpireAt => ServerDateTime.ParseOrDefault(guild_gift_expire_at);
    /// <summary>
    /// Once found, the row is cached; a miss stays null and is looked up, and logged, again on the
    /// next read.
    /// </summary>
    public GuildGiftData? Gift => field ??= MasterDataManager.Current.GuildGift.FirstOrDefaultWithErrorLog(gift_id);
}
