/*
 * Locks, sells and unpicks props, and stores which grades are to be disposed of automatically.
 * Selling and unpicking each come in two forms that differ in how props are chosen: Named takes
 * the ids in the request, OfGrades gathers what matches. Both apply IsForSale, then SellAll or
 * UnpickAll credits the ledger and removes the props. The choices for automatic disposal live in
 * sets of grades on the Player.
 */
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
        new() { deleted_player_equipment_ids = SellAll(Named(request.player_equipment_ids, call.Player), call) };

    public static EquipmentSaleGradeTypesResponse SellGrades(EquipmentSaleGradeTypesRequest request, Call call) =>
        new() { deleted_player_equipment_ids = SellAll(OfGrades(request.grade_types, call.Player), call) };

    public static EquipmentRemakePlayerEquipmentIdsResponse Unpick(EquipmentRemakePlayerEquipmentIdsRequest request, Call call) =>
        new() { deleted_player_equipment_ids = UnpickAll(Named(request.player_equipment_ids, call.Player), call) };

    public static EquipmentRemakeGradeTypesResponse UnpickGrades(EquipmentRemakeGradeTypesRequest request, Call call) =>
        new() { deleted_player_equipment_ids = UnpickAll(OfGrades(request.grade_types, call.Player), call) };

    public static EquipmentSaleChangeAutoSaleResponse ChooseAutoSale(EquipmentSaleChangeAutoSaleRequest request, Call call)
    {
        // Only the grades named here change; the others keep their setting.
        foreach (var choice in request.change_auto_sales)
            call.Player.SoldGrades.Include(FoundGrade(choice.grade_type), choice.is_auto_sale);
        return new();
    }

    public static EquipmentBulkBattleAutoDisposalResponse ChooseForMarathons(EquipmentBulkBattleAutoDisposalRequest request, Call call)
    {
        var player = call.Player;
        // Without the bonus a player may keep or drop grades already chosen but add none: with 1
        // and 2 chosen, a request for 1 passes and one for 3 is refused.
        if (VipBonusType.unlock_bulk_battle_auto_disposal.TotalBonusValue(player.PatronLevel) == 0
            && !player.MarathonUnpickedGrades.IsSupersetOf(request.remake_grade_types))
            throw Refusal.Impossible("Only patrons have finds unpicked for them.");
        // Both sets are replaced whole, so a grade left out of the request is switched off.
        player.MarathonSoldGrades = [.. request.sale_grade_types.Select(FoundGrade)];
        player.MarathonUnpickedGrades = [.. request.remake_grade_types.Select(FoundGrade)];
        return new();
    }

    public static EquipmentCountResponse AddRoom(EquipmentCountRequest request, Call call)
    {
        var player = call.Player;
        // PayForMore is given the room added so far, so it has to run before AddedPropRoom grows.
        call.Ledger.PayForMore(Tables.EquipmentCount, player.AddedPropRoom, request.additional_max_equipment_count);
        player.AddedPropRoom += request.additional_max_equipment_count;
        return new() { max_equipment_count = player.PropRoom, add_equipment_count = player.AddedPropRoom };
    }

    /// <summary>A prop that is kept safe may be named, as the player has been asked.</summary>
    static EquipmentEquipment[] Named(int[] ids, Player player) => player.SparePropsOf(ids) is [_, ..] props && props.All(IsForSale)
        ? props
        : throw Refusal.Outdated("One of these props cannot be given up.");

    /// <summary>
    /// Locked props are left out here, as the player names no single prop. Finding none is no
    /// refusal, unlike in Named.
    /// </summary>
    static EquipmentEquipment[] OfGrades(int[] grades, Player player) => [.. player.Props.Where(prop =>
        grades.Contains(prop.grade_type) && IsForSale(prop) && !player.LockedPropIds.Contains(prop.player_equipment_id))];

    static int[] SellAll(EquipmentEquipment[] props, Call call)
    {
        // The sum runs in long because LINQ's Sum over int throws on overflow.
        call.Ledger.Give(Goods.Coins(props.Sum(prop => (long)prop.Worth)));
        return call.Player.GiveUp(props);
    }

    /// <summary>Offcuts by grade, with the weekday's bonus, and the coins that polishing has cost.</summary>
    static int[] UnpickAll(EquipmentEquipment[] props, Call call)
    {
        call.Ledger.Give(new Goods(ItemType.remake_point, 0, Weekdays.OffcutsAt(call.Now, props)));
        // Only the costs in money come back; anything else that PolishCosts lists is filtered out.
        call.Ledger.Give(props.SelectMany(prop => prop.PolishCosts(0, prop.grow_level)).Where(cost => cost.Type == ItemType.money));
        return call.Player.GiveUp(props);
    }

    /// <summary>
    /// Worn props, props with sheen and pieces of a set are excluded; 0 stands for no wearer and
    /// for no set.
    /// </summary>
    static bool IsForSale(EquipmentEquipment prop) => prop.player_sub_unit_id == 0 && !prop.HasSheen && prop.Kind.EquipmentSetId == 0;

    static int FoundGrade(int grade) => (EquipmentGradeType)grade is >= EquipmentGradeType.d_grade and <= EquipmentGradeType.s_grade
        ? grade
        : throw Refusal.Impossible($"Nothing of grade {grade} is ever found.");

    /// <summary>
    /// Adding a member twice or removing an absent one changes nothing, so a repeated request has
    /// no further effect.
    /// </summary>
    static void Include(this HashSet<int> set, int member, bool isIncluded) => _ = isIncluded ? set.Add(member) : set.Remove(member);
}

public sealed partial class Player
{
    /// <summary>The grades that are sold as soon as they are found.</summary>
    public HashSet<int> SoldGrades { get; init; } = [];

    public HashSet<int> MarathonSoldGrades { get; set; } = [];
    public HashSet<int> MarathonUnpickedGrades { get; set; } = [];
}
