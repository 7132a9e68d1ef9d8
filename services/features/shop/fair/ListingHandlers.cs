/*
 * Puts the player's performers up for sale and takes them back. Sell checks everything first, then
 * sends the performer off and keeps it inside a Listing together with the moment at which it will
 * sell. TransferFair.SettleSales later removes the listings whose moment has come and posts the
 * proceeds. Until then Cancel can return the performer to the troupe.
 */
namespace Korvane.Services;

/// <summary>Offering performers at the Transfer Fair, and taking them back.</summary>
static class ListingHandlers
{
    public static MarketplaceTopResponse Top(MarketplaceTopRequest request, Call call) => new()
    {
        sale_info_list = [.. call.Player.Listings.Select(listing => new MarketplaceSaleInfo
        {
            product = TransferFair.Describe(
                listing.Id, listing.Performer, Tables.MarketplaceRate.Row(listing.RateId), listing.Price, listing.ListedAt),
            token_id = listing.Performer.Busker!.TokenId,
            inserted_at = listing.Performer.JoinedAt.ToISOString(),
            player_breed_sub_unit = DuetHandlers.RecordOf(listing.Performer),
            total_battle_point = Parameters.PresenceOf(listing.Performer, []),
        })],
    };

    public static MarketplaceSellResponse Sell(MarketplaceSellRequest request, Call call)
    {
        var (player, price) = (call.Player, request.sell_price);
        var (performer, rate) = (player.Performer(request.sell_player_sub_unit_id), Tables.MarketplaceRate.Row(request.rate_id));
        if (player.Listings.Count >= CommonSettingType.listing_unit_max_count.ToValue())
            throw new Refusal("Korvane.Marketplace.SameSaleLimitOverError");
        // The fee shown to the player must equal the one that the rate gives for this price.
        if (!rate.Allows(price) || request.display_fee != rate.FeeOn(price))
            throw Refusal.Impossible("That price or fee is not possible.");
        // The performer needs a token, must have finished any rest from duets and the waiting days
        // since joining, and may not stand in a lineup, either in a place or as a link.
        if (performer.Busker is not { TokenId: > 0 } || performer.Duets.RestsUntil > call.Now
            || performer.JoinedAt.AddDays(CommonSettingType.unit_get_days_cool_time.ToValue()) > call.Now
            || player.Lineups.Values.Any(lineup => lineup.Places.Contains(performer.Id) || lineup.LinkedIds.Contains(performer.Id)))
            throw Refusal.Outdated("The performer cannot be offered.");

        // Comes after all the checks, because a refusal beyond this point would leave the
        // performer sent off but not listed.
        var propIds = player.SendOff([performer.Id], request.is_confirmed);
        // The time of sale is settled now and not rolled later. At a worth of 400, a price of 400
        // sells in 6 hours and 200 in 1.5; 600 is over 1.25 times the worth, so SoldAt is null and
        // the listing stays until cancelled.
        player.Listings.Add(
            new(player.NextId(), performer, rate.Id, price, call.Now, TransferFair.SaleTime(performer, rate, price, call.Now)));
        return new() { removed_player_equipment_ids = propIds };
    }

    public static MarketplaceCancelResponse Cancel(MarketplaceCancelRequest request, Call call)
    {
        var player = call.Player;
        // A settled sale is no longer in the list, so it ends in this refusal, as does an unknown
        // id.
        var listing = player.Listings.Find(listing => listing.Id == request.product_id)
            ?? throw new Refusal("Korvane.Marketplace.AlreadySoldError");
        player.Listings.Remove(listing);
        player.Troupe.Add(listing.Performer);
        return new()
        {
            cancel_player_sub_unit = player.Describe(listing.Performer),
            cancel_player_breed_sub_unit = DuetHandlers.RecordOf(listing.Performer),
            cancel_player_earn_produce_sub_unit = Busking.RecordOf(listing.Performer),
        };
    }
}
