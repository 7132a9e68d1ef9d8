/*
 * Searches, describes and sells the day's offers, and makes up a trade history for each. FairOffer
 * builds the same offers again on every call from the day and a number, so nothing about them is
 * stored. What the player takes is noted in Today.TransferIds, which IsUp reads to hide the offer
 * from then on. Search goes through Ordered and Passes, while Detail and Buy find their offer with
 * FairOffer.Named.
 */
using Korvane.Town.Scout;

namespace Korvane.Services;

/// <summary>Looking and buying at the Transfer Fair.</summary>
static class BoardHandlers
{
    const int LargestPage = 50;

    static readonly Words Arrived = new("From the Transfer Fair", "移籍市から来ました");

    /// <summary>The cursor is the last product's id. It keeps its place in the order even when that product has gone.</summary>
    public static MarketplaceSearchResponse Search(MarketplaceSearchRequest request, Call call)
    {
        // Holds gone and taken offers too, since the cursor may point at one of them; they are
        // filtered out only after the cursor has been found.
        var offers = Ordered(FairOffer.Today(call), (MarketplaceSortType)request.sort_type, call.Player);
        // An id that is not among today's offers, such as one from the day before, skips
        // everything and gives an empty page.
        if (request.last_values is [var last, ..])
            offers = offers.SkipWhile(offer => offer.Id != last.int_value).Skip(1);
        var rest = offers.Where(offer => offer.IsUp(call) && Passes(offer, request.filter)).ToList();
        // A limit of 0 becomes 1, and one of 500 becomes 50.
        var page = rest.Take(Math.Clamp(request.limit, 1, LargestPage)).ToList();
        // A cursor is sent only while more remains. With 30 matches and a limit of 20 it is the
        // 20th id; the next call finds 10 and sends none.
        return new()
        {
            products = [.. page.Select(offer => offer.Record)],
            last_values = page.Count < rest.Count ? [new() { int_value = page[^1].Id }] : [],
        };
    }

    public static MarketplaceProductDetailResponse Detail(MarketplaceProductDetailRequest request, Call call)
    {
        // Refuses an offer that has gone or that the player has taken.
        var offer = FairOffer.Named(request.product_id, call);
        var performer = offer.Performer;
        // The limits come in the order strength, agility, intelligence, vitality.
        var (character, limits) = (Parameters.Of(performer, []).character, performer.DrillLimits);
        return new()
        {
            product_detail = new()
            {
                id = offer.Id, price = offer.Price, sell_price_item_type = (int)offer.Rate.SellPriceItemType,
                listed_at = offer.ListedAt.ToISOString(),
                sub_unit_avatar_id = performer.AvatarId, talent_type = character.talent_type,
                breakthrough_count = performer.Billing, total_lesson_point = performer.LessonPoints,
                breed_level = performer.Duets.Level, breeded_count = performer.Duets.TimesPartnered,
                earn_level = performer.Busker!.Level, token_energy = performer.Busker.Breath,
                max_strength = limits[0], max_agility = limits[1], max_intelligence = limits[2], max_vitality = limits[3],
                battle_skill_level_id1 = character.battle_skill_level_ids.ElementAtOrDefault(0),
                battle_skill_level_id2 = character.battle_skill_level_ids.ElementAtOrDefault(1),
                passive_skill_ids = character.passive_skill_ids, sub_equipment_types = character.sub_equipment_slots,
            },
        };
    }

    /// <summary>The performer comes by post, and so can wait for room in the troupe.</summary>
    public static MarketplaceBuyResponse Buy(MarketplaceBuyRequest request, Call call)
    {
        var (offer, player) = (FairOffer.Named(request.product_id, call), call.Player);
        // The client must name the price and currency that the offer has now; otherwise nothing is
        // paid.
        if (request.price != offer.Price || request.sell_price_item_type != (int)offer.Rate.SellPriceItemType)
            throw Refusal.Impossible("That is not the price.");

        call.Ledger.Pay(new Goods(offer.Rate.SellPriceItemType, 0, offer.Price));
        Post.SendPerformer(player, call.Now, Arrived, offer.Performer.UnitId, offer.Performer);
        // Comes last, so that a payment that throws leaves the offer up.
        player.Today.TransferIds.Add(offer.Id);
        return new();
    }

