/*
 * Presents a turn's result in two pages: first the score with each unit's damage, then the
 * rewards. InitializeOnce fills the score page, builds the reward list and starts Steps, which
 * waits for a tap before it changes pages and opens the boxes. Tap only raises isTapped, which
 * Steps reads first as the go-ahead and later as the wish to open the rest at once. openedCount
 * divides the list: rewards before it are open.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>What a turn has done, and then what came up with the line: the boxes open one after the other.</summary>
public sealed class TownGuildRaidScoreLayer : ViewLayer<TownGuildRaidScoreProperties>
{
    public float scoreEffectWaitTime = 1.5f;
    public float rewardEffectWaitTime = 1.5f;
    public float openTreasureBoxInterval = 0.5f;
    public int autoScrollCount = 10;
    public Node scoreGroup = null!;
    public Text totalScoreText = null!;
    public Node highScoreObj = null!;
    public List<RaidResultThumbnail> resultThumbnails = [];
    public Node nextButton = null!;
    public Node rewardGroup = null!;
    public InfiniteGridScroll scroll = null!;
    public Node resultScreenButton = null!;

    RewardData[] rewardsData = [];
    int openedCount;
    bool isTapped;

    /// <summary>What everybody gets comes first, then the boxes from the best down.</summary>
    public static RewardData[] RewardsOf(int[] participationIds, int[] huntIds) =>
    [
        .. participationIds.Select(id => MasterDataManager.Current.GuildRaidParticipationReward.FirstOrDefaultWithErrorLog(id))
            .OfType<GuildRaidParticipationRewardData>()
            .Select(row =>
                new RewardData(row.RewardType, row.RewardItemId, row.RewardQuantity, GuildHuntRarity.none, IsParticipation: true)),
        .. huntIds.Select(id => MasterDataManager.Current.GuildHuntReward.FirstOrDefault(id))
            .OfType<GuildHuntRewardData>()
            .OrderBy(row => row.Rarity == GuildHuntRarity.none)
            .ThenByDescending(row => row.Rarity)
            .Select(row => new RewardData(row.RewardType, row.RewardItemId, row.RewardQuantity, row.Rarity, IsParticipation: false)),
    ];

    public void Tap() => isTapped = true;

    public void Close() => CloseView();

    protected override void InitializeOnce()
    {
        this.SuppressRankUp();
        var (results, front) = (Properties.DamageResults, GuildRaidUtility.GetGuildRaidFrontDeckUnits());
        highScoreObj.SetActive(Properties.IsHighScore);
        totalScoreText.Set(Properties.IsSkipResult ? Properties.SkipResultTotalDamage : results.Sum(result => result.damage));
        foreach (var (index, thumbnail) in resultThumbnails.Index())
        {
            // Thumbnails follow the order of the results, while the unit comes from the result's
            // team position. Slots with no result or no unit are hidden.
            var unit = index < results.Length ? front.UnitAt(results[index].position) : null;
            thumbnail.Node.SetActive(unit is not null);
            if (unit is not null)
                thumbnail.Setup(unit, results[index].damage, results[index].is_critical);
        }
        // Ids without a row in the master data are dropped, so the list may be shorter than the
        // two id arrays together.
        rewardsData = RewardsOf(Properties.ParticipationRewardIds, Properties.HuntIds);
        SeType.EndTransitionGuildRaid.Play();
        RoutineRunner.Run(Steps([.. front.Select(place => place.PlayerUnit?.Character.unit_id ?? 0).Distinct()]), this);
    }

    IEnumerator Steps(int[] speakerIds)
    {
        yield return Wait.Seconds(scoreEffectWaitTime);
        VoicePlayType.GuildRaidEnd.Play(speakerIds);
        nextButton.SetActive(true);
        yield return Wait.Until(() => isTapped);

        scoreGroup.SetActive(false);
        rewardGroup.SetActive(true);
        // The callback reads openedCount when a cell is filled, so a cell that scrolls in later
        // shows its box as it stands by then.
        scroll.Fill<RaidResultRewardThumbnail>(cell => cell.Setup(rewardsData[cell.Index], cell.Index < openedCount));
        scroll.Setup(rewardsData.Length);
        SeType.ResultRewardGuildRaid.Play();
        yield return Wait.Seconds(rewardEffectWaitTime);

        // Forgets the tap that left the score page; otherwise it would open all the boxes at once.
        isTapped = false;
        // Participation rewards have no box and come first in the list, so their number is the
        // index of the first box. With 2 of them and 3 boxes the count goes 2, 3, 4, 5, or from 2
        // straight to 5 after a tap.
        openedCount = rewardsData.Count(reward => reward.IsParticipation);
        while (openedCount < rewardsData.Length)
        {
            OpenUpTo(isTapped ? rewardsData.Length : openedCount + 1);
            yield return Wait.Seconds(openTreasureBoxInterval);
        }
        resultScreenButton.SetActive(false);
    }

    void OpenUpTo(int count)
    {
        // Here openedCount is still the index of the next box, so with the default of 10 the list
        // moves when box 0, 10 or 20 is due, bringing that row to the top.
        if (openedCount % autoScrollCount == 0)
            scroll.ScrollToViewIndex(openedCount, isFitToTop: true);
        foreach (var cell in scroll.GetCellList().OfType<RaidResultRewardThumbnail>())
        {
            // Only cells now in the grid can play the effect; the others are drawn open when they
            // are filled.
            if (cell.IsActiveAndEnabled && cell.Index >= openedCount && cell.Index < count)
                cell.StartTreasureEffect();
        }
        // Raised after the loop, which needs the old value as its lower bound.
        openedCount = count;
        SeType.ResultTreasureBoxOpenGuildRaid.Play();
    }

    /// <summary>
    /// Rarity picks the box picture and is none for participation rewards, which are not boxed.
    /// </summary>
    public sealed record RewardData(ItemType ItemType, int Id, long Quantity, GuildHuntRarity Rarity, bool IsParticipation);
}
