/*
 * Keeps ranking responses in two dictionaries, one for players and performers and one for guilds.
 * A request is answered from there if its key is known; otherwise the owner sends it and the
 * response is stored before the callback sees it.
 */
namespace Korvane.Town.Ranking;

/// <summary>Fetches each ranking once, and answers from memory until it is told to forget.</summary>
public sealed class RankingListModel(Component owner)
{
    readonly Dictionary<(WorldGroupRankingType Type, int SubUnitId), WorldGroupRankingPlayerRankingResponse> players = [];
    readonly Dictionary<GuildRankingType, GuildRankingResponse> guilds = [];

    /// <param name="subUnitId">Narrows a ranking of units to one kind; 0 for all.</param>
    public void RequestRankingListOrCache(WorldGroupRankingType type, int subUnitId, Action<WorldGroupRankingPlayerRanking[]> done)
    {
        // On a hit the callback runs before this method returns, on a miss only once the response
        // arrives, so callers must cope with both.
        if (players.TryGetValue((type, subUnitId), out var known))
            done(known.ranking_list);
        else
        {
            owner.Send(
                new WorldGroupRankingPlayerRankingRequest { ranking_type = (int)type, sub_unit_id = subUnitId },
                response => done((players[(type, subUnitId)] = response).ranking_list));
        }
    }

    public void RequestRankingListOrCache(GuildRankingType type, Action<GuildRankingResponse> done)
    {
        if (guilds.TryGetValue(type, out var known))
            done(known);
        else
            owner.Send(new GuildRankingRequest { ranking_type = (int)type }, response => done(guilds[type] = response));
    }

    /// <summary>
    /// Entries have no expiry, so they stay until this is called.
    /// </summary>
    public void ClearCache()
    {
        players.Clear();
        guilds.Clear();
    }
}