    /// <summary>The latest first: each buyer is the seller of the trade after it.</summary>
    public static MarketplaceTradeHistoryResponse History(MarketplaceTradeHistoryRequest request, Call call)
    {
        // OfToken does not ask whether the offer is still up, so one that was taken today keeps
        // its history. A token that is not among today's offers gets an empty answer.
        if (FairOffer.OfToken(request.token_id, call) is not { } offer)
            return new();

        List<MarketplaceTradeHistory> trades = [];
        // Seeded with the offer's id, so each call tells the same history. The order of the rolls
        // below matters: moving or adding one changes the trades that follow.
        var (dice, buyer, at, price) = (new Random(offer.Id), offer.Seller, offer.ListedAt, offer.Price);
        // One past trade for each point of Billing, and none at 0.
        while (trades.Count < offer.Performer.Billing)
        {
            // Leaving out the buyer keeps anyone from selling to themselves.
            var seller = dice.Pick([.. Townsfolk.People.Where(person => person != buyer)]);
            // Each trade lies about 3.5 to 28 days before the one listed above it.
            at = at.AddMinutes(-dice.Next(5_000, 40_000));
            // Going back, the price falls to 60 to 99 percent, but not below the rate's lower
            // limit: 1000 with a roll of 75 gives 750.
            price = Math.Max(offer.Rate.SellPriceLowerLimit, price * dice.Next(60, 100) / 100);
            trades.Add(new()
            {
                sub_unit_avatar_id = offer.Performer.AvatarId, breed_level = offer.Performer.Duets.Level,
                price = price, sell_price_item_type = (int)offer.Rate.SellPriceItemType, buyed_at = at.ToISOString(),
                seller_name = seller.Name.In(call.Player.Language),
                seller_icon_id = seller.IconId, seller_icon_frame_id = seller.Profile.IconFrameId,
                buyer_name = buyer.Name.In(call.Player.Language),
                buyer_icon_id = buyer.IconId, buyer_icon_frame_id = buyer.Profile.IconFrameId,
            });
            buyer = seller;
        }
        return new() { histories = [.. trades] };
    }

    /// <summary>
    /// Any other value sorts by the latest listing. These sorts are stable, so offers that tie keep
    /// the order of their numbers and the cursor means the same place on every call.
    /// </summary>
    static IEnumerable<FairOffer> Ordered(IEnumerable<FairOffer> offers, MarketplaceSortType order, Player reader)
    {
        return order switch
        {
            MarketplaceSortType.price_asc => offers.OrderBy(offer => offer.Price),
            MarketplaceSortType.price_desc => offers.OrderByDescending(offer => offer.Price),
            MarketplaceSortType.listed_at_asc => offers.OrderBy(offer => offer.ListedAt),
            MarketplaceSortType.name_asc => offers.OrderBy(Reading, StringComparer.Ordinal),
            MarketplaceSortType.name_desc => offers.OrderByDescending(Reading, StringComparer.Ordinal),
            _ => offers.OrderByDescending(offer => offer.ListedAt),
        };

        // Sorts by the phonetic form in the reader's language, not by the displayed name.
        string Reading(FairOffer offer) => LocalizationText.In(reader.Language, () => offer.Performer.Avatar.Character!.Phonetic);
    }

    /// <summary>
    /// An empty list of wanted values allows everything, and a duet maximum of 0 means no upper
    /// bound: min 2 with max 0 accepts level 2 and above.
    /// </summary>
    static bool Passes(FairOffer offer, MarketplaceFilter filter)
    {
        var (performer, duets) = (offer.Performer, filter.breed_level);
        (int[] Wanted, int Value)[] choices =
        [
            (filter.earn_levels, performer.Busker!.Level),
            (filter.element_types, (int)performer.Unit.ElementType),
            (filter.weapon_types, (int)performer.Unit.WeaponType),
            (filter.rarities, (int)performer.Avatar.Rarity),
            (filter.talent_types, (int)performer.Talent),
            (filter.sell_price_item_types, (int)offer.Rate.SellPriceItemType),
        ];
        // The one filter value that shuts this performer out: Except for those with an earn bonus,
        // Only for those without. Any other value lets both through.
        var unwanted = performer.Avatar.HasEarnBonus ? GenesisFilterType.Except : GenesisFilterType.Only;
        return choices.All(choice => choice.Wanted is [] || choice.Wanted.Contains(choice.Value))
            && filter.genesis_filter_type != (int)unwanted
            && performer.Duets.Level >= duets.min && (duets.max == 0 || performer.Duets.Level <= duets.max);
    }
}
