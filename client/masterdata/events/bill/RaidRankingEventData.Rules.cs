/*
 * Works out which stage a ranking event is in and whether it can be played. The event's own dates
 * drive the period checks, while the stage comes from its two term rows, looked up by event ID and
 * term type. OfCurrentZone first finds the stage, then ZoneAt turns it and the open flag into a
 * status.
 */
namespace MasterData;

public sealed partial class RaidRankingEventData : IGameEvent
{
    public RaidType RaidType => RaidType.ranking_event;

    public bool IsOutOfDate => this.IsBeforeStartOrAtEnd();

    public bool IsWithinPeriod => !IsOutOfDate;

    public bool IsWithinBattlePeriod => !IsOutOfDate;

    public bool IsWithInPhysicalRewardPeriod => ServerDateTime.IsValidWithNotDefault(PhysicalRewardStartAt, PhysicalRewardEndAt);

    public RaidRankingEventTermData? QualifyingTerm =>
        field ??= Tables.RaidRankingEventTerm.RequiredWith(term => (term.RankingEventId, term.TermType), (Id, RankingTermType.qualifying));

    /// <summary>
    /// A found term is cached; a missing one is reported, and the search runs again on the next
    /// access if the result is null.
    /// </summary>
    public RaidRankingEventTermData? FinalTerm =>
        field ??= Tables.RaidRankingEventTerm.FirstWith(term => (term.RankingEventId, term.TermType), (Id, RankingTermType.final))
        ?? DataFault.Report<RaidRankingEventTermData>($"ランキングイベントID:{Id}に本戦の設定がされていません。");

    DateTimeOffset? IGameEvent.StartAt => StartAt;
    DateTimeOffset? IGameEvent.EndAt => EndAt;
    bool IGameEvent.PresentChanceApplicable => true;

    /// <summary>The qualifying term until it ends, then the final one.</summary>
    public RaidRankingEventTermData? FindCurrentTerm() => ServerDateTime.Now < QualifyingTerm?.EndAt ? QualifyingTerm : FinalTerm;

    /// <summary>
    /// Single mode is open unless the period is prohibited; other modes need a current open time.
    /// The flag counts only while a term runs.
    /// </summary>
    public GameEventTimeZone OfCurrentZone(bool isProhibitedPeriod, RaidMode raidMode) => ZoneAt(
        OfCurrentRankingEventZone(),
        raidMode == RaidMode.single ? !isProhibitedPeriod : Tables.OpenTimesOf(RaidType, Id).GetCurrentOpenTime() is not null);

    /// <summary>
    /// Without a final term the result is None, even if a qualifying term exists. Before the final
    /// starts, the qualifying term decides, so the gap between the terms gives AfterQualifyingTerm.
    /// </summary>
    public RaidRankingEventZoneType OfCurrentRankingEventZone() =>
        FinalTerm is not { } term ? RaidRankingEventZoneType.None
        : ServerDateTime.Now < term.StartAt ? OfCurrentZoneQualifying()
        : ServerDateTime.Now < term.EndAt ? RaidRankingEventZoneType.FinalTerm
        : RaidRankingEventZoneType.AfterFinalTerm;

    public GameEventTimeZone OfCurrentZoneQualifying(bool isOpenTime) => ZoneAt(OfCurrentZoneQualifying(), isOpenTime);

    /// <summary>
    /// Start is inclusive and end exclusive: for a term from 10:00 to 12:00, 10:00 gives
    /// QualifyingTerm and 12:00 gives AfterQualifyingTerm.
    /// </summary>
    public RaidRankingEventZoneType OfCurrentZoneQualifying() =>
        QualifyingTerm is not { } term ? RaidRankingEventZoneType.None
        : ServerDateTime.Now < term.StartAt ? RaidRankingEventZoneType.BeforeQualifyingTerm
        : ServerDateTime.Now < term.EndAt ? RaidRankingEventZoneType.QualifyingTerm
        : RaidRankingEventZoneType.AfterQualifyingTerm;

    /// <summary>
    /// The default arm covers the stages before and after qualifying, which both count as
    /// preparation.
    /// </summary>
    static GameEventTimeZone ZoneAt(RaidRankingEventZoneType stage, bool isOpenTime) => stage switch
    {
        RaidRankingEventZoneType.QualifyingTerm or RaidRankingEventZoneType.FinalTerm => GameEventTimeZone.OpenIf(isOpenTime, stage),
        RaidRankingEventZoneType.AfterFinalTerm => new(GameEventStatus.Ended, stage),
        RaidRankingEventZoneType.None => new(GameEventStatus.OutOfTerm),
        _ => new(GameEventStatus.Preparation, stage),
    };
}
