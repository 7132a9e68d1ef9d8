namespace Korvane.Services;

/// <summary>What performers are worth to the townsfolk, and how soon they buy the ones that the player offers.</summary>
static class TransferFair
{
    const int GlassAnAmber = 8;
    const double MostOverWorth = 1.25, HoursAtWorth = 6;

    static readonly Words Sold = new("Your performer has joined another troupe", "座員の移籍が決まりました");

    public static int WorthOf(Performer performer, MarketplaceRateData rate) =>
        (100 + Parameters.PresenceOf(performer, []) / 12) / (rate.SellPriceItemType.IsOshi() ? GlassAnAmber : 1);

    /// <summary>The cheaper, the sooner; never if it is much too dear.</summary>
    public static DateTimeOffset? SaleTime(Performer performer, MarketplaceRateData rate, int price, DateTimeOffset now) =>
        (double)price / WorthOf(performer, rate) is var dearness and <= MostOverWorth
            ? now.AddHours(HoursAtWorth * dearness * dearness) : null;

    /// <summary>The proceeds come by post.</summary>
    public static void SettleSales(Player player, DateTimeOffset now)
    {
        foreach (var listing in player.Listings.FindAll(listing => listing.SoldAt <= now))
        {
            var rate = Tables.MarketplaceRate.Row(listing.RateId);
            Goods proceeds = new(rate.SaleProfitItemType, 0, listing.Price - rate.FeeOn(listing.Price));
            Post.Send(player, listing.SoldAt!.Value, Sold, [proceeds], PresentTabType.Important);
            player.Listings.Remove(listing);
        }
    }

    public static MarketplaceProduct Describe(int id, Performer performer, MarketplaceRateData rate, int price, DateTimeOffset listedAt) =>
        new()
        {
            id = id,
            token_id = performer.Busker!.TokenId,
            sub_unit_avatar_id = performer.AvatarId,
            talent_type = (int)performer.Talent,
            breed_level = performer.Duets.Level,
            price = price,
            sell_price_item_type = (int)rate.SellPriceItemType,
            listed_at = listedAt.ToISOString(),
        };
}

/// <summary>One of the player's performers, away at the fair.</summary>
public sealed record Listing(int Id, Performer Performer, int RateId, int Price, DateTimeOffset ListedAt, DateTimeOffset? SoldAt);

public sealed partial class Player
{
    public List<Listing> Listings { get; init; } = [];
}
