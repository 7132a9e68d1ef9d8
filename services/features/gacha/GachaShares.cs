/*
 * Fills the gacha fields of two responses: the tombola badges for a player's start, and for the
 * home screen whether any listed menu has a free call.
 */
namespace Korvane.Services;

static class GachaShares
{
    public static void Share(PlayerInitializeResponse response, Call call) =>
        response.limited_gacha_badge_infos = TombolaHandlers.Badges(call);

    public static void Share(HomeResponse response, Call call)
    {
        var menus = AuditionHandlers.Menus(call);
        response.gacha = new()
        {
            has_free_playable = menus.Any(menu => menu.is_free_playable),
            has_free_playable_advertisement = menus.Any(menu => menu.is_free_playable_advertisement),
        };
    }
}
