/*
 * Collects what a rank gives for one member: the normal rewards, and the member rewards whose
 * MemberId matches.
 */
namespace MasterData;

public sealed partial class PresentPartyRankData
{
    /// <summary>
    /// Compares references with the last of the party's ranks, which are sorted by Rank. False when
    /// the party is not found.
    /// </summary>
    public bool IsMaxRank => Tables.PresentParty.FirstOrDefaultWithErrorLog(PresentPartyId)?.Ranks[^1] == this;

    public PresentPartyRewardData[] RankRewards => field ??= Tables.PresentPartyReward.AllWith(row => row.RankId, Id);

    public IEnumerable<IReward> EnumerateRewards(int memberId) =>
        RankRewards.SelectMany(reward => reward.NormalRewards.Concat<IReward>(reward.MemberRewards.Where(row => row.MemberId == memberId)));

    /// <summary>
    /// Within one reward, a normal feature row goes before a member's.
    /// </summary>
    public IReward? FeatureReward(int memberId) => RankRewards
        .Select(reward => reward.NormalRewards.FirstOrDefault(row => row.IsFeatureReward)
            ?? (IReward?)reward.MemberRewards.FirstOrDefault(row => row.IsFeatureReward && row.MemberId == memberId))
        .FirstOrDefault(reward => reward is not null);

    public IReward[] Rewards(int memberId) => [.. EnumerateRewards(memberId)];
}
