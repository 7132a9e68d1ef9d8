/*
 * Shows the factor of the campaign of type exp and hides itself if there is none or if no battle
 * is left. Setup finds the campaign, then asks CheckActive about the battles.
 */
namespace Pellox.Common;

/// <summary>Announces today's experience campaign, as long as the player has a bulk battle left that it applies to.</summary>
public sealed class CommonProduceExpCampaignTag : Component
{
    public Text expText = null!;

    public static bool CheckActive(bool isCheckCoin, bool isCheckTicket)
    {
        // With neither kind to check, the battles left do not matter.
        if (!isCheckCoin && !isCheckTicket)
            return true;
        var produce = EntityRepository.Get<ProduceEntity>();
        var status = produce.BulkBattleStatus;
        // A free battle counts as a coin battle. Otherwise the count must be below the limit: with
        // a limit of 3, a count of 2 passes and 3 does not.
        var hasCoinBattle = isCheckCoin && (produce.IsFreeBulkBattle()
            || status.today_executed_count_with_coin < VipBonusType.produce_bulk_battle_purchase_limit.TotalBonusValue());
        return hasCoinBattle || (isCheckTicket && status.today_executed_count_with_ticket < status.today_limit_count_with_ticket);
    }

    public void Setup(bool isCheckCoin, bool isCheckTicket)
    {
        var campaign = EntityRepository.GetOrNull<ProduceEntity>()?.CampaignWeekdays
            .FirstOrDefault(row => row.BonusType == ProduceCampaignType.exp);
        Node.SetActive(campaign is not null && CheckActive(isCheckCoin, isCheckTicket));
        if (campaign is not null)
            expText.Set(campaign.ScaleFactor);
    }
}
