/*
 * Gathers the player's state into the one large response that initializes the client. Initialize
 * sets the single fields, then hands the same response object to four Add methods, which fill in
 * the troupe, props, holdings and town in turn. Gazette.Greet comes last and so receives a
 * response that those steps have already filled. Nothing is returned from the Add methods; they
 * work by setting fields on the shared object.
 */
namespace Korvane.Services;

static class InitializeHandlers
{
    /// <summary>
    /// This and CatchesADay are sent as they stand as remaining challenge counts, so each
    /// initialization reports the full number.
    /// </summary>
    const int DuelsADay = 5;
    const int CatchesADay = 2;
    const int TombolaId = 6;

    /// <summary>
    /// The time of the call decides several fields, such as the till whose received cards are
    /// listed, while others depend on the player alone.
    /// </summary>
    public static PlayerInitializeResponse Initialize(PlayerInitializeRequest request, Call call)
    {
        var player = call.Player;
        var response = new PlayerInitializeResponse
        {
            player_start_at = player.StartedAt.ToISOString(),
            player_tutorial_ids = [.. player.TutorialIds],
            vip_level_reward_last_received_level = player.RewardedPatronLevel,
            player_hotdeals = LuckyFindHandlers.Open(call),
            active_passes = SeasonTicketHandlers.Active(call),
            achievement_status = MissionHandlers.PresenceStatuses(call),
            consumption_point_info = RegularsHandlers.SpentThisMonth(call),
            received_charge_reward_group_ids = [.. player.TillOf(call.Now).ReceivedCardIds],
            bulk_battle_status = MarathonHandlers.Status(player),
            character_rank_unit_conditions = ArchiveHandlers.ShowCounts(player, player.ShowsByUnitId.Keys),
            earn_receive_limit_seconds = CommonSettingType.earn_exchange_interval_seconds.ToValue(),
        };
        AddTroupe(response, player);
        AddProps(response, player);
        AddHoldings(response, player);
        AddTown(response, call);
        // Keep this after the Add methods if Greet is to see their fields. It also takes the time
        // at which the client last confirmed announcements.
        new Gazette(call).Greet(response, request.announcement_confirmed_at);
        return response;
    }

    /// <summary>
    /// Covers the units the player has now, those ever met, and the decks made from them. These
    /// differ: the troupe can hold a unit more than once, while met ids are unique.
    /// </summary>
    static void AddTroupe(PlayerInitializeResponse response, Player player)
    {
        // A set, because the fragment list below tests it once for every unit in the game data.
        var met = player.MetUnitIds.ToHashSet();
        response.sub_units = [.. player.Troupe.Select(player.Describe)];
        response.opened_sub_unit_avatar_ids = [.. player.OpenedAvatarIds];
        var billingForSoot = CommonSettingType.unit_break_skin_breakthrough_count.ToValue();
        // One member at or above the billing threshold is enough to open the unit. Distinct keeps
        // a unit with several such members from being listed twice.
        response.break_skin_opened_sub_unit_ids =
            [.. player.Troupe.Where(one => one.Billing >= billingForSoot).Select(one => one.UnitId).Distinct()];
        response.player_breed_sub_units = [.. player.Troupe.Select(UnitHandlers.DuetsOf)];
        response.player_earn_produce_sub_units = [.. player.Troupe.Select(UnitHandlers.BuskingOf)];
        // Runs over the units of the game data, not the troupe, so units that the player has never
        // met get a record too, with is_ever_opened false.
        response.player_sub_unit_fragments = [.. Tables.SubUnit.Select(unit => new UnitPlayerSubUnitFragment
        {
            sub_unit_id = unit.Id,
            fragment = (int)player.Quantity(ItemType.sub_unit_fragment, unit.Id),
            is_ever_opened = met.Contains(unit.Id),
        })];
        // Missions are listed for met units, whether or not one is in the troupe now.
        response.sub_unit_missions = [.. met.SelectMany(unitId => UnitHandlers.MissionsOf(player, unitId))];
        response.activated_sub_unit_ids = [.. met];
        (response.max_unit_inventory_count, response.add_max_unit_inventory_count) = (player.TroupeRoom, player.AddedTroupeRoom);
        (response.player_decks, response.assignment_decks) = (DeckHandlers.Decks(player), DeckHandlers.Assignments(player));
        response.link_skill_condition_unit_count = player.LinkableCount;
    }

    /// <summary>
    /// Sends the props with their locks and room, and the automatic sale and remake switches.
    /// </summary>
    static void AddProps(PlayerInitializeResponse response, Player player)
    {
        // Only grades with a sale price get a switch. The three lists below share these grades,
        // and a grade the player has not chosen is still sent, with false.
        var grades = Tables.EquipmentGradeSetting.Where(row => row.BaseSalePrice > 0).Select(row => (int)row.GradeType).ToList();
        (response.equipments, response.locked_player_equipment_ids) = ([.. player.Props], [.. player.LockedPropIds]);
        (response.max_equipment_count, response.add_equipment_count) = (player.PropRoom, player.AddedPropRoom);
        response.auto_sale_infos =
            [.. grades.Select(grade => new EquipmentAutoSaleInfo { grade_type = grade, is_auto_sale = player.SoldGrades.Contains(grade) })];
        // Marathons keep their own sale choices, separate from the ordinary ones above, and can
        // also unpick.
        response.bulk_battle_auto_sale_infos = [.. grades.Select(grade =>
            new EquipmentBulkBattleAutoSaleInfo { grade_type = grade, is_auto_sale = player.MarathonSoldGrades.Contains(grade) })];
        response.bulk_battle_auto_remake_infos = [.. grades.Select(grade =>
            new EquipmentBulkBattleAutoRemakeInfo { grade_type = grade, is_auto_remake = player.MarathonUnpickedGrades.Contains(grade) })];
    }

