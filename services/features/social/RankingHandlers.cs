/*
 * Builds one of four rankings from the caller and the townsfolk. Players turns them into scored
 * entries with one of the two Entry overloads, sorts them, cuts the list and numbers what is left.
 * Nothing is stored between calls.
 */
namespace Korvane.Services;

/// <summary>The town's rankings, counted at each call from the player and the townsfolk as they stand.</summary>
static class RankingHandlers
{
    const int Listed = 30;

    public static WorldGroupRankingPlayerRankingResponse Players(WorldGroupRankingPlayerRankingRequest request, Call call)
    {
        // An array, so AsPlayer runs once per person. The caller stands first, which matters for
        // ties below.
        Player[] everybody = [call.Player, .. Townsfolk.People.Select(person => person.AsPlayer(call.Player, call.Now))];
        // For performers, unit 0 means all units, and a player has one entry for each matching
        // performer.
        var entries = (WorldGroupRankingType)request.ranking_type switch
        {
            WorldGroupRankingType.default_deck_total_battle_point => everybody.Select(player => Entry(player, player.Presence)),
            WorldGroupRankingType.player_rank => everybody.Select(player => Entry(player, player.Rank)),
            WorldGroupRankingType.produce_stage => everybody.Select(player => Entry(player, player.ClearedScene)),
            WorldGroupRankingType.unit_total_battle_point =>
                from player in everybody
                from performer in player.Troupe
                where request.sub_unit_id == 0 || performer.UnitId == request.sub_unit_id
                select Entry(player, performer),
            _ => throw Refusal.Impossible($"There is no ranking {request.ranking_type}."),
        };
        // The sort is stable, so among equal scores the caller comes first and is not the one cut
        // off.
        WorldGroupRankingPlayerRanking[] list = [.. entries.OrderByDescending(entry => entry.score).Take(Listed)];
        // Equal scores share a place: 90, 80, 80, 70 are ranked 1, 2, 2, 4. Counting within the
        // cut list is enough, since anyone with a higher score is in it.
        foreach (var entry in list)
            entry.ranking = 1 + list.Count(other => other.score > entry.score);
        return new() { ranking_list = list };
    }

    static WorldGroupRankingPlayerRanking Entry(Player player, long score) => new()
    {
        About = player,
        score = score,
        player_name = player.Name,
        guild_name = Townsfolk.GuildOf(player).name,
        emblem_id = player.Profile.EmblemId,
    };

    static WorldGroupRankingPlayerRanking Entry(Player player, Performer performer)
    {
        var unit = player.Describe(performer);
        var entry = Entry(player, unit.character.total_battle_point);
        (entry.player_sub_unit_id, entry.avatar_id) = (performer.Id, performer.AvatarId);
        (entry.token_id, entry.is_lite_awakened) = (unit.character.token_id, unit.character.is_lite_awakened);
        return entry;
    }
}
