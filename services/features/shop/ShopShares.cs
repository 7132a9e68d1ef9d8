/*
 * Fills in the shop's fields of two larger responses, one for initialization and one for home,
 * from the player's state and the other shop handlers. Each overload changes the response it is
 * handed and returns nothing.
 */
namespace Korvane.Services;

static class ShopShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        response.vip_level_reward_last_received_level = player.RewardedPatronLevel;
        response.player_hotdeals = LuckyFindHandlers.Open(call);
        response.consumption_point_info = RegularsHandlers.SpentThisMonth(call);
        response.received_charge_reward_group_ids = [.. player.TillOf(call.Now).ReceivedCardIds];
    }

    public static void Share(HomeResponse response, Call call)
    {
        response.has_free_shop_articles = StallHandlers.HasFreeWares(call);
        response.store_shop_updated_at = response.credit_card_shop_updated_at = call.Now.MonthStart.ToISOString();
        // Players who do not see events get empty lists, not badges that are switched off.
        response.daily_charge_bonus_list = call.Player.SeesEvents ? [ShopBonusHandlers.SpendingBadge(call)] : [];
        response.daily_charge_bonus_ex_list = call.Player.SeesEvents ? [ShopBonusHandlers.BuyingBadge(call)] : [];
    }
}