    /// <summary>
    /// Turns what the player holds into one list per item type. Two local helpers do the reading:
    /// Counted passes on id and quantity, Dated passes on id and the time since when it is held.
    /// </summary>
    static void AddHoldings(PlayerInitializeResponse response, Player player)
    {
        // The quantity is narrowed to int to fit the records.
        T[] Counted<T>(ItemType type, Func<int, int, T> record) =>
            [.. player.Held(type).Select(held => record(held.Id, (int)held.Quantity))];
        T[] Dated<T>(ItemType type, Func<int, string, T> record) =>
            [.. player.Held(type).Select(held => record(held.Id, held.Since.ToISOString()))];

        // The record type is spelled out because the compiler cannot infer it from a bare new() in
        // the lambda. Stamps need no such help, as their lambda returns the id itself.
        response.player_items =
            Counted<ItemPlayerConsumableItem>(ItemType.consumable_item, (id, count) => new() { item_id = id, quantity = count });
        response.player_medals = Counted<MedalPlayerMedal>(ItemType.medal, (id, count) => new() { medal_id = id, quantity = count });
        response.equipment_fragments =
            Counted<EquipmentEquipmentFragment>(ItemType.equipment_fragment, (id, count) => new()
            {
                equipment_fragment_id = id, quantity = count,
            });
        // Stamps are sent as bare ids, so the count is ignored.
        response.player_stamp_ids = Counted(ItemType.stamp, (id, _) => id);
        response.emblems = Dated<PlayerEmblem>(ItemType.emblem, (id, at) => new() { emblem_id = id, inserted_at = at });
        response.player_photos = Dated<PlayerPhoto>(ItemType.still, (id, at) => new() { photo_id = id, inserted_at = at });
        response.player_voices = Dated<PlayerVoice>(ItemType.voice, (id, at) => new() { voice_id = id, inserted_at = at });
        response.player_movies = Dated<PlayerMovie>(ItemType.movie, (id, at) => new() { movie_id = id, inserted_at = at });
        response.profile_icons =
            Dated<PlayerProfileIcon>(ItemType.profile_icon, (id, at) => new() { profile_icon_id = id, inserted_at = at });
        response.profile_icon_frames =
            Dated<PlayerProfileIconFrame>(ItemType.profile_icon_frame, (id, at) => new() { profile_icon_frame_id = id, inserted_at = at });
        // Both fields receive the same array, so changing an element through one would show in the
        // other.
        response.open_profile_frames = response.activated_profile_frames =
            Dated<PlayerProfileFrame>(ItemType.profile_frame, (id, at) => new() { profile_frame_id = id, inserted_at = at });
    }

    /// <summary>What the player shares with others.</summary>
    static void AddTown(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        // Needs both a guild and the rank unlock; a guild alone opens only the backstage below.
        var canFish = player.GuildId != 0 && player.HasUnlocked(PlayerRankBonusType.unlock_guild_raid);
        response.guild = Townsfolk.GuildOf(player);
        // Blocks are keyed by player id alone, so each entry is given the player's own world.
        response.block_list =
            [.. player.Blocks.Keys.Select(id => new PlayerInitializeResponseBlockList { player_id = id, world_id = player.WorldId })];
        response.is_open_backstage = player.GuildId != 0;
        response.guild_raid = new() { can_join_battle = canFish, remaining_challenge_count = CatchesADay };
        response.pvp_challenge = new() { remaining_challenge_count = DuelsADay };
        response.pvp_ex_top_players = DuelHandlers.BestOfLastWeek(call.Player);
        (response.multi_pvp_overview, response.multi_pvp_deck) = (LampRoundHandlers.Overview(call), LampRoundHandlers.Deck(player));
        // Worked out once and spread over three fields, which keeps schedule, status and
        // participation consistent.
        var festival = Festival.Today(call);
        (response.gvg_schedule, response.gvg_tour_status) = (festival.schedule, festival.tour_status);
        response.is_gvg_participant = festival.is_gvg_participant;
        // Spans the current game month, from its first day's start to its last second. A player
        // who does not see events gets an empty list, not null.
        response.limited_gacha_badge_infos = player.SeesEvents
            ? [new()
            {
                limited_gacha_id = TombolaId, start_at = call.Now.MonthStart.ToISOString(), end_at = call.Now.EndOfMonth.ToISOString(),
            }]
            : [];
        response.has_challenge_raid = player.SeesEvents;
        response.event_news_for_target_player = BannerHandlers.Banners(call, isPersonal: true);
    }
}
