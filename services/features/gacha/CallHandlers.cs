/*
 * Carries out a press of a button for each type of audition. A handler finds the audition, settles
 * the offer, and takes the price or the free call through GachaTill; only then does Play make the
 * draws with a new Calling. What the request says the player saw is compared with the present
 * state, and a difference is refused. The bill in the answer is made after the draws, because Play
 * moves the player's card on.
 */
using static Korvane.Network.Apis.GachaType;

namespace Korvane.Services;

/// <summary>The calls of each type of audition: what is paid, and what must still be as the player saw it.</summary>
static class CallHandlers
{
    public static GachaSwitchingGachaExecuteResponse Switching(GachaSwitchingGachaExecuteRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, switching_gacha, call);
        var offer = audition.OfferNamed(request.payment_unit_id);
        // A free call needs no price and takes no coupon. UseGratis refuses it if the offer is not
        // of the Daily kind or its id is already marked for today.
        if (request.is_freeplay)
            GachaTill.UseGratis(offer, Gratis.Daily, call);
        else
        {
            // Prices are numbered from 1, which leaves 0 to mean that no lineup price was chosen.
            // An id of 2 takes OwnPrices[1], whatever the other number says.
            var price = request.lineup_redeeming_item_detail_id != 0
                ? GachaTill.PriceNamed(offer.OwnPrices, request.lineup_redeeming_item_detail_id)
                : GachaTill.PriceNamed(offer.Prices, request.redeeming_item_detail_id);
            // The coupon has to come before Pay, which compares the price with the one shown: with
            // a coupon, the client must have shown the lowered price.
            price = request.use_discount_ticket ? GachaTill.WithCoupon(audition, price, call) : price;
            GachaTill.Pay(price, request.payment_item_info, request.current_item_info, call);
        }
        // Initialisers run in the order they are written, so the press is already counted when the
        // bill is made. The other way round, the bill would show the state before the call.
        return new()
        {
            result_info = Play(audition, request.lineup_id, offer, call),
            gacha_detail = new AuditionBill(audition, call).Switching(request.use_discount_ticket),
        };
    }

    public static GachaSwitchingGachaExecuteForAdvertisementResponse ForVideo(
        GachaSwitchingGachaExecuteForAdvertisementRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, switching_gacha, call);
        var offer = audition.OfferNamed(request.payment_unit_id);
        GachaTill.UseGratis(offer, Gratis.Video, call);
        return new()
        {
            result_info = Play(audition, request.lineup_id, offer, call), gacha_detail = new AuditionBill(audition, call).Switching(),
        };
    }

    public static GachaStepupGachaExecuteResponse Stepup(GachaStepupGachaExecuteRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, stepup_gacha, call);
        var bill = new AuditionBill(audition, call);
        // The request names a price but no step: the step is the one that the bill gives, and its
        // own prices are what the number counts through.
        var price = GachaTill.PriceNamed(bill.Step.Prices, request.redeeming_item_detail_id);
        price = request.use_discount_ticket ? GachaTill.WithCoupon(audition, price, call) : price;
        GachaTill.Pay(price, request.payment_item_info, request.current_item_info, call);
        return new()
        {
            result_info = Play(audition, request.lineup_id, bill.Step, call), gacha_detail = bill.Stepup(request.use_discount_ticket),
        };
    }

    public static GachaRankupGachaExecuteResponse Rankup(GachaRankupGachaExecuteRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, rankup_gacha, call);
        var bill = new AuditionBill(audition, call);
        var before = bill.Rankup();
        // A new week or another featured prize may have moved the tiers since they were shown.
        // This stands before Pay, so that nobody pays towards a tier or prize they did not see.
        if ((request.lineup_group_id, request.tier_number) != (before.selected_lineup_group_id, before.tier_number))
            throw GachaTill.NotAsShown("The tiers have begun anew.");
        // Offers are told apart here by their number of calls alone, so two offers of the same
        // size in one audition would both lead to the first.
        var offer = Array.Find(audition.Offers, offer => offer.Calls == request.play_count)
            ?? throw Refusal.Impossible($"{request.play_count} calls are not offered.");
        var price = GachaTill.PriceNamed(offer.Prices, request.redeeming_item_detail_id);
        GachaTill.Pay(price, request.payment_item_info, request.current_item_info, call);
        return new() { result_info = Play(audition, request.lineup_group_id, offer, call), gacha_detail = bill.Rankup() };
    }

    public static GachaDuplicationGachaExecuteResponse Duplication(GachaDuplicationGachaExecuteRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, duplication_gacha, call);
        var bill = new AuditionBill(audition, call);
        if (request.step_id != bill.Step.Id)
            throw GachaTill.NotAsShown("That step is not the next.");
        // The request names no price, so the step's first one is taken, and a step of this type
        // needs at least one.
        GachaTill.Pay(bill.Step.Prices[0], request.payment_item_info, request.current_item_info, call);
        return new() { result_info = Play(audition, 1, bill.Step, call), gacha_detail = bill.Duplication() };
    }

    public static GachaSharedBoxGachaExecuteResponse Shared(GachaSharedBoxGachaExecuteRequest request, Call call)
    {
        var audition = Audition.Named(request.menu_item_id, shared_box_gacha, call);
        // The revision comes before the test for empty boxes, because that test looks at the
        // present boxes, which a client with an old revision has not seen.
        if (request.shared_box_revision != SharedBox.RevisionAt(call.Now))
            throw new Refusal("Korvane.Gacha.SharedBoxResetError");
        // One box with something left is enough to go on, since Lot.AllOf leaves the empty ones
        // out of the draw.
        if (audition.Boxes.All(box => box.IsEmpty(call)))
            throw new Refusal("Korvane.Gacha.SharedBoxMaxError");
        var offer = audition.OfferNamed(request.payment_unit_id);
        var price = GachaTill.PriceNamed(offer.Prices, request.redeeming_item_detail_id);
        GachaTill.Pay(price, request.payment_item_info, request.current_item_info, call);
        return new() { result_info = Play(audition, 1, offer, call), gacha_detail = new AuditionBill(audition, call).Shared() };
    }

    static GachaExecuteResultInfo Play(Audition audition, int lineup, Offer offer, Call call) =>
        new Calling(audition, audition.FeaturedIn(lineup), call).Play(offer);
}
