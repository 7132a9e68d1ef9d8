/*
 * Plays one press of a button: draws the lots, hands over the prizes and fills the result. Play
 * counts the press and brings each lot, then adds what comes on top: attendance, tiers, the
 * offer's extra and the good words. All goods pass through Give, which notes them in the history
 * before StageDoor hands them over. The methods share the card and the growing result, so each
 * press needs its own instance.
 */
namespace Korvane.Services;

/// <summary>One press of a button, once it is paid: the calls, and all that comes with them.</summary>
sealed class Calling(Audition audition, Goods? featured, Call call)
{
    readonly Player player = call.Player;
    readonly AuditionCard card = call.Player.CardOf(audition, call.Now);
    readonly GachaExecuteResultInfo result = new();

    /// <summary>
    /// A limit of 0 means none. With steps, the limit counts whole rounds: 2 rounds of 3 steps are
    /// used up after 6 presses. An offer of ten calls is still one press.
    /// </summary>
    public static bool IsUsedUp(Audition audition, AuditionCard card) =>
        audition.Limit > 0 && card.Plays >= audition.Limit * (audition.HasSteps ? audition.Offers.Length : 1);

    public GachaExecuteResultInfo Play(Offer offer)
    {
        if (IsUsedUp(audition, card))
            throw GachaTill.NotAsShown("The audition has been played to its end.");
        card.Plays++;

        var isPromiseKept = false;
        for (var number = 1; number <= offer.Calls; number++)
        {
            // The lots are gathered anew for each call, because the call before may have emptied a
            // box.
            var lots = Lot.AllOf(audition, featured, call);
            // The last call draws only among lots that keep the promise, unless an earlier call
            // has kept it. With a single call, that is the first one.
            var lot = call.Dice.Draw(number == offer.Calls && !isPromiseKept ? Lot.Keeping(offer.Promise, lots) : lots, lot => lot.Percent);
            isPromiseKept |= lot.Keeps(offer.Promise);
            result.reward_info_list = [.. result.reward_info_list, Bring(lot)];
        }

        // Prizes come after the calls, so that nobody who is drawn counts as known because of them.
        for (var number = 1; number <= offer.Calls; number++)
        {
            AddAll(audition.CountsAttendance ? Attendance.Count(player) : [], GachaAppearanceSourceType.treasure_chest);
            AddAll(ClimbTiers(), GachaAppearanceSourceType.bonus);
        }
        if (offer.Extra is { } extra)
        {
            // The 1 is added because the upper bound is left out: from 1 to 3 gives 1, 2 or 3.
            var quantity = offer.Least > 0 ? call.Dice.NextInt64(offer.Least, extra.Quantity + 1) : extra.Quantity;
            AddAll([extra with { Quantity = quantity }], GachaAppearanceSourceType.bonus);
        }
        AddGoodWords();
        return result;
    }

    GachaExecuteRewardInfo Bring(Lot lot)
    {
        lot.Box?.Take(call);
        // This must be asked before Give, since the stubs handed over can make the performer
        // known.
        var isKnown = lot.IsPerformer && player.Knows(lot.Prize.Id);
        var prize = isKnown ? lot.Prize with { Quantity = StageDoor.StubsOfSomebodyKnown } : lot.Prize;
        var (gain, conversion) = Give(prize, GachaAppearanceSourceType.normal);
        return new()
        {
            appeal_effect_type = (int)lot.Look,
            gain_item = gain,
            conversion_item = conversion,
            is_special = lot.IsPerformer ? !isKnown : lot.IsFeatured,
            gain_treasure_chest_point = audition.CountsAttendance ? 1 : 0,
            gain_fragment_reward_point = isKnown && featured is { Type: ItemType.sub_unit_fragment } && !lot.IsFeatured ? 1 : 0,
        };
    }

    Goods[] ClimbTiers()
    {
        if (audition.Tiers is [])
            return [];
        card.TierCalls++;
        if (Array.Find(audition.Tiers, tier => tier.Calls == card.TierCalls) is not { } tier)
            return [];
        // A tier of 100 percent is always won, as NextDouble stays below 1. A tier that is lost
        // keeps the count, so the climb goes on to the next; Always is given either way.
        var isWon = call.Dice.NextDouble() * 100 < tier.Percent;
        if (isWon)
            card.TierCalls = 0;
        return (isWon ? featured : tier.Consolation) is { } prize ? [prize, .. tier.Always] : tier.Always;
    }

    /// <summary>Everybody who is known already puts in a word for the featured performer.</summary>
    void AddGoodWords()
    {
        // One stub for each point: three known performers who are not featured bring 3 stubs of
        // the one who is.
        var count = result.reward_info_list.Sum(reward => reward.gain_fragment_reward_point);
        if (count == 0 || featured is not { } performer)
            return;
        Give(performer with { Quantity = count }, GachaAppearanceSourceType.fragment_reward);
        result.bonus_info.fragment_reward_info =
            new() { item_type = (int)performer.Type, item_id = performer.Id, total_fragment_reward_point = count };
    }

    void AddAll(Goods[] prizes, GachaAppearanceSourceType source)
    {
        var bonus = result.bonus_info;
        foreach (var prize in prizes)
        {
            var (gain, conversion) = Give(prize, source);
            // The last conversion in the ledger is this prize's only until the next Give, so it is
            // read at once.
            if (conversion.quantity > 0)
                bonus.converted_items = [.. bonus.converted_items, call.Ledger.Conversions[^1]];
            bonus.gain_items = [.. bonus.gain_items, conversion.quantity > 0 ? conversion : gain];
        }
    }

    (ItemEntity Gain, ItemEntity Conversion) Give(Goods prize, GachaAppearanceSourceType source)
    {
        new Drawn(call.Now, audition.NameKey, prize, source).NoteIn(player.AuditionHistory);
        return StageDoor.HandOver(prize, call);
    }
}
