/*
 * Fills the unit part of the answer to an initializing client: troupe, costumes, stubs, missions,
 * casts and assignments. It reads the player and writes into the response alone.
 */
namespace Korvane.Services;

static class UnitShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        var met = player.MetUnitIds.ToHashSet();
        response.sub_units = [.. player.Troupe.Select(player.Describe)];
        response.opened_sub_unit_avatar_ids = [.. player.OpenedAvatarIds];
        var billingForSoot = CommonSettingType.unit_break_skin_breakthrough_count.ToValue();
        // A unit counts once any copy has reached the billing, and Distinct lists it once however
        // many have.
        response.break_skin_opened_sub_unit_ids =
            [.. player.Troupe.Where(one => one.Billing >= billingForSoot).Select(one => one.UnitId).Distinct()];
        // Units never met get a row too, with is_ever_opened false.
        response.player_sub_unit_fragments = [.. Tables.SubUnit.Select(unit => new UnitPlayerSubUnitFragment
        {
            sub_unit_id = unit.Id,
            fragment = (int)player.Quantity(ItemType.sub_unit_fragment, unit.Id),
            is_ever_opened = met.Contains(unit.Id),
        })];
        // Goes by the units met, not by the troupe, so it does not ask whether a copy is still
        // there.
        response.sub_unit_missions = [.. met.SelectMany(unitId => UnitHandlers.MissionsOf(player, unitId))];
        response.activated_sub_unit_ids = [.. met];
        (response.max_unit_inventory_count, response.add_max_unit_inventory_count) = (player.TroupeRoom, player.AddedTroupeRoom);
        (response.player_decks, response.assignment_decks) = (DeckHandlers.Decks(player), DeckHandlers.Assignments(player));
        response.link_skill_condition_unit_count = player.LinkableCount;
    }
}
