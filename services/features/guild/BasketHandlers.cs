/*
 * Handles the baskets that guild mates give each other: who can still get one, giving, listing and
 * taking. The two directions keep separate state: Send notes the mate in Today.SharedWith and
 * raises the guild's experience, while ReceiveList and Receive work on Membership.Baskets. Every
 * handler asks for OwnGuild before it does anything else, even where it drops the result.
 */
namespace Korvane.Services;

/// <summary>The Sharing Basket: once a day to each Mate, and what they have put in for the player.</summary>
static class BasketHandlers
{
    const int PageSize = 20;
    /// <summary>
    /// Counted for each mate served, so a request that names three brings 15.
    /// </summary>
    const int GuildExpPerGift = 5;

    public static GuildGiftSendListResponse SendList(GuildGiftSendListRequest request, Call call)
    {
        call.Player.OwnGuild();
        var mates = Unserved(call.Player).Select(mate => mate.AsPlayer(call.Player, call.Now));
        return new() { target_members = [.. mates.Select(call.MemberRecord)] };
    }

    public static GuildGiftSendResponse Send(GuildGiftSendRequest request, Call call)
    {
        var guild = call.Player.OwnGuild();
        if (request.target_guild_members is [])
            throw new Refusal("Korvane.Guild.SendGiftNotFoundError");
        foreach (var target in request.target_guild_members)
        {
            var mate = call.Mate(target.player_id, target.world_id) ?? throw new Refusal("Korvane.Guild.TargetMemberNotSameGuildError");
            // Add is false for a number already in the set, which refuses both a mate served
            // before and one named twice in the same request.
            if (!call.Player.Today.SharedWith.Add(mate.Number))
                throw new Refusal("Korvane.Guild.SendGiftNotFoundError");
            guild.Exp += GuildExpPerGift;
        }
        return new()
        {
            sent_members = [.. request.target_guild_members.Select(target =>
                new GuildGiftSendResponseSentMembers { player_id = target.player_id, world_id = target.world_id })],
        };
    }

    public static GuildGiftReceiveListResponse ReceiveList(GuildGiftReceiveListRequest request, Call call)
    {
        call.Player.OwnGuild();
        // The count is of all baskets, not of the page: 45 baskets at offset 20 give 20 records
        // and a count of 45.
        return new() { receive_gifts = Page(call, request.offset), receive_gifts_count = call.Player.Membership.Baskets.Count };
    }

    public static GuildGiftReceiveResponse Receive(GuildGiftReceiveRequest request, Call call)
    {
        call.Player.OwnGuild();
        var (membership, ids) = (call.Player.Membership, request.target_receive_gift_ids);
        var taken = membership.Baskets.FindAll(basket => ids.Contains(basket.Id));
        if (ids.Length > CommonSettingType.max_receive_gift.ToValue())
            throw Refusal.Impossible("Too many at once.");
        // Fewer baskets than ids means that an id is unknown or repeated, and then nothing is
        // taken at all.
        if (ids is [] || taken.Count < ids.Length)
            throw new Refusal("Korvane.Guild.ReceiveGiftNotFoundError");
        // Must come before the answer is built, so that its page and count show only what remains.
        membership.Baskets.RemoveAll(taken.Contains);
        // Goes basket by basket, so two with the same gift give its items twice; only the answer
        // groups them by kind.
        call.Ledger.Give(taken.SelectMany(basket => Tables.GuildGift.Row(basket.GiftId).Items)
            .Select(item => new Goods(item.ItemType, item.ItemId, item.ItemQuantity)));
        return new()
        {
            received_guild_gifts = [.. taken.CountBy(basket => basket.GiftId)
                .Select(kind => new GuildReceiveGuildGift { guild_gift_id = kind.Key, count = kind.Value })],
            receive_gifts = Page(call, 0),
            receive_gifts_count = membership.Baskets.Count,
        };
    }

    /// <summary>
    /// Send takes a mate off this list by adding their number to SharedWith.
    /// </summary>
    internal static IEnumerable<Townsperson> Unserved(Player player) => player.Mates.ExceptBy(player.Today.SharedWith, mate => mate.Number);

    /// <summary>
    /// The offset counts baskets, not pages, and one past the end gives an empty page.
    /// </summary>
    static GuildGuildGift[] Page(Call call, int offset) => [..
        from basket in call.Player.Membership.Baskets.Skip(offset).Take(PageSize)
        let giver = Townsfolk.People.First(person => person.Number == basket.From)
        select new GuildGuildGift
        {
            receive_gift_id = basket.Id,
            gift_id = basket.GiftId,
            guild_gift_expire_at = basket.ExpiresAt.ToISOString(),
            player_id = giver.Id,
            world_id = call.Player.WorldId,
            name = giver.Name.In(call.Player.Language),
            profile_icon_id = giver.Profile.IconId,
            profile_icon_frame_id = giver.Profile.IconFrameId,
        }];
}
