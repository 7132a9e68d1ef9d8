/*
 * Makes new props in four ways and puts them in the player's room. The maker's offer is stored on
 * the Player, so ShowOffer, OfferAnother and TakeOffer work on the same prop across requests,
 * while Today counts the free replacements. Catalogue orders, set pieces and cloth keep no such
 * state: a request is paid for and delivered at once. Masterpiece builds the props for the
 * catalogue and for cloth, and new props reach the player through Deliver, which refuses when the
 * room is full.
 */
namespace Korvane.Services;

/// <summary>New props: the maker's choice, orders from the catalogue, and what is made of parts or cloth.</summary>
static class MakerHandlers
{
    const int FreeOffersADay = 3;
    const int MostOfAKind = 100;

    /// <summary>In the order of <see cref="RemakeEquipmentResultType"/>: plain, with a star, with sheen, with both.</summary>
    static readonly int[] OfferWeights = [55, 25, 15, 5];

    /// <summary>
    /// DiffAuraCount is the step from one level to the next, as SheenHandlers adds up the rows to
    /// get its cap, so the entry at 1 holds what the first level takes.
    /// </summary>
    static int FirstLampSheen => Tables.EquipmentAceAuraEffect[1].DiffAuraCount;
    static int FirstMoonSheen => Tables.EquipmentLegendAuraEffect[1].DiffAuraCount;

    public static EquipmentDesignResponse ShowOffer(EquipmentDesignRequest request, Call call)
    {
        // An offer is drawn only when none stands, so asking again shows the same prop and cannot
        // serve as a free redraw.
        var offer = call.Player.MakersOffer ??= DrawOffer(call);
        return new() { equipment = offer.Prop, make_result_type = (int)offer.Result, remake_info = FreeOffers(call) };
    }

    public static EquipmentDesignRefreshResponse OfferAnother(EquipmentDesignRefreshRequest request, Call call)
    {
        // Free replacements go first; Sea Glass is charged only when none remain, and a paid
        // replacement does not raise OffersDeclined.
        if (FreeOffers(call).remaining_count > 0)
            call.Player.Today.OffersDeclined++;
        else
            call.Ledger.Pay(Goods.SeaGlass(EquipmentSettingType.need_coin_for_make_equipment.ToValue()));
        var offer = call.Player.MakersOffer = DrawOffer(call);
        return new() { equipment = offer.Prop, make_result_type = (int)offer.Result, remake_info = FreeOffers(call) };
    }

    /// <summary>The player gets the very prop that was shown.</summary>
    public static EquipmentDesignMakeResponse TakeOffer(EquipmentDesignMakeRequest request, Call call)
    {
        // The request repeats the prop kind and result that were shown. If either differs from the
        // stored offer, it is refused before anything is paid.
        if (call.Player.MakersOffer is not { } offer
            || (offer.Prop.equipment_id, (int)offer.Result) != (request.equipment_id, request.result_type))
            throw Refusal.Outdated("That is not on offer.");
        call.Ledger.Pay(new Goods(ItemType.remake_point, 0, offer.Result.ToPrice()));
        // The next offer is drawn while the old one is still stored, because DrawOffer reads it to
        // leave out its kind. The variable offer keeps the old prop for delivery.
        var next = call.Player.MakersOffer = DrawOffer(call);
        return new() { inserted_equipment = Deliver(offer.Prop, call), equipment = next.Prop, make_result_type = (int)next.Result };
    }

    public static EquipmentSpecialDesignResponse ShowCatalogue(EquipmentSpecialDesignRequest request, Call call)
    {
        RequireCatalogue(call.Player);
        // These are samples, made afresh for each request and not stored; MakeToOrder makes its
        // own.
        return new() { special_equipments = Array.ConvertAll(Props.Ordinary, kind => Masterpiece(kind, call, moon: FirstMoonSheen)) };
    }

    public static EquipmentSpecialDesignMakeResponse MakeToOrder(EquipmentSpecialDesignMakeRequest request, Call call)
    {
        RequireCatalogue(call.Player);
        var order = request.special_equipments;
        if (order.Any(line => line.quantity is < 1 or > MostOfAKind) || order.DistinctBy(line => line.equipment_id).Count() < order.Length)
            throw Refusal.Impossible($"An order names each prop once, for 1 to {MostOfAKind} pieces.");
        // Each line is spread into single pieces, so lines for 2 and 3 pieces give 5 kinds and 5
        // times both prices.
        var kinds = order.SelectMany(line => Enumerable.Repeat(Props.Ordinary.Row(line.equipment_id), line.quantity)).ToArray();
        // An empty order gets past the checks above, and its length of 0 meets PriceBands.Positive
        // here.
        call.Ledger.Pay(
            new Goods(ItemType.remake_point, 0, EquipmentSettingType.need_remake_point_for_special_design.ToValue())
                .Times(PriceBands.Positive(kinds.Length)),
            new Goods(ItemType.legend_point, 0, EquipmentSettingType.need_legend_point_for_special_design.ToValue()).Times(kinds.Length));
        // This query is lazy and must be run only once, as each pass would make new props. Each
        // piece is made and delivered before the next, so room is checked piece by piece.
        var made = kinds.Select(kind => Masterpiece(kind, call, moon: FirstMoonSheen));
        return new() { inserted_equipments = [.. made.Select(prop => Deliver(prop, call))] };
    }

