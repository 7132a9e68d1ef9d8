/*
 * Handles the paid steps that change a single performer. The methods share an order: find the
 * performer, compare the request with the tables and the present state, refuse on a mismatch, then
 * pay through the ledger and make the change. GoodsOf turns the client's items into Goods for
 * these comparisons, and both lamp requests go through Light, which works out the price itself.
 */
namespace Korvane.Services;

/// <summary>Costumes, lamps and Busking Levels, and the forgetting of knacks.</summary>
static class MilestoneHandlers
{
    /// <summary>Stubs and vouchers count alike, and together they must be exactly what the costume takes.</summary>
    public static UnitAvatarUpgradeResponse ChangeCostume(UnitAvatarUpgradeRequest request, Call call)
    {
        var (player, performer) = (call.Player, call.Player.Performer(request.player_sub_unit_id));
        var next = Array.Find(Performer.Costumes(performer.UnitId), costume => costume.Index == performer.Avatar.Index + 1);
        var payment = Array.ConvertAll(request.consume_item_list, GoodsOf);
        // The null test has to come first, as the later ones read next. For a price of 50, 30
        // stubs and 20 vouchers pass, while 51 in all is refused.
        if (next is null || next.Id != request.avatar_id || !payment.All(Counts)
            || payment.Sum(part => part.Quantity) != next.RequiredFragment)
            throw Refusal.Outdated("That is not the next costume, or not its price.");
        call.Ledger.Pay(payment);
        player.OpenedAvatarIds.Add(performer.AvatarId = next.Id);
        return new() { updated_unit = player.Describe(performer) };

        // Parts must be positive, or 60 and -10 would add up to a price of 50. Stubs have to
        // belong to this performer's unit; vouchers are known by their effect type.
        bool Counts(Goods part) => part.Quantity is > 0 and <= int.MaxValue && part.Type switch
        {
            ItemType.sub_unit_fragment => part.Id == performer.UnitId,
            ItemType.consumable_item => Tables.ConsumableItem.Row(part.Id).EffectType == ConsumableItemEffectType.avatar_upgrade_item,
            _ => false,
        };
    }

    public static UnitAwakenResponse LightLamp(UnitAwakenRequest request, Call call)
    {
        var performer = Light(call, request.player_sub_unit_id, request.current_item_info, isLite: false);
        return new()
        {
            token_id = performer.Busker!.TokenId,
            sub_unit_awaken_count = call.Player.LampsLit,
            player_earn_produce_sub_unit = Busking.RecordOf(performer),
        };
    }

    public static UnitLiteAwakenResponse LightSmallFlame(UnitLiteAwakenRequest request, Call call) => new()
    {
        player_earn_produce_sub_unit = Busking.RecordOf(Light(call, request.player_sub_unit_id, request.current_item_info, isLite: true)),
    };

    public static UnitEarnLevelEnhanceResponse RaiseBuskingLevel(UnitEarnLevelEnhanceRequest request, Call call)
    {
        var (performer, payment) = (call.Player.Performer(request.player_sub_unit_id), GoodsOf(request.use_item));
        // The level in the request must be the present one, so a repeated request fails: the first
        // takes 3 to 4, the second still says 3. The price may be in either currency, and type, id
        // 0 and quantity must all match.
        if (performer.Busker is not { } busker || busker.Level != request.current_earn_level
            || Tables.EarnLevel.FirstWith(row => row.Level, busker.Level + 1) is not { } next
            || payment.Type is not (ItemType.oshi or ItemType.export_hime)
            || payment != new Goods(payment.Type, 0, next.CostIn(payment.Type)))
            throw Refusal.Outdated("That is not the next Busking Level, or not its price.");
        call.Ledger.Pay(payment);
        busker.Level = next.Level;
        return new() { player_earn_produce_sub_unit = Busking.RecordOf(performer) };
    }

    public static UnitPassiveSkillForgetResponse Forget(UnitPassiveSkillForgetRequest request, Call call)
    {
        // An id beyond the range of int becomes the nearest int instead of wrapping round to some
        // other id.
        var performer = call.Player.Performer(int.CreateSaturating(request.player_sub_unit_id));
        var (setting, knackIds) = (Tables.PassiveSkillForgettingItemSetting[0], request.target_passive_skill_ids);
        // The price is per knack: three ids cost three times the set quantity.
        var price = new Goods(setting.ItemType, setting.ItemId, setting.ItemQuantity).Times(knackIds.Length);
        if (knackIds is [] || GoodsOf(request.consume_item_info) != price)
            throw Refusal.Impossible("That is not the price of forgetting.");
        if (call.Player.OpenDuet?.PerformerId == performer.Id)
            throw new Refusal(ErrorCodes.DuetWaits, "The Duet's result would bring the Knacks back.");
        call.Ledger.Pay(price);
        Array.ForEach(knackIds, performer.Forget);
        return new() { player_sub_unit = call.Player.Describe(performer), player_breed_sub_unit = DuetHandlers.RecordOf(performer) };
    }

    static Performer Light(Call call, int performerId, ItemEntity shownPurse, bool isLite)
    {
        var performer = call.Player.Performer(performerId);
        // A performer who already has a Busker is refused, so nobody pays twice. The unit's
        // IsLiteAwaken must agree with the request, and a full lamp needs IsAwaken as well.
        if (performer.Busker is not null || performer.Unit.IsLiteAwaken != isLite || !(isLite || performer.Unit.IsAwaken))
            throw Refusal.Outdated("This lamp cannot be lit.");
        var cost = isLite ? CommonSettingType.unit_lite_awaken_cost_oshi_token : CommonSettingType.unit_awaken_cost_oshi_token;
        var price = new Goods(ItemType.oshi, 0, cost.ToValue());
        call.Ledger.RequireAsShown([price], shownPurse);
        call.Ledger.Pay(price);
        call.Player.LightLamp(performer, isLite);
        return performer;
    }

    /// <summary>
    /// The cast accepts any number as a type, so callers have to compare the type themselves.
    /// </summary>
    static Goods GoodsOf(ItemEntity item) => new((ItemType)item.type, item.id, item.quantity);
}
