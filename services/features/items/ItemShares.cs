/*
 * Fills in what the initial player response says about props and held items. Share copies the
 * props, locks and room, and expands the player's sets of grades into one yes-or-no entry per
 * grade. It then passes the same response to AddHoldings, which turns what the player holds of
 * each item type into the records that the response expects.
 */
namespace Korvane.Services;

static class ItemShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        // Grades without a sale price above zero are left out. ToList runs the query once, as
        // three lists below are built from it.
        var grades = Tables.EquipmentGradeSetting.Where(row => row.BaseSalePrice > 0).Select(row => (int)row.GradeType).ToList();
        (response.equipments, response.locked_player_equipment_ids) = ([.. player.Props], [.. player.LockedPropIds]);
        (response.max_equipment_count, response.add_equipment_count) = (player.PropRoom, player.AddedPropRoom);
        // Grades that the player has not chosen are sent too, with false.
        response.auto_sale_infos =
            [.. grades.Select(grade => new EquipmentAutoSaleInfo { grade_type = grade, is_auto_sale = player.SoldGrades.Contains(grade) })];
        response.bulk_battle_auto_sale_infos = [.. grades.Select(grade =>
            new EquipmentBulkBattleAutoSaleInfo { grade_type = grade, is_auto_sale = player.MarathonSoldGrades.Contains(grade) })];
        response.bulk_battle_auto_remake_infos = [.. grades.Select(grade =>
            new EquipmentBulkBattleAutoRemakeInfo { grade_type = grade, is_auto_remake = player.MarathonUnpickedGrades.Contains(grade) })];
        AddHoldings(response, player);
    }

    static void AddHoldings(PlayerInitializeResponse response, Player player)
    {
        // Callers name T when their lambda returns a bare new(), which gives the compiler no type
        // to infer.
        T[] Counted<T>(ItemType type, Func<int, int, T> record) =>
            [.. player.Held(type).Select(held => record(held.Id, (int)held.Quantity))];
        // Works like Counted, but hands the record the time since when a thing is held, as ISO
        // text, in place of its quantity.
        T[] Dated<T>(ItemType type, Func<int, string, T> record) =>
            [.. player.Held(type).Select(held => record(held.Id, held.Since.ToISOString()))];

        response.player_items =
            Counted<ItemPlayerConsumableItem>(ItemType.consumable_item, (id, count) => new() { item_id = id, quantity = count });
        response.player_medals = Counted<MedalPlayerMedal>(ItemType.medal, (id, count) => new() { medal_id = id, quantity = count });
        response.equipment_fragments =
            Counted<EquipmentEquipmentFragment>(ItemType.equipment_fragment, (id, count) => new()
            {
                equipment_fragment_id = id, quantity = count,
            });
        // The lambda returns the id itself, so T is inferred as int and the quantity is dropped.
        response.player_stamp_ids = Counted(ItemType.stamp, (id, _) => id);
        response.emblems = Dated<PlayerEmblem>(ItemType.emblem, (id, at) => new() { emblem_id = id, inserted_at = at });
        response.player_photos = Dated<PlayerPhoto>(ItemType.still, (id, at) => new() { photo_id = id, inserted_at = at });
        response.player_voices = Dated<PlayerVoice>(ItemType.voice, (id, at) => new() { voice_id = id, inserted_at = at });
        response.player_movies = Dated<PlayerMovie>(ItemType.movie, (id, at) => new() { movie_id = id, inserted_at = at });
        response.profile_icons =
            Dated<PlayerProfileIcon>(ItemType.profile_icon, (id, at) => new() { profile_icon_id = id, inserted_at = at });
        response.profile_icon_frames =
            Dated<PlayerProfileIconFrame>(ItemType.profile_icon_frame, (id, at) => new() { profile_icon_frame_id = id, inserted_at = at });
        response.open_profile_frames =
            Dated<PlayerProfileFrame>(ItemType.profile_frame, (id, at) => new() { profile_frame_id = id, inserted_at = at });
        // This filters the array assigned just above, so it has to come after it.
        response.activated_profile_frames =
            Array.FindAll(response.open_profile_frames, frame => player.MayWearFrame(frame.profile_frame_id));
    }
}
