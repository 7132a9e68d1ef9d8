/*
 * Presents the profile a reply gives of a player, both as a full card and as a list entry. Unlike
 * PlayerPlayer it takes total power and the PvP ranking from the reply itself rather than from
 * local entities; the league row is looked up in master data.
 */
namespace Korvane.Network.Apis;

public partial class PlayerPlayerForProfile : IPlayerProfile, IOtherPlayerProfile
{
    public string PlayerId => player_id;
    public int WorldId => world_id;
    public string PlayerName => name;
    public string Description => description;
    public int Rank => rank;
    public long TotalPower => deck_total_battle_point;
    public int UnlockUnitCount => sub_unit_count;
    public int ProfileSubUnitId => profile_sub_unit_id;
    public int FrameId => profile_frame_id;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int EmblemId => emblem_id;
    public int SubEmblemId => sub_emblem_id;
    public PlayerProfileDisplayItem DisplayInformation => profile_display_item;
    public PlayerProfileDisplaySetting DisplaySetting => profile_display_setting;
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(player_start_at);
    public int MultiPvpRanking => multi_pvp_ranking;
    /// <summary>
    /// Keeps the row once it is found, so a later change of multi_pvp_league is not noticed. A miss
    /// stays null and is searched for again at the next read.
    /// </summary>
    public MultiPvpLeagueData? MultiPvpLeague =>
        field ??= MasterDataManager.Current.MultiPvpLeague.FirstOrDefault(row => (int)row.League == multi_pvp_league);
}
