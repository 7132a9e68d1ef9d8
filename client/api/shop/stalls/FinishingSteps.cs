/*
 * Carries finished shop and charge responses into the entities that EntityRepository holds.
 * ShopListResponse creates the ShopEntity or updates it, and the detail, purchase and lineup
 * responses then pass it single menus. ChargeProductsResponse stores the PlatformProductsEntity
 * that the bonus step and the charge badge use. Where a menu comes with articles, they go into the
 * menu before the menu goes into the shop.
 */
namespace Korvane.Network.Apis;

public partial class ShopListResponse
{
    public override void OnFinishResponse()
    {
        if (EntityRepository.GetOrNull<ShopEntity>() is { } shop)
            shop.Update(menus);
        else
            EntityRepository.Set(new ShopEntity(menus));
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
    }
}

public partial class ShopDetailResponse
{
    public override void OnFinishResponse()
    {
        // The price groups have to reach the shop first, because UpdateArticles makes each article
        // look up its price bands there. In the other order, new groups would be missed.
        EntityRepository.Get<ShopEntity>()?.AddPriceVariations(price_variations);
        menu.UpdateArticles(articles);
        EntityRepository.GetOrNull<ShopEntity>()?.Update(menu);
    }
}

public partial class ShopBuyResponse
{
    public override void OnFinishResponse()
    {
        // Items and missions are applied ahead of the shop check, so an exchange made without a
        // shop still updates them.
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        // Fragments are exchanged from a dialog that needs no shop.
        if (EntityRepository.GetOrNull<ShopEntity>() is not { } shop)
            return;
        // This response brings no price groups, so the articles find their bands among those the
        // shop already knows.
        after_menu.UpdateArticles(articles);
        shop.Update(after_menu);
        EntityRepository.GetOrNull<PlatformProductsEntity>()?.UpdateChargeBadge(has_unreceived_charge_rewards);
    }
}

public partial class ShopLineupUpdateResponse
{
    public override void OnFinishResponse()
    {
        used_items.ToItemsUpdateEntity();
        // As after a purchase, the bands come from the price groups that earlier detail responses
        // gave the shop.
        after_menu.UpdateArticles(articles);
        EntityRepository.Get<ShopEntity>()?.Update(after_menu);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class ChargeProductsResponse
{
    public override void OnFinishResponse() => EntityRepository.Set(new PlatformProductsEntity(product_ids));
}

public partial class ChargeProductBonusResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        EntityRepository.Get<PlatformProductsEntity>()?.UpdateCachedProductBonus(this);
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class ChargeChargeRewardInfoResponse
{
    public override void OnFinishResponse() =>
        EntityRepository.Get<PlayerEntity>()?.OnResponseConsumptionPoint(consumption_point_info, received_charge_reward_group_ids);
}

public partial class ChargeChargeRewardReceiveResponse
{
    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        achieved_missions.ToInstantMissionEntity();
        EntityRepository.Get<PlayerEntity>()?.OnReceivedChargeRewardIds(charge_reward_group_ids);
    }
}