    /// <summary>A piece of a set begins at its first level, with a star.</summary>
    public static EquipmentFragmentCompositionResponse Assemble(EquipmentFragmentCompositionRequest request, Call call)
    {
        var parts = Tables.EquipmentFragment.Row(request.equipment_fragment_id);
        call.Ledger.Pay(new Goods(ItemType.equipment_fragment, parts.Id, parts.NecessaryNumber), Goods.Coins(parts.NecessaryMoney));
        var kind = Tables.Equipment.Row(parts.DestinationEquipmentId);
        return new() { inserted_equipment = Deliver(Props.Make(kind, level: 1, EquipmentGradeType.s_grade, call.Dice, stars: 1), call) };
    }

    /// <summary>Each cloth makes one prop with the first level of its sheen.</summary>
    public static EquipmentDesignMakeByItemResponse MakeFromCloth(EquipmentDesignMakeByItemRequest request, Call call)
    {
        var effect = (ConsumableItemEffectType)request.consumable_item_effect_type;
        var (lamp, moon) = effect switch
        {
            ConsumableItemEffectType.make_ace_aura => (FirstLampSheen, 0),
            ConsumableItemEffectType.make_legend_aura => (0, FirstMoonSheen),
            _ => throw Refusal.Impossible($"No prop is made by {effect}."),
        };
        ItemHandlers.Use(ItemHandlers.ItemFor(effect), request.quantity, call);
        var kinds = Props.Ordinary;
        var made = Enumerable.Range(0, request.quantity).Select(_ => Masterpiece(call.Dice.Pick(kinds), call, lamp, moon));
        return new() { equipments = [.. made.Select(prop => Deliver(prop, call))] };
    }

    /// <summary>Never the prop that was offered last, as the player may have paid to decline it.</summary>
    static MakersOffer DrawOffer(Call call)
    {
        // With no earlier offer the comparison is with null, so no ordinary kind is left out.
        var kinds = Array.FindAll(Props.Ordinary, kind => kind.Id != call.Player.MakersOffer?.Prop.equipment_id);
        // The result types must lie between 1 and 4 to index the weights: type 2 takes the second,
        // which is 25 in 100 if each type has one row.
        var result = call.Dice.Draw(Tables.RemakeEquipmentSetting, row => OfferWeights[(int)row.MakeResultType - 1]);
        var level = Props.LevelIn(call.Player.ClearedScene);
        var prop = Props.Make(call.Dice.Pick(kinds), level, result.GradeType, call.Dice, result.StarCount);
        prop.ace_aura_point = result.AceAuraPoint;
        return new(prop, result.MakeResultType);
    }

    static EquipmentEquipment Masterpiece(EquipmentData kind, Call call, int lamp = 0, int moon = 0)
    {
        var prop = Props.Make(kind, Props.LevelIn(call.Player.ClearedScene), EquipmentGradeType.s_grade, call.Dice);
        (prop.ace_aura_point, prop.legend_aura_point) = (lamp, moon);
        return prop;
    }

    static EquipmentRemakeInfo FreeOffers(Call call)
    {
        var total = FreeOffersADay + call.Player.PassBuff(StageUpPassBuffType.equipment_free_design_count, call.Now);
        // Max keeps the rest from falling below zero when a pass bonus ends: with 5 declined and
        // the total back at 3, 0 remain.
        return new() { free_total_count = total, remaining_count = Math.Max(0, total - call.Player.Today.OffersDeclined) };
    }

    static void RequireCatalogue(Player player)
    {
        if (!player.HasUnlocked(PlayerRankBonusType.unlock_special_equipment_design))
            throw Refusal.Impossible("The maker takes no orders from this player yet.");
    }

    static EquipmentEquipment Deliver(EquipmentEquipment prop, Call call) =>
        call.Player.IsPropRoomFull ? throw new Refusal(ErrorCodes.NoRoom, "The prop room is full.") : call.Player.Keep(prop);
}

public sealed record MakersOffer(EquipmentEquipment Prop, RemakeEquipmentResultType Result);

public sealed partial class Player
{
    /// <summary>It stands until it is taken or declined.</summary>
    public MakersOffer? MakersOffer { get; set; }
}

public sealed partial class Today
{
    /// <summary>Those that were replaced for nothing.</summary>
    public int OffersDeclined { get; set; }
}
