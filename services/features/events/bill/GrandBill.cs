/*
 * Hooks the ranking event into the shared course of a fight. Prepare fixes the Headliner for the
 * term and takes the Fair Wind's rate; Settle scores a paid fight, counts it for the wind and
 * renews the promised prizes. Rankings and the state of the wind are reported whether the fight
 * was paid or not.
 */
namespace Korvane.Services;

/// <summary>The ranking event's fights: a win scores for the troupe and for its Headliner, and now and then raises a Fair Wind.</summary>
sealed class GrandBill : EventKind
{
    const int PointsALevel = 10;
    const int PointsATurnSpared = 2;

    public override void Describe(Engagement engagement, GameEventRaidInfo info) =>
        info.present_chance = engagement.Progress.Wind.At(engagement.Call.Now);

    public override void Prepare(EventFight fight)
    {
        // Whoever comes by an invitation was never asked, and plays for the Headliner that stands on their bill.
        new Bill(fight.Engagement).Fix();
        // Taken before the fight, since CountWin in Settle may end the wind with this very win.
        fight.PresentBonusRate = fight.Engagement.Progress.Wind.RateAt(fight.Engagement.Call.Now);
    }

    public override void Settle(EventFight fight)
    {
        var (engagement, bill) = (fight.Engagement, new Bill(fight.Engagement));
        if (fight.HasPaid)
        {
            // Scoring comes first, because PromisePrizes works out the places from the new points.
            Score(fight, bill);
            engagement.Progress.Wind.CountWin(engagement);
            bill.PromisePrizes();
        }
        (fight.OverallRanking, fight.BestCharacterRanking) = (bill.Overall().Own, bill.OfOwnHeadliner().Own);
        fight.PresentChance = engagement.Progress.Wind.At(engagement.Call.Now);
    }

    static void Score(EventFight fight, Bill bill)
    {
        var (engagement, result) = (fight.Engagement, fight.Result);
        result.clear_ranking_point = PointsALevel * Math.Max(1, Tables.RaidQuest.Row(fight.Quest.Id).ChallengeLevel);
        result.score_ranking_point = PointsATurnSpared * Math.Max(0, fight.Quest.MaxTurn - result.battle_log.turn_logs.Length);
        // Level 5 gives 50, and 12 turns out of 20 spare 8 for 16 more; with bonus rates that add
        // up to 0.2, 66 × 1.2 = 79.2 becomes 79.
        result.gained_ranking_point = (int)Math.Round(
            (result.clear_ranking_point + result.score_ranking_point)
                * (1.0 + result.point_memoria_bonus_rate + result.present_bonus_rate));
        var track =
            from step in Tables.RaidRankingEventOverallPoint
            where step.RankingEventId == engagement.Id
            select (step.TotalPoint, Tables.RaidRankingEventOverallPointReward.Where(row => row.OverallPointId == step.Id).Cast<IReward>());
        result.overall_point_rewards = engagement.Progress.Score(result.gained_ranking_point, engagement.Call.Ledger, track);
        // The copy stops once the Final starts. Bill subtracts it from the total to find the
        // points won in the Final alone.
        if (!bill.IsFinal)
            engagement.Progress.HeatsPoints = engagement.Progress.Points;
    }
}
