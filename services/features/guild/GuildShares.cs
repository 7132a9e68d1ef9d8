/*
 * Adds the guild fields to two larger answers, the one at start-up and the one for the home
 * screen, reading them from the player's present state.
 */
namespace Korvane.Services;

static class GuildShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        // A player without a guild gets false for the roll call and the trees, and TurnsLeft is
        // not asked for them.
        var (player, isMember) = (call.Player, call.Player.GuildId != 0);
        response.guild = Townsfolk.GuildOf(player);
        response.guild_raid = new BigCatch(call.Player, call.Now).Overview;
        response.is_open_backstage = isMember;
        response.has_guild_daily_bonus = isMember && !player.Today.HasAnsweredGuildRollCall;
        response.has_flower_stand_remaining_enhance = isMember && TreeHandlers.TurnsLeft(player) > 0;
        (response.gauge, response.slot_unit_count) = (player.Galley.Gauge, player.Galley.Seats.Count);
        var festival = Festival.Today(call);
        (response.gvg_schedule, response.gvg_tour_status) = (festival.schedule, festival.tour_status);
        response.is_gvg_participant = festival.is_gvg_participant;
    }

    public static void Share(HomeResponse response, Call call)
    {
        // Waiting baskets and anything that Unserved yields light the same sign.
        response.has_gift = call.Player.Membership.Baskets.Count > 0 || BasketHandlers.Unserved(call.Player).Any();
        response.has_guild_join_request = call.Player.Membership.Knocking.Count > 0;
    }
}
