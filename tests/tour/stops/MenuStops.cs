/*
 * Drives the global menu, its shortcuts and the wallet bar through a GameSession, and pictures
 * them in different states. Each stop enters the town with its own preset and leaves no fields
 * behind for the next. CommonGlobalMenu and CommonGlobalMenuNew look at what the preset gives,
 * while CommonGlobalMenuFull fills an entity and CommonWalletBar publishes a message, and both
 * then settle before the picture so that the screen has taken in the change.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Pellox.Common.Messages;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class MenuStops
{
    [Stop]
    public static void CommonGlobalMenu(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Picture();
        game.Click("openCloseButton");
        game.Picture("events");
        game.Click("@menu.board.campaigns");
        game.Picture("campaigns");
        game.Back();
        Lists(game);

        game.Click("@menu.troupe");
        game.Click("menu");
        game.Picture("town");
        game.Click("produce");
        game.Picture("elsewhere");
        game.Back();
        // The pointer moves here without pressing, so the picture shows what hovering over growUp
        // brings up.
        Input.Move(PointerScript.CenterOf(game.Find("growUp")));
        game.Settle();
        game.Picture("tip");
    }

    [Stop]
    public static void CommonGlobalMenuNew(GameSession game)
    {
        game.GoToTown(Preset.New);
        game.Click("@menu.guild");
        game.Picture();
        game.Click("@menu.contests");
        game.Picture("contests");
    }

    /// <summary>Long names, large numbers, and every shortcut at once.</summary>
    [Stop]
    public static void CommonGlobalMenuFull(GameSession game)
    {
        game.GoToTown(Preset.Veteran);
        // End times count from the server clock's present, so the time left does not depend on the
        // day of the run: 23.5 is 23 hours 30 minutes ahead, .7 is 42 minutes, and -1 is an hour
        // ago.
        string In(double hours) => ServerDateTime.Now.AddHours(hours).ToISOString();
        // The response goes straight into the entity, with no request. Its three pass badges take
        // kinds 1, 2 and 3 and end after 200, 400 and 600 hours.
        EntityRepository.Get<HomeEntity>().Update(new HomeResponse
        {
            mission_pass_campaign_badge_list =
                [.. Enumerable.Range(1, 3).Select(kind => new MissionPassCampaignBadge { campaign_type = kind, end_at = In(kind * 200) })],
            daily_charge_bonus_list = [new() { campaign_id = 1, resource_id = 2, end_at = In(23.5), is_show_badge = true }],
            daily_charge_bonus_ex_list = [new() { campaign_id = 1, resource_id = 8, end_at = In(.7) }],
            opened_campaign_missions = [new() { schedule_id = 2, end_at = In(100), is_show_badge = true }],
            pickup_missions = [new() { schedule_id = 1, end_at = In(300) }],
            lottery_campaigns = [new() { unique_id = "a", end_at = In(9) }, new() { unique_id = "b", end_at = In(9) }],
            warning_messages = [new() { inserted_at = In(-1) }],
            home_reward = new() { receivable_home_reward_id = 2, last_lotted_at = In(0) },
            unit_campaign_badge_info = new() { is_open_unit_campaign = true, opened_unit_campaign_max_end_at = In(50) },
            game_event = new() { has_physical_reward = true, raid_boss_has_coop = true },
        });
        game.Settle();
        game.Picture();
        game.Click("foldButton", 1);
        game.Click("foldButton");
        game.Picture("shortcuts");
        game.Click("@menu.contests");
        game.Picture("contests");
        game.Click("@menu.festival.prepare");
        game.Expect(game.TopViewName == "TownMember", "the performers");
    }

    [Stop]
    public static void CommonWalletBar(GameSession game)
    {
        game.GoToTown(Preset.Mid);
        game.Click("@menu.shop");
        WalletItem[] items = [new(ItemType.medal, 319), new(ItemType.hime, isViewPaid: true), new(ItemType.money)];
        // The bar is asked for by message with a list made up here, so its contents do not come
        // from the shop screen opened above.
        Broker.Default.Publish(new ActiveWalletBar(true, items, IsSpecialCommercialCode: true));
        game.Settle();
        game.Picture();
    }

    static void Lists(GameSession game)
    {
        foreach (var name in new[] { "troupe", "contests", "more" })
        {
            game.Click($"@menu.{name}");
            game.Picture(name);
            game.Back();
        }
    }
}
