/*
 * Adds read-only views over the raw guild fields, so emblem drawing can take either guild record
 * through IGuild and roles compare as enum values. Limits and experience are looked up in the
 * level master data on every read.
 */
namespace Korvane.Network.Apis;

public partial class GuildGuildInfo : IGuild
{
    public long GuildId => guild_id;
    public int IconId => icon_id;
    public int IconBackGroundId => icon_background_id;
    public GuildLevelData? GuildLevel => MasterDataManager.Current.GuildLevel.RequiredWith(row => row.Level, level);
    public int MaxMemberNumber => GuildLevel?.MaxMemberNumber ?? 0;
    /// <summary>
    /// When no level row is found the maximum falls to 0, so a guild with 0 or more members counts
    /// as full.
    /// </summary>
    public bool IsFullMember => current_member_number >= MaxMemberNumber;

    /// <summary>At the top level, what that level needed.</summary>
    public int NextNeededExp =>
        (MasterDataManager.Current.GuildLevel.FirstWith(row => row.Level, level + 1) ?? GuildLevel)?.TotalNeededExp ?? 0;
}

public partial class GuildGuildBasicWithRole
{
    public GuildMemberRoleType Role => (GuildMemberRoleType)role;
    public bool IsAdmin => Role == GuildMemberRoleType.admin;
    public bool IsSubAdmin => Role == GuildMemberRoleType.sub_admin;
}

public partial class GuildRankingGuildRanking : IGuild
{
    public long GuildId => guild_id;
    public int IconId => guild_icon_id;
    public int IconBackGroundId => guild_icon_background_id;
}
