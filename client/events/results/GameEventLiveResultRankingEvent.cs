/*
 * Plays the ranking event's part of the result and shows how one battle changed the points and
 * places. Setup works out the score before and after and shows the earlier state. Play then runs
 * the counts in turn, reveals both rankings and, unless WasTold is set, hands over prizes and any
 * present chance. SkipAnimation completes the counts, which lets Play run on.
 * GameEventLiveResultRanking shows one ranking and needs Setup before Reveal.
 */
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
    public NextPointReward nextReward = null!;

    GameEventRaidInfo? gameEvent;
    ItemUpdatedItem[] prizes = [];
    long score;
    long scoreBefore;
    bool isHurried;
    bool isDone;

    public override RaidType RaidType => RaidType.ranking_event;
    public override bool IsDone => isDone;

    /// <summary>
    /// In playing order; Play starts the gauge along with the last one.
    /// </summary>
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
        // Both pairs of rankings are taken before RankingHolder is cleared.
        totalRanking.Setup(events.GetPrevOverallMyRanking(), events.OverallMyRanking ?? new());
        bestCharacterRanking.Setup(events.GetPrevBestCharacterMyRanking(), events.BestCharacterMyRanking ?? new());
        events.RankingHolder.Clear();
        score = events.OverallMyRanking?.score ?? 0;
        // With a score of 500 and 120 gained, it was 380. The floor of 0 holds when there is no
        // ranking and score is 0.
        scoreBefore = Math.Max(0, score - battle.gained_ranking_point);
        nextReward.Setup(GameEventUtility.RankingEventPointRewardCellModels(response.RaidId, score), scoreBefore);
        nextReward.OnClick.AddListener(() =>
        {
            // Clicks do nothing until the part is done, so the dialog cannot open in the middle of
            // the animation.
            if (isDone)
                GameEventUtility.ShowRankingEventPointRewardDialog(response.RaidId, score);
        });
    }

    public override void StartAnimation() => RoutineRunner.Run(Play(), this);

    public override void SkipAnimation()
    {
        isHurried = true;
        Array.ForEach(CountUps, count => count.Complete());
    }

    IEnumerator Play()
    {
        foreach (var count in CountUps)
        {
            // A completed count returns at once from CountUp and passes the wait below, so after a
            // skip the loop runs through the rest.
            count.CountUp();
            if (count == totalGainPointCountUp)
                nextReward.PlayGaugeAnimation(scoreBefore, score);
            yield return Wait.Until(() => count.IsComplete);
        }
        nextReward.ShowPoint(score);
        totalRanking.Reveal();
        bestCharacterRanking.Reveal();
        SeType.GameEventResultRankingEventRank.Play();
        if (prizes.Length > 0 && !WasTold)
        {
            // A skip of the counts has left this set. Once cleared, it takes a new skip to end the
            // wait for the toast.
            isHurried = false;
            prizes.ShowAsToast();
            yield return Wait.Until(() => isHurried || !this.IsShowingItemToast());
        }
        if (gameEvent is { IsPresentChanceAppear: true, IsSolo: true } && !WasTold)
        {
            yield return Wait.Seconds(PresentChanceDelay);
            yield return WaitUntilOnTop();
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
    public Tween stamp = null!;

    GameEventRankingEventMyRanking? before;
    GameEventRankingEventMyRanking after = new();

    /// <summary>
    /// A lower number is a better place: from 12 to 8 is Up, from 8 to 12 is Down. Without an
    /// earlier place there is nothing to compare, so it is Stay.
    /// </summary>
    public static RankDiffType GetRankDiff(GameEventRankingEventMyRanking? from, GameEventRankingEventMyRanking to) =>
        from is not { is_ranked_in: true } || from.rank == to.rank ? RankDiffType.Stay
        : from.rank < to.rank ? RankDiffType.Down
        : RankDiffType.Up;

    /// <summary>Shows the place from before the fight, until <see cref="Reveal"/>.</summary>
    public void Setup(GameEventRankingEventMyRanking? from, GameEventRankingEventMyRanking to)
    {
        (before, after) = (from, to);
        Show(from ?? new());
        diffText.Value = "";
    }

    public void Reveal()
    {
        var diff = GetRankDiff(before, after);
        Node.SetState($"{diff}", true);
        // before is not null in the second case, because GetRankDiff gives Stay without it. From
        // 12 to 8 the text is 4.
        diffText.Value = diff == RankDiffType.Stay ? "" : $"{Math.Abs(before!.rank - after.rank)}";
        Show(after);
        stamp.PlayAnimation();
    }

    void Show(GameEventRankingEventMyRanking place)
    {
        rankText.Value = place.is_ranked_in ? LocalizationText.Format("events.result.place", place.rank) : "–";
        totalPointText.Set(place.score);
    }
}
