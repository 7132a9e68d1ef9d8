namespace Korvane.Services;

/// <summary>
/// The player's standing in the Grand Bill. The troupe's points run on from the Heats into the Final; the Headliner's do too, but only a
/// share of them goes over to another Headliner.
/// </summary>
sealed class Bill(Engagement engagement)
{
    const int TownsfolkPointsADay = 260;

    public RaidRankingEventData Row => (RaidRankingEventData)engagement.Row;
    public RaidRankingEventBestCharacterData[] Headliners =>
        Tables.RaidRankingEventBestCharacter.AllWith(row => row.RankingEventId, Row.Id);
    public int HeadlinerId => Progress.HeadlinerId != 0 ? Progress.HeadlinerId : Headliners.MaxBy(row => row.IsDefault)!.Id;
    public bool IsFinal => Now >= Row.FinalTerm!.StartAt;
    public bool IsFixed => Progress.FixedTerm == Term.TermType;

    /// <summary>The one that is running, or else the last that has run.</summary>
    public RaidRankingEventTermData Term => IsFinal ? Row.FinalTerm! : Row.QualifyingTerm!;

    public RankingStatus Status => StatusOf(Term);

    /// <summary>Before the first fight of a term, and between the terms once the Heats are counted.</summary>
    public bool MayChange => Now <= Term.EndAt ? !IsFixed : !IsFinal && Status == RankingStatus.aggregated;

    EventProgress Progress => engagement.Progress;
    DateTimeOffset Now => engagement.Call.Now;
    DateTimeOffset CountedUntil => Now < Term.EndAt ? Now : Term.EndAt;
    bool IsDecided => IsFinal && Now > Term.EndAt && Status == RankingStatus.aggregated;

    public RankingStatus StatusOf(RaidRankingEventTermData term) =>
        Now < term.StartAt ? RankingStatus.not_open
        : term.EndAt < Now && Now < term.EndAt + PlacePrizes.Counting ? RankingStatus.non_aggregated
        : RankingStatus.aggregated;

    public void Fix()
    {
        (Progress.HeadlinerId, Progress.FixedTerm) = (HeadlinerId, Term.TermType);
        if (!IsFinal)
            Progress.HeatsHeadlinerId = HeadlinerId;
    }

    public EventRanking Overall() => Overall(CountedUntil);

    public EventRanking OfHeadliner(int id) => OfHeadliner(id, Term, CountedUntil);

    /// <summary>The player's own. Whoever is chosen for the Final takes nothing away from the place in the Heats.</summary>
    public EventRanking OfOwnHeadliner() =>
        OfHeadliner(IsFinal || Progress.HeatsHeadlinerId == 0 ? HeadlinerId : Progress.HeatsHeadlinerId);

    /// <summary>Also for a Final that is still to come: the points of the Heats have a place there without another fight.</summary>
    public void PromisePrizes()
    {
        RaidRankingEventTermData[] terms = [Row.QualifyingTerm!, Row.FinalTerm!];
        foreach (var term in terms.Where(term => Now <= term.EndAt))
            PromisePrizes(term);
    }

    /// <summary>The real things that wait for the player's address, or none.</summary>
    public PhysicalRewardPlayerPhysicalReward? PrizesByPost()
    {
        if (Now < Row.PhysicalRewardStartAt || Now > Row.PhysicalRewardEndAt)
            return null;
        var (overall, ofHeadliner) = IsDecided ? (Overall().Place, OfHeadliner(HeadlinerId).Place) : (0, 0);
        var won = new PhysicalRewardPlayerPhysicalReward
        {
            ranking_event_id = Row.Id,
            overall_ranking_physical_reward_ids = [.. Tables.OverallRankingPhysicalReward
                .Where(row => row.RankingEventId == Row.Id && row.FromRanking <= overall && overall <= row.ToRanking)
                .Select(row => row.Id)],
            best_character_ranking_physical_reward_ids = [.. Tables.BestCharacterRankingPhysicalReward
                .Where(row => row.BestCharacterId == HeadlinerId && row.FromRanking <= ofHeadliner && ofHeadliner <= row.ToRanking)
                .Select(row => row.Id)],
            lottery_physical_reward_ids = [.. Tables.LotteryPhysicalReward
                .Where(row => row.RankingEventId == Row.Id && engagement.Call.Player.HasPrizeToClaim).Select(row => row.Id)],
        };
        return won is
        {
            overall_ranking_physical_reward_ids: [], best_character_ranking_physical_reward_ids: [], lottery_physical_reward_ids: [],
        }
            ? null
            : won;
    }

    void PromisePrizes(RaidRankingEventTermData term)
    {
        var player = engagement.Call.Player;
        var (overall, ofHeadliner) = (Overall(term.EndAt).Place, OfHeadliner(HeadlinerId, term, term.EndAt).Place);
        var (english, japanese) = term == Row.FinalTerm ? ("Grand Bill, Final", "大番付の本選") : ("Grand Bill, Heats", "大番付の予選");
        PlacePrizes.Promise(player, new(english, japanese), term.EndAt, overall, Tables.RaidRankingEventOverallRankingReward
            .Where(row => row.RankingEventId == Row.Id && row.TermType == term.TermType)
            .Where(row => row.FromRanking <= overall && overall <= row.ToRanking).ToGoods());
        PlacePrizes.Promise(player, new($"{english}, Headliner", $"{japanese}（看板役者）"), term.EndAt, ofHeadliner,
            Tables.RaidRankingEventBestCharacterRankingReward
                .Where(row => row.BestCharacterId == HeadlinerId && row.TermType == term.TermType)
                .Where(row => row.FromRanking <= ofHeadliner && ofHeadliner <= row.ToRanking).ToGoods());
    }

    EventRanking Overall(DateTimeOffset at) => new(engagement.Call, Progress.Points, person => ScoreOf(person, at));

    EventRanking OfHeadliner(int id, RaidRankingEventTermData term, DateTimeOffset at)
    {
        var all = Headliners;
        return new(engagement.Call, PointsFor(id, term), person => all[person.Number % all.Length].Id == id ? ScoreOf(person, at) : 0);
    }

    // Between the terms the Heats still stand under the Headliner for whom they were played.
    long PointsFor(int headlinerId, RaidRankingEventTermData term)
    {
        var playedTheHeats = headlinerId == Progress.HeatsHeadlinerId;
        if (term == Row.QualifyingTerm)
            return playedTheHeats ? Progress.HeatsPoints : 0;
        var inherited = playedTheHeats ? Progress.HeatsPoints : (long)MathF.Floor(Row.InheritBestCharacterPointRate * Progress.HeatsPoints);
        return headlinerId == HeadlinerId ? inherited + Progress.Points - Progress.HeatsPoints : 0;
    }

    long ScoreOf(Townsperson person, DateTimeOffset at) => engagement.ScoreOf(person, TownsfolkPointsADay, at);
}

public sealed partial class EventProgress
{
    /// <summary>0 while it is the event's own choice.</summary>
    public int HeadlinerId { get; set; }

    public RankingTermType FixedTerm { get; set; }
    public int HeatsHeadlinerId { get; set; }
    public long HeatsPoints { get; set; }

    /// <summary>Tells the form for Prizes by Post whose prizes they are.</summary>
    public string? PostKey { get; set; }
}
