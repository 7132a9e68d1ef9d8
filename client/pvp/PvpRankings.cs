namespace Korvane.Town.Live.Pvp;

/// <summary>Puts the contests' records into the lists that all rankings share.</summary>
public static class PvpRankings
{
    public static RankingLine ToLine(this IPvpRankingPlayer player, string score, string note) =>
        new(player.Ranking, player.PlayerName, score)
        {
            Player = player, Note = note, IsMine = EntityRepository.Get<PlayerEntity>().IsMyself(player.PlayerId, player.WorldId),
        };

    public static RankingPrize ToPrize(int from, int to, IEnumerable<IReward> rewards) =>
        new(from, to, [.. rewards.Select(reward => (reward.ItemType, reward.ItemId, (long)reward.ItemQuantity))]);

    /// <summary>Shows the groups, and answers the index of the one that holds the place, or -1.</summary>
    public static int Show(this RankingPrizeList list, IEnumerable<IPvpRewardGroup> groups, int place)
    {
        var prizes = groups.Select(group => ToPrize(group.FromRanking, group.ToRanking, group.Rewards)).ToList();
        list.Show(prizes, place);
        return prizes.FindIndex(prize => prize.Includes(place));
    }
}
