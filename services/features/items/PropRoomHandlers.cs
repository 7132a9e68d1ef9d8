namespace Korvane.Services;

/// <summary>Keeping order among the props that nobody wears.</summary>
static class PropRoomHandlers
{
    public static EquipmentChangeLockResponse Lock(EquipmentChangeLockRequest request, Call call)
    {
        var id = call.Player.Prop(request.player_equipment_id).player_equipment_id;
        call.Player.LockedPropIds.Include(id, request.is_lock);
        return new() { player_equipment_id = id, is_lock = request.is_lock };
    }

    public static EquipmentSalePlayerEquipmentIdsResponse Sell(EquipmentSalePlayerEquipmentIdsRequest request, Call call) =>
        new() { deleted_player_equipment_ids = SellAll([.. request.player_equipment_ids.Distinct().Select(call.Player.Prop)], call) };

    public static EquipmentSaleGradeTypesResponse SellGrades(EquipmentSaleGradeTypesRequest request, Call call) => new()
    {
        deleted_player_equipment_ids =
            SellAll(call.Player.Props.FindAll(prop => request.grade_types.Contains(prop.grade_type) && IsForSale(prop, call.Player)), call),
    };

    public static EquipmentSaleChangeAutoSaleResponse ChooseAutoSale(EquipmentSaleChangeAutoSaleRequest request, Call call)
    {
        foreach (var choice in request.change_auto_sales)
            call.Player.SoldGrades.Include(choice.grade_type, choice.is_auto_sale);
        return new();
    }

    public static EquipmentBulkBattleAutoDisposalResponse ChooseForMarathons(EquipmentBulkBattleAutoDisposalRequest request, Call call)
    {
        (call.Player.MarathonSoldGrades, call.Player.MarathonUnpickedGrades) =
            ([.. request.sale_grade_types], [.. request.remake_grade_types]);
        return new();
    }

    public static EquipmentCountResponse AddRoom(EquipmentCountRequest request, Call call)
    {
        var player = call.Player;
        call.Ledger.PayForMore(Tables.EquipmentCount, player.AddedPropRoom, request.additional_max_equipment_count);
        player.AddedPropRoom += request.additional_max_equipment_count;
        return new() { max_equipment_count = player.PropRoom, add_equipment_count = player.AddedPropRoom };
    }

    static int[] SellAll(List<EquipmentEquipment> props, Call call)
    {
        if (!props.TrueForAll(prop => IsForSale(prop, call.Player)))
            throw Refusal.Impossible("One of these props is not for sale.");
        call.Ledger.Give(Goods.Coins(props.Sum(prop => (long)prop.Worth)));
        call.Player.Props.RemoveAll(props.Contains);
        return [.. props.Select(prop => prop.player_equipment_id)];
    }

    static bool IsForSale(EquipmentEquipment prop, Player player) =>
        prop is { player_sub_unit_id: 0, ace_aura_point: 0, legend_aura_point: 0 }
        && prop.Kind.EquipmentSetId == 0 && !player.LockedPropIds.Contains(prop.player_equipment_id);

    static void Include(this HashSet<int> set, int member, bool isIncluded) => _ = isIncluded ? set.Add(member) : set.Remove(member);
}

public sealed partial class Player
{
    /// <summary>The grades that are sold as soon as they are found.</summary>
    public HashSet<int> SoldGrades { get; init; } = [];

    public HashSet<int> MarathonSoldGrades { get; set; } = [];
    public HashSet<int> MarathonUnpickedGrades { get; set; } = [];
}
