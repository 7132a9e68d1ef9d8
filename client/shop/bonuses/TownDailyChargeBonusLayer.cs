/*
 * Paints one spending campaign: the steps before the last go into a scrolling grid, and the last
 * step's rewards come from a pool. InitializeOnce wires the buttons and the grid filler, then Show
 * stores the campaign in the field that cells and click handlers read later. A claim goes through
 * Receive, whose answer marks the steps in that same object, repaints it and updates the home
 * badge. Coming back from a real-money shop view requests the campaign again, as the points may
 * have grown.
 */
using Korvane.Common.Charge;
using Korvane.Common.Shop;
using Korvane.Town.Mission;

namespace Korvane.Town.DailyChargeBonus;

/// <summary>The daily bonus for spending: a step for each day on which enough was spent, and a last one that stands apart.</summary>
public sealed class TownDailyChargeBonusLayer : ViewLayer<TownDailyChargeBonusProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonSalesPeriod term = null!;
    public Text presentCountText = null!;
    public Gauge progress = null!;
    public Text normalRewardTitle = null!;
    public Text finalRewardTitle = null!;
    public Text requiredNumberText = null!;
    public CommonPushButton disclaimerButton = null!;
    public CommonPushButton pointDetailButton = null!;
    public InfiniteGridScroll scroll = null!;
    [Prototype] public BonusPrize finalRewardTemplate = null!;

    DailyChargeBonusCampaign campaign = null!;

    /// <summary>
    /// Built on first use, because a field initializer could not read the template.
    /// </summary>
    ComponentPool Pool => field ??= new(finalRewardTemplate);

    protected override void InitializeOnce()
    {
        disclaimerButton.OnClickUp.AddListener(
            () => ShopNotices.PushNotes(LocalizationText.Get("DailyChargeBonusDisclaimerDialog-Message")));
        pointDetailButton.OnClickUp.AddListener(() => ShopNotices.PushPoints(campaign.consumption_point_info));
        // The filler reads campaign each time a cell is filled, so cells follow a campaign that
        // Show has replaced.
        scroll.Fill<NormalRewardCell>(cell => cell.Setup(campaign.steps[cell.Index], ClickOf(campaign.steps[cell.Index])));
        this.OpenUntilClosed(dialog);
        Show(Properties.DailyChargeBonusCampaign!);
    }

    protected override void OnLayerAppear() => ShopNotices.HideWalletBar();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (RealMoneyShopUtility.IsRealMoneyShopView(viewName))
            this.Send(new DailyChargeBonusTopRequest { campaign_id = campaign.campaign_id }, answer => Show(answer.campaign));
    }

    void Show(DailyChargeBonusCampaign shown)
    {
        campaign = shown;
        // A campaign without steps gets a blank one, so the labels below still have something to
        // read.
        var last = campaign.steps.LastOrDefault() ?? new();
        var (points, needed) = (campaign.consumption_point_info.TotalPoint, campaign.RequiredPointToday());
        // The last step is drawn apart: 7 steps give 6 grid cells, and 0 steps give 0 instead of
        // -1.
        var normalCount = Math.Max(0, campaign.steps.Length - 1);
        dialog.SetTitle(campaign.Name);
        term.Setup(campaign.StartAt, campaign.EndAt);
        Node.SetState("complete", campaign.IsAllAchieved);
        presentCountText.Format(points, needed);
        // The cast keeps the fraction, so 30 of 100 gives 0.3. A need of 0 divides by 1 instead,
        // and overspending stops at 1.
        progress.Value = Math.Min(1, (float)points / Math.Max(1, needed));
        normalRewardTitle.Set(normalCount);
        finalRewardTitle.Set(last.day);
        requiredNumberText.Set(last.required_consumption_point);
        scroll.Setup(normalCount);
        // Show runs again after each claim, so the earlier prizes go back first or they would pile
        // up.
        Pool.ReturnAll();
        foreach (var item in last.rewards)
            Pool.Get<BonusPrize>().Setup(item, last.CanReceive, last.is_reward_received, ClickOf(last));
    }

    /// <summary>
    /// A claimable step claims, an unreached one previews its rewards, and one that is reached but
    /// not claimable has no click.
    /// </summary>
    Action? ClickOf(DailyChargeBonusStep step) => step switch
    {
        { CanReceive: true } => () => Receive(step),
        { is_achieved: false } => () =>
            TownMissionTotalBonusDialogLayer.Open(new() { IsDailyChargeBonus = true, DailyChargeBonusRewards = step.rewards }),
        _ => null,
    };

    void Receive(DailyChargeBonusStep step) => this.Send(new DailyChargeBonusReceiveRequest { step_ids = [step.step_id] }, answer =>
    {
        ItemDialogUtility.StartGetFlow(answer.updated_items, "ClaimRewards", "ObtainedItemFormat", answer.converted_items);
        // The steps are marked before Show and the badge, since both read the received state from
        // this object.
        campaign.ReceivedReward(answer.step_ids);
        Show(campaign);
        EntityRepository.GetOrNull<HomeEntity>()?.CachedOverrideBadgeForDailyChargeBonus(campaign.campaign_id, !campaign.IsAllReceived);
    });
}

public sealed class NormalRewardCell : InfiniteGridCell
{
    public Text daysLabel = null!;
    public Text pointText = null!;
    public BonusPrize prize = null!;

    public void Setup(DailyChargeBonusStep step, Action? click)
    {
        daysLabel.Set(step.day);
        pointText.Set(step.required_consumption_point);
        Node.SetState("reached", step.is_achieved);
        prize.Setup(step.rewards.FirstOrDefault() ?? new(), step.CanReceive, step.is_reward_received, click);
    }
}
