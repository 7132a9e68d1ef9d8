/*
 * Lists the prize bands of one ranking at a time, along with the viewer's own standing in it.
 * Setup or a button press leads to Show, which draws the bands from the master data; if the
 * standing is not yet known, Request fetches it, Keep stores it in standings and Show runs again.
 * FindOwn then scrolls to the band that Show noted in ownIndex.
 */
using Band = MasterData.IGuildRaidRanking;

namespace Korvane.Town.Guild.GuildRaid;

/// <summary>
/// Button indexes are cast to these values, so their order must match the buttons of the group.
/// </summary>
public enum RewardType { GroupDaily, PlayerDaily, GroupWeekly, PlayerWeekly }

/// <summary>The prizes of the four rankings, with the place at which the guild or the player stands.</summary>
public sealed class RewardRankingTab : Component
{
    public CommonPushButtonGroup group = null!;
    public RankingPrizeList prizes = null!;
    public RankingRow status = null!;

    readonly Dictionary<RewardType, RankingLine> standings = [];
    int scheduleId;
    int ownIndex = -1;

    public void Setup(int scheduleId)
    {
        this.scheduleId = scheduleId;
        Node.SetActive(true);
        // With the first button already chosen, Show is called directly instead of relying on a
        // change event from the group.
        if (group.SelectButton?.Index == 0)
            Show(RewardType.GroupDaily);
        else
            group.SelectedIndex(0);
    }

    protected override void OnCreated() => group.OnValueChanged.AddListener(button => Show((RewardType)button.Index));

    static IEnumerable<Band> BandsOf(RewardType type) => type switch
    {
        RewardType.GroupDaily => MasterDataManager.Current.GuildRaidGuildDailyRanking,
        RewardType.PlayerDaily => MasterDataManager.Current.GuildRaidPlayerDailyRanking,
        RewardType.GroupWeekly => MasterDataManager.Current.GuildRaidGuildWeeklyRanking,
        _ => MasterDataManager.Current.GuildRaidPlayerWeeklyRanking,
    };

    void Show(RewardType type)
    {
        var own = standings.GetValueOrDefault(type);
        RankingPrize[] bands = [.. BandsOf(type).Where(band => band.GuildRaidScheduleId == scheduleId).Select(band =>
            new RankingPrize(band.GuildRaidFromRank, band.GuildRaidToRank, GuildRaidUtility.RewardsOfPlace(band.GuildRaidPlayerGroupId)))];
        // Drawn with place 0 while the standing is unknown, so the bands need not wait for the
        // answer.
        prizes.Show(bands, own?.Place ?? 0);
        status.Node.SetActive(own is not null);
        if (own is null)
        {
            Request(type);
            return;
        }
        // A band whose To is 0 matches whatever the place, and the first match wins: with bands 1
        // to 1, 2 to 10 and 11 to 0, place 7 gives index 1 and place 50 gives index 2.
        ownIndex = Array.FindIndex(bands, band => band.To == 0 || band.Includes(own.Place));
        status.Setup(own with { OnDetail = FindOwn }, GameMode.guild_raid);
    }

    void FindOwn()
    {
        if (ownIndex < 0)
            this.ShowLocalizedToast("catch.prizes.out");
        else
            prizes.scroll.ScrollToViewIndex(ownIndex, isFitToTop: true);
    }

    void Request(RewardType type)
    {
        var period =
            (int)(type is RewardType.GroupDaily or RewardType.PlayerDaily ? GuildRaidRankingPeriod.daily : GuildRaidRankingPeriod.weekly);
        if (type is RewardType.GroupDaily or RewardType.GroupWeekly)
            this.Send(new GuildRaidRankingGuildInfoRequest { ranking_period = period }, response => Keep(response.info.ToLine()));
        else
            this.Send(new GuildRaidRankingPlayerInfoRequest { ranking_period = period }, response => Keep(response.info.ToLine()));

        void Keep(RankingLine own)
        {
            standings[type] = own;
            Show(type);
        }
    }
}
