/*
 * Gathers the rows that belong to one present party and turns points into a rank.
 */
namespace MasterData;

public sealed partial class PresentPartyData
{
    public bool HasRaid => RaidType != 0;

    public bool IsWithin => ServerDateTime.IsValidWith(StartAt, EndAt);

    public PresentPartyMemberData[] Members => field ??= Tables.PresentPartyMember.AllWith(row => row.PresentPartyId, Id);

    public PresentPartyPresentData[] Presents =>
        field ??= [.. Tables.PresentPartyPresent.Where(row => row.PresentPartyId == Id).OrderBy(row => row.UnitType)];

    /// <summary>
    /// PointToRank stops at the first rank not reached, so TotalPoint must rise along with Rank.
    /// With totals of 0, 100 and 300, 150 points give the second.
    /// </summary>
    public PresentPartyRankData[] Ranks =>
        field ??= [.. Tables.PresentPartyRank.Where(row => row.PresentPartyId == Id).OrderBy(row => row.Rank)];

    /// <summary>
    /// Filtered and sorted anew on each read, unlike the lists above, which are kept.
    /// </summary>
    public PresentPartyTipsData[] Tips => [.. Tables.PresentPartyTips.Where(row => row.PresentPartyId == Id).OrderBy(row => row.Page)];

    /// <summary>The highest rank reached, or else the lowest there is.</summary>
    public PresentPartyRankData? PointToRank(int point) =>
        Ranks.TakeWhile(rank => rank.TotalPoint <= point).LastOrDefault() ?? Ranks.RequiredWith(rank => rank.PresentPartyId, Id);
}
