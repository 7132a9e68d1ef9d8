/*
 * Four timed buttons for offers, each handing its badge and end time to the Setup of the base
 * class. The hot deal opens through its entity, the two charge bonuses send a request first, and
 * the limited gacha replaces the view. The latter takes no record but reads its entity, so its
 * Setup has to be called again when that changes.
 */
namespace Korvane.Common.GlobalMenu;

public sealed class HotdealButton : SometimesLeftButtonBase
{
    int historyId;

    public void Setup(HotdealHotdealProduct product)
    {
        historyId = product.player_hotdeal_history_id;
        Setup(product.IsNew, product.EndAt);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        On<ClearPurchasedHotdealMessage>(message =>
        {
            // The message names one purchase, so buttons for other deals stay.
            if (message.Id == historyId)
                Hide();
        });
    }

    protected override void OnClickButton()
    {
        EntityRepository.GetOrNull<HotdealEntity>()?.OpenManually(historyId);
        badge.SetActive(false);
    }
}

public sealed class DailyChargeBonusButton : SometimesLeftButtonBase
{
    int campaignId;

    public void Setup(DailyChargeBonusOpenedCampaign campaign)
    {
        campaignId = campaign.campaign_id;
        ShowIcon(PathType.DailyChargeBonusHomeButton, campaign.resource_id);
        Setup(campaign.is_show_badge, campaign.EndAt);
    }

    /// <summary>
    /// The view is pushed only from the answer, because it is given the campaign that comes with
    /// it.
    /// </summary>
    protected override void OnClickButton() =>
        this.Send(new DailyChargeBonusTopRequest { campaign_id = campaignId }, answer => ViewDirector.Current.Push(
            "TownDailyChargeBonus", new TownDailyChargeBonusProperties { DailyChargeBonusCampaign = answer.campaign }));
}

/// <summary>
/// Goes the same way as DailyChargeBonusButton but shares no code with it, so a change to one does
/// not reach the other.
/// </summary>
public sealed class DailyChargeBonusExButton : SometimesLeftButtonBase
{
    int campaignId;

    public void Setup(DailyChargeBonusExOpenedCampaign campaign)
    {
        campaignId = campaign.campaign_id;
        ShowIcon(PathType.DailyChargeBonusExHomeButton, campaign.resource_id);
        Setup(campaign.is_show_badge, campaign.EndAt);
    }

    protected override void OnClickButton() =>
        this.Send(new DailyChargeBonusExTopRequest { campaign_id = campaignId }, answer => ViewDirector.Current.Push(
            "TownDailyChargeBonusEx", new TownDailyChargeBonusExProperties { DailyChargeBonusExCampaign = answer.campaign }));
}

public sealed class LimitedGachaButton : SometimesLeftButtonBase
{
    public void Setup()
    {
        if (EntityRepository.GetOrNull<LimitedGachaEntity>() is not { } gachas || gachas.GetNearLimitedGachaBadgeInfo() is not { } next)
        {
            Hide();
            return;
        }
        ShowIcon(PathType.LimitedGachaIcon, next.limited_gacha_id);
        // The icon and the end time belong to the one gacha found above, whereas the badge is
        // asked of the entity as a whole.
        Setup(gachas.HasBadge(), next.EndAt);
    }

    protected override void OnClickButton()
    {
        badge.SetActive(false);
        ViewDirector.Current.Replace("TownLimitedGachaTop");
    }
}
