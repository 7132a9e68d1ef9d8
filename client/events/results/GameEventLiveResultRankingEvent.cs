namespace Korvane.Town.Live.GameEvent;

/// <summary>The Grand Bill's part: the points count up, the places move, and then come prizes and perhaps a Fair Wind.</summary>
public sealed class GameEventLiveResultRankingEvent : GameEventResultPart
{
    const float PresentChanceDelay = 1;

    public GameEventRewardCountUpAnimation clearPointCountUp = null!;
    public GameEventRewardCountUpAnimation scorePointCountUp = null!;
    public GameEventRewardCountUpAnimation totalGainPointCountUp = null!;
    public Text itemGainBonusText = null!;
    public Text presentChanceBonusText = null!;
    public GameEventLiveResultRanking totalRanking = null!;
    public GameEventLiveResultRanking bestCharacterRanking = null!;
    public GameEventLiveResultNextReward nextReward = null!;

    GameEventRaidInfo? gameEvent;
    ItemUpdatedItem[] prizes = [];
    bool isDone;

    public override RaidType RaidType => RaidType.ranking_event;
    public override bool IsDone => isDone;

    GameEventRewardCountUpAnimation[] CountUps => [clearPointCountUp, scorePointCountUp, totalGainPointCountUp];

    public override void Setup(GameEventRaidInfo? gameEvent, IGameEventBattleResponse response)
    {
        var (battle, events) = (response.BattleResult, EntityRepository.Get<GameEventEntity>());
        (this.gameEvent, prizes) = (gameEvent, battle.overall_point_rewards);
        clearPointCountUp.SetTo(battle.clear_ranking_point);
        scorePointCountUp.SetTo(battle.score_ranking_point);
        totalGainPointCountUp.SetTo(battle.gained_ranking_point);
        itemGainBonusText.Set(battle.point_memoria_bonus_rate * 100);
        presentChanceBonusText.Set(battle.present_bonus_rate * 100);
        totalRanking.Setup(events.GetPrevOverallMyRanking(), events.OverallMyRanking ?? new());
        bestCharacterRanking.Setup(events.GetPrevBestCharacterMyRanking(), events.BestCharacterMyRanking ?? new());
        events.RankingHolder.Clear();
        var score = events.OverallMyRanking?.score ?? 0;
        nextReward.Setup(GameEventUtility.RankingEventPointRewardCellModels(response.RaidId, score), score);
    }

    public override void StartAnimation() => StartRoutine(Play());

    public override void SkipAnimation() => Array.ForEach(CountUps, count => count.Complete());

    IEnumerator Play()
    {
        foreach (var count in CountUps)
        {
            count.CountUp();
            yield return Wait.Until(() => count.IsComplete);
        }
        SeType.GameEventResultRankingEventRank.Play();
        if (prizes.Length > 0)
        {
            prizes.ShowAsToast();
            yield return Wait.Until(() => !this.IsShowingItemToast());
        }
        if (gameEvent is { IsPresentChanceAppear: true, IsSolo: true })
        {
            yield return Wait.Seconds(PresentChanceDelay);
            GameEventUtility.OpenPresentChanceSelector(gameEvent);
        }
        isDone = true;
    }
}

/// <summary>One ranking's place, and how it has moved: the state is "Up", "Down" or "Stay".</summary>
public sealed class GameEventLiveResultRanking : Component
{
    public enum RankDiffType { Up, Down, Stay }

    public Text rankText = null!;
    public Text diffText = null!;
    public Text totalPointText = null!;

    public static RankDiffType GetRankDiff(GameEventRankingEventMyRanking? from, GameEventRankingEventMyRanking to) =>
        from is not { is_ranked_in: true } || from.rank == to.rank ? RankDiffType.Stay
        : from.rank < to.rank ? RankDiffType.Down
        : RankDiffType.Up;

    public void Setup(GameEventRankingEventMyRanking? from, GameEventRankingEventMyRanking to)
    {
        var diff = GetRankDiff(from, to);
        Node.SetState($"{diff}", true);
        rankText.Value = to.is_ranked_in ? LocalizationText.Format("events.result.place", to.rank) : "–";
        diffText.Value = diff == RankDiffType.Stay ? "" : $"{Math.Abs(from!.rank - to.rank)}";
        totalPointText.Set(to.score);
    }
}
