/*
 * Shows two tables measured against the number of Genesis units owned. The exp table is filled at
 * initialization, the monthly one only when its tab is first opened, with isMonthlyBuilt guarding
 * against a second build. Each scroll asks for its cells by index, and the cell classes below draw
 * one row each.
 */
namespace Korvane.Common;

/// <summary>What performers of the First Cast bring: more exp, and a present each month.</summary>
public sealed class CommonGenesisBonusLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public Text ownedCountText = null!;
    public Text bonusSumText = null!;
    public InfiniteGridScroll expScroll = null!;
    public InfiniteGridScroll monthlyScroll = null!;
    public Text monthlyPeriodText = null!;
    public Text presentDayText = null!;

    bool isMonthlyBuilt;

    public enum TabType { ExpBonus = 0, MonthlyBonus = 1 }

    static int Owned => EntityRepository.Get<ProduceEntity>().GenesisUnitCount;

    protected override void InitializeOnce()
    {
        GenesisBonusData[] steps = [.. MasterDataManager.Current.GenesisBonus.OrderBy(step => step.GenesisCount)];
        ownedCountText.Set(Owned);
        bonusSumText.Set(GenesisBonusExtensions.GetCurrentExpBonusPercentage(Owned));
        // Lights every step reached: with 5 owned, steps 3 and 5 are lit and 10 is not.
        expScroll.Fill<GenesisCountCell>(cell => cell.Setup(steps[cell.Index], isReached: steps[cell.Index].GenesisCount <= Owned));
        expScroll.Setup(steps.Length);
        dialog.OnTabChanged.AddListener((tab, isOpen) =>
        {
            if (isOpen && tab == (int)TabType.MonthlyBonus && !isMonthlyBuilt)
                BuildMonthly();
        });
        this.OpenUntilClosed(dialog);
    }

    // A month that is announced is shown in place of the current one, whose present has been sent already.
    void BuildMonthly()
    {
        isMonthlyBuilt = true;
        var months = MasterDataManager.Current.GenesisLoginBonus.OrderBy(row => row.StartAt).ToList();
        // The months are sorted by start, so this is the nearest one to come. With none ahead, the
        // latest to have started is used.
        var next = months.Find(row => row.StartAt > ServerDateTime.Now);
        if ((next ?? months.LastOrDefault()) is not { Rewards: var rewards } month)
            return;
        // Only the highest reward reached is lit: for counts 1, 3, 5 and 4 owned, that is index 1.
        // This relies on the rewards standing in ascending order. With none reached it is -1,
        // which matches no cell.
        var earned = Array.FindLastIndex(rewards, reward => reward.GenesisCount <= Owned);
        monthlyScroll.Fill<GenesisMonthlyBonusCountCell>(cell => cell.Setup(rewards[cell.Index], isHighlight: cell.Index == earned));
        monthlyScroll.Setup(rewards.Length);
        // Neither -1 nor the first row needs scrolling.
        if (earned > 0)
            monthlyScroll.ScrollViewIndexToCenter(earned);
        // A month without an end date gets the format that names only its start.
        var period = LocalizationText.Format(month.EndAt.IsDefault() ? "FromDateTimeFormat" : "period.between", month.StartAt, month.EndAt);
        monthlyPeriodText.Value = LocalizationText.Format(next is null ? "genesis.period" : "genesis.period.next", period);
        presentDayText.Set(month.PresentDay);
    }
}

public sealed class GenesisCountCell : InfiniteGridCell
{
    public Text countText = null!;
    public Text bonusText = null!;

    public void Setup(GenesisBonusData step, bool isReached)
    {
        countText.Set(step.GenesisCount);
        bonusText.Set(step.ToExpBonusPercentage());
        Node.SetState(States.On, isReached);
    }
}

public sealed class GenesisMonthlyBonusCountCell : InfiniteGridCell
{
    public Text countText = null!;
    public List<CommonItemTypeThumbnail> rewardParts = [];

    public void Setup(GenesisLoginBonusRewardData reward, bool isHighlight)
    {
        countText.Set(reward.GenesisCount);
        Node.SetState(States.On, isHighlight);
        // Goes by the slots, not the details: slots left over are hidden, and details beyond the
        // last slot are not shown.
        foreach (var (index, part) in rewardParts.Index())
        {
            var detail = reward.Details.ElementAtOrDefault(index);
            part.Node.SetActive(detail is not null);
            if (detail is not null)
                part.Setup(detail.ItemType, detail.ItemId, detail.ItemQuantity);
        }
    }
}
