namespace Korvane.Town.Live.GameEvent;

/// <summary>A ranking of players as the server sent it, put into the lines and prizes of the shared lists.</summary>
/// <param name="scoreKey">The text of a score with its unit.</param>
public sealed class RaidRankingListModel(
    GameEventRankingEventMyRanking myRanking, IRankingGroup[] groups, IRankingForReward[] rankingForRewards, string scoreKey)
{
    /// <summary>0 unless the player has a place, and the places are counted.</summary>
    public int MyPlace => myRanking is { is_ranked_in: true, RankingStatus: RankingStatus.aggregated } ? myRanking.rank : 0;

    public bool IsCounting => myRanking.RankingStatus == RankingStatus.non_aggregated;

    public RankingLine MyLine => new(MyPlace, Me.name, Score(myRanking.score)) { Note = LocalizationText.Get("ranking.you") };

    /// <summary>Empty unless the places are counted. The last of each group but the last carries a line.</summary>
    public RankingLine[] Lines => myRanking.RankingStatus != RankingStatus.aggregated ? [] : [..
        from grouped in groups.Index()
        from entity in grouped.Item.Entities
        select new RankingLine(entity.Rank, entity.PlayerName, Score(entity.Score))
        {
            Player = entity,
            Note = LocalizationText.Format(
                "kinds.ranking.who", entity.PlayerRank, MasterDataManager.Current.World.FirstOrDefault(entity.WorldId)?.Name),
            IsMine = entity.PlayerId == PlayerEntity.PlayerId && entity.WorldId == Me.WorldId,
            EndsGroup = grouped.Index < groups.Length - 1 && entity == grouped.Item.Entities[^1],
        }];

    static PlayerPlayer Me => EntityRepository.Get<PlayerEntity>().Player;

    /// <param name="isCurrent">Says what the range's last place has scored so far.</param>
    public RankingPrize Prize(int from, int to, IEnumerable<IGameEventRankingEventReward> rewards, bool isCurrent) =>
        new(from, to, [.. rewards.Select(reward => (reward.RewardType, reward.RewardId, (long)reward.RewardQuantity))])
        {
            Note = !isCurrent ? ""
                : rankingForRewards.FirstWith(border => border.Rank, to) is { Score: not 0 } border
                    ? LocalizationText.Format("kinds.ranking.border", to, Score(border.Score))
                    : LocalizationText.Format("kinds.ranking.vacant", to),
        };

    string Score(long score) => LocalizationText.Format(scoreKey, score);
}
