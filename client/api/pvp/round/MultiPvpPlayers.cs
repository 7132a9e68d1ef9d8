/*
 * Adapts two player records to IOtherPlayerProfile and adds derived values for league and
 * ownership.
 */
namespace Korvane.Network.Apis;

public partial class MultiPvpMultiPvpBattleGroupPlayer : IOtherPlayerProfile
{
    public string PlayerName => name;
    public int Rank => rank;
    public bool IsMySelf => Myself.Is(player_id, world_id);
}

public partial class MultiPvpRankingPlayer : IOtherPlayerProfile
{
    public string PlayerName => player_name;
    public int Rank => rank;
    public MultiPvpLeagueType LeagueType => (MultiPvpLeagueType)league;
    /// <summary>
    /// Kept after the first successful read, so a later change to league does not reach it.
    /// </summary>
    public MultiPvpLeagueData? League => field ??= MasterDataManager.Current.MultiPvpLeague.RequiredWith(row => row.League, LeagueType);
}
