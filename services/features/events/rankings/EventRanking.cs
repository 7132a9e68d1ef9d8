namespace Korvane.Services;

/// <summary>The player among the townsfolk, by any score. Whoever has none has no place, and a tie goes to the player.</summary>
sealed class EventRanking
{
    const int TopPlaces = 20;
    const int Neighbours = 3;

    readonly Call call;

    /// <summary>Best first; the player is the one who is no townsperson.</summary>
    readonly List<(Townsperson? Person, long Score)> lines;

    public EventRanking(Call call, long ownScore, Func<Townsperson, long> scoreOf)
    {
        (this.call, Score) = (call, ownScore);
        lines = [.. Townsfolk.People.Select(person => (Person: (Townsperson?)person, Score: scoreOf(person)))
            .Prepend((Person: null, Score: ownScore))
            .Where(line => line.Score > 0).OrderByDescending(line => line.Score)];
        Place = lines.FindIndex(line => line.Person is null) + 1;
    }

    public long Score { get; }

    /// <summary>0 for none.</summary>
    public int Place { get; }

    public GameEventRankingEventMyRanking Own => new() { is_ranked_in = Place > 0, rank = Place, score = Score };

    /// <summary>The best, and apart from them those around the player.</summary>
    public GameEventRankingRankingGroup[] Groups()
    {
        var places = Enumerable.Range(1, lines.Count).Where(place => place <= TopPlaces || Math.Abs(place - Place) <= Neighbours);
        return [.. places.Index().GroupBy(shown => shown.Item - shown.Index, shown => Describe(shown.Item))
            .Select(run => new GameEventRankingRankingGroup { ranking_entities = [.. run] })];
    }

    /// <summary>What is scored at each of these places, as far as somebody holds it.</summary>
    public GameEventRankingRankingForReward[] Borders(IEnumerable<int> places) => [..
        from place in places.Distinct()
        where place >= 1 && place <= lines.Count
        select new GameEventRankingRankingForReward { rank = place, score = lines[place - 1].Score }];

    GameEventRankingRankingEntity Describe(int place)
    {
        var ((person, score), player) = (lines[place - 1], call.Player);
        var profile = person?.Profile ?? player.Profile;
        return new()
        {
            rank = place,
            score = score,
            world_id = player.WorldId,
            player_id = person?.Id ?? player.Id,
            player_name = person?.Name.In(player.Language) ?? player.Name,
            player_rank = person?.Rank ?? player.Rank,
            emblem_id = profile.EmblemId,
            profile_icon_id = profile.IconId,
            profile_icon_frame_id = profile.IconFrameId,
        };
    }
}
