/*
 * Adapts two multi PvP player records to IOtherPlayerProfile, so shared profile code can read them
 * despite their different field names.
 */
namespace Korvane.Network.Apis;

public partial class MultiPvpMultiPvpBattleGroupPlayer : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int Rank => rank;
    /// <summary>
    /// Both ids go into the check, so a player id is compared together with its world.
    /// </summary>
    public bool IsMySelf => Myself.Is(player_id, world_id);
}

public partial class MultiPvpRankingPlayer : IOtherPlayerProfile
{
    public int WorldId => world_id;
    public string PlayerId => player_id;
    public string PlayerName => player_name;
    public int ThumbnailId => profile_icon_id;
    public int ThumbnailFrameId => profile_icon_frame_id;
    public int Rank => rank;
    public MultiPvpLeagueType LeagueType => (MultiPvpLeagueType)league;
    /// <summary>
    /// Looked up once by league and then kept, so changing league afterwards leaves the old row
    /// here.
    /// </summary>
    public MultiPvpLeagueData? League => field ??= MasterDataManager.Current.MultiPvpLeague.RequiredWith(row => row.League, LeagueType);
}
