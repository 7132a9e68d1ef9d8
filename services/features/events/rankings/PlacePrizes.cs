namespace Korvane.Services;

/// <summary>
/// What the rankings of events pay. The townsfolk's last scores are known beforehand, so each fight settles what the player's place will
/// bring. The promise is kept outside the season, which may have been forgotten by the time the player is back.
/// </summary>
static class PlacePrizes
{
    /// <summary>How long the count takes after the end.</summary>
    public static readonly TimeSpan Counting = TimeSpan.FromMinutes(30);

    /// <summary>Replaces the earlier promise for that ranking and that end.</summary>
    public static void Promise(Player player, Words ranking, DateTimeOffset endsAt, int place, IEnumerable<Goods> prizes)
    {
        var note = new Words($"{ranking.English}: you finished in place {place}.", $"{ranking.Japanese}で、{place}位になりました。");
        player.PromisedPrizes[$"{ranking.English} {endsAt.ToISOString()}"] = new(endsAt + Counting, note, place > 0 ? [.. prizes] : []);
    }

    public static IEnumerable<Goods> ToGoods(this IEnumerable<IGameEventRankingEventReward> rows) =>
        rows.Select(row => new Goods(row.RewardType, row.RewardId, row.RewardQuantity));

    internal static void DeliverWhatIsDue(Player player, DateTimeOffset now)
    {
        foreach (var (key, prize) in player.PromisedPrizes.Where(promise => promise.Value.DueAt <= now).ToList())
        {
            Post.Send(player, now, prize.Note, prize.Goods);
            player.PromisedPrizes.Remove(key);
        }
    }
}

public sealed record PromisedPrize(DateTimeOffset DueAt, Words Note, Goods[] Goods);

public sealed partial class Player
{
    public Dictionary<string, PromisedPrize> PromisedPrizes { get; init; } = [];
}
