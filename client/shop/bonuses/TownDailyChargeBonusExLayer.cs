/*
 * Shows a paid-coin bonus campaign day by day and claims its prizes. InitializeOnce draws what
 * stays fixed and wires the buttons; Show draws what changes, and runs again with the campaign
 * that a claim or a reload brings. Each row is a DailyChargeBonusExDailyCell, which lays out that
 * day's prizes with BonusPrize and passes a pressed one's group ID back to Receive.
 */
using Korvane.Common.Charge;
using Korvane.Common.Shop;

namespace Korvane.Town.DailyChargeBonusEx;

/// <summary>The daily bonus for buying: a row for each day, with a prize under each amount.</summary>
public sealed class TownDailyChargeBonusExLayer : ViewLayer<TownDailyChargeBonusExProperties>
{
    public CommonUniqueDialog dialog = null!;
    public UITextureLoader titleBanner = null!;
    public Text nameText = null!;
    public CommonSalesPeriod term = null!;
    public Text presentCountText = null!;
    public Gauge progress = null!;
    public Price dailyChargeHime = null!;
    public Price dailyChargeOshi = null!;
    public CommonPushButton disclaimerButton = null!;
    public InfiniteGridScroll scroll = null!;
    [Prototype] public PaidCoinThreshold threshold = null!;

    /// <summary>
    /// Replaced as a whole by Show; the button and cell callbacks read this field when they run, so
    /// they see the latest answer.
    /// </summary>
    DailyChargeBonusExCampaign campaign = null!;

    protected override void InitializeOnce()
    {
        campaign = Properties.DailyChargeBonusExCampaign!;
        titleBanner.ShowFile(ResourcePaths.Format(
            PathType.DailyChargeBonusExBanner, campaign.banner_resource_id, Locale.Current.Language.ToResourceSuffix()));
        nameText.Set(LocalizationText.FromServer(campaign.name));
        term.Setup(campaign.EndAt);
        var thresholds = new ComponentPool(threshold);
        // Reward indexes count from 1 and include MaxSteps: with MaxSteps 3, thresholds are made
        // for 1, 2 and 3.
        for (var index = 1; index <= campaign.MaxSteps; index++)
            thresholds.Get<PaidCoinThreshold>().Setup(campaign.GetRequirePaidCoinByRewardIndex(index));
        disclaimerButton.OnClickUp.AddListener(
            () => ShopNotices.PushNotes(LocalizationText.Get("DailyChargeBonusExDisclaimerDialog-Message")));
        dialog.OnAnswer(ButtonType.Normal1, () => Receive(campaign.CanReceiveRewardGroupIds()));
        scroll.Fill<DailyChargeBonusExDailyCell>(
            cell => cell.Setup(campaign.steps[cell.Index], campaign.current_step_day, id => Receive([id])));
        this.OpenUntilClosed(dialog);
        Show(campaign);
    }

    protected override void OnLayerAppear() => ShopNotices.ShowWalletBar([new(ItemType.paid_oshi), new(ItemType.paid_hime)]);

    protected override void OnLayerDisappear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Purchases made in the shop may have changed today's coins, so the campaign is loaded
        // again on return from there.
        if (RealMoneyShopUtility.IsRealMoneyShopView(viewName))
            this.Send(new DailyChargeBonusExTopRequest { campaign_id = campaign.campaign_id }, answer => Show(answer.campaign));
    }

    void Show(DailyChargeBonusExCampaign shown)
    {
        campaign = shown;
        Node.SetState("complete", campaign.IsEndCampaignStep());
        presentCountText.Format(campaign.TodayPaidCoin, campaign.RequirePaidCoinToday());
        // A requirement of 0 is divided as 1, and the bar stops at full: 300 of 200 coins gives 1.
        progress.Value = Math.Min(1, (float)campaign.TodayPaidCoin / Math.Max(1, campaign.RequirePaidCoinToday()));
        dailyChargeHime.Setup(campaign.gained_paid_hime_today, ItemType.paid_hime);
        dailyChargeOshi.Setup(campaign.gained_paid_oshi_today, ItemType.paid_oshi);
        scroll.Setup(campaign.steps.Length);
        // Days count from 1 and rows from 0, so day 3 centres row 2. Day 0 means that the days are
        // over and centres the last one; Max keeps the index at 0 if MaxDays is 0 too.
        scroll.ScrollViewIndexToCenter(Math.Max(0, (campaign.current_step_day == 0 ? campaign.MaxDays : campaign.current_step_day) - 1));
        var receiveAll = dialog.GetCommonDialogButton(ButtonType.Normal1)!.Button;
        receiveAll.SetColor(receiveAll.IsInteractable = campaign.CanReceiveAny);
    }

    void Receive(int[] groupIds) => this.Send(new DailyChargeBonusExReceiveRequest { reward_group_ids = groupIds }, answer =>
    {
        ItemDialogUtility.StartGetFlow(answer.updated_items, "ClaimRewards", "ClaimRewardsMessage", answer.converted_items);
        Show(answer.campaign);
    });
}

/// <summary>So many paid coins, of whichever kind.</summary>
public sealed class PaidCoinThreshold : Component
{
    public CommonItemIcon himeIcon = null!;
    public CommonItemIcon oshiIcon = null!;
    public Text stepValue = null!;

    public void Setup(int paidCoins)
    {
        himeIcon.Setup(ItemType.paid_hime, 0);
        oshiIcon.Setup(ItemType.paid_oshi, 0);
        stepValue.Set(paidCoins);
    }
}

/// <summary>One day, in the state "today", "begun" or "over".</summary>
public sealed class DailyChargeBonusExDailyCell : InfiniteGridCell
{
    public Text dailyTitle = null!;
    [Prototype] public BonusPrize rewardItemCell = null!;

    ComponentPool Pool => field ??= new(rewardItemCell);

    public void Setup(DailyChargeBonusExStep step, int currentDay, Action<int> receive)
    {
        // With day 3 current, days 1 and 2 are over and day 4 is not; a current day of 0 makes
        // them all over.
        var isOver = currentDay == 0 || step.day < currentDay;
        dailyTitle.Set(step.day);
        Node.SetState("today", step.day == currentDay);
        // The first group decides; a day without groups fails the pattern and is not begun.
        Node.SetState("begun", step.day == currentDay && step.reward_groups is [{ is_achieved: true }, ..]);
        Node.SetState("over", isOver);
        Pool.ReturnAll();
        foreach (var group in step.reward_groups)
        {
            // Null when it cannot be claimed, which makes BonusPrize hide its button and leave the
            // press to the item's tip.
            Action? click = group.CanReceive ? () => receive(group.reward_group_id) : null;
            Pool.Get<BonusPrize>()
                .Setup(group.reward, group.CanReceive, group.is_reward_received, click, isMissed: isOver && !group.is_achieved);
        }
    }
}
