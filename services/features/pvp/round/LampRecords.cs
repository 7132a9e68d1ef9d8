/*
 * Turns the map of one LampGame into the records that the client is sent. The properties are
 * worked out anew on each read, so a LampRecords made before a command still shows the map as the
 * command left it. Difference bundles the lists for a poll, Detail describes one lamp, and Line
 * and History tell one piece of news, briefly or with its casts. Seats become ids through IdOf,
 * WorldOf and SettingOf, which give the strays blanks and a setting id in place of a player.
 */
namespace Korvane.Services;

/// <summary>The map as the player may see it.</summary>
sealed class LampRecords(LampGame game, DateTimeOffset now)
{
    const int StraysSettingId = 1;

    LampMap Map => game.Map;

    public string LastNewsAt => Map.News is [.., var last] ? last.At.ToISOString() : "";
    /// <summary>
    /// Goes out as the client's bookmark and comes back as the id for NewsAfter. Without news it is
    /// 0, which lets through whatever has a positive id.
    /// </summary>
    public long LastNewsId => Map.News is [.., var last] ? last.Id : 0;
    /// <summary>
    /// A second is added so that a request made at that time finds the event already past. Blank
    /// when no event is due.
    /// </summary>
    public string NextRequestAt => game.NextEventAt?.AddSeconds(1).ToISOString() ?? "";

    /// <summary>
    /// A seat is an index into Map.Troupes, while matching_id counts from one: seat 0 is sent as 1.
    /// Difference takes player_id and world_id from these records, though neither is assigned here
    /// by name; About is what receives the player.
    /// </summary>
    public MultiPvpMultiPvpBattleGroupPlayer[] Players => [..
        from troupe in Map.Troupes.Index()
        let player = game.Who(troupe.Index)
        select new MultiPvpMultiPvpBattleGroupPlayer
        {
            About = player,
            matching_id = troupe.Index + 1,
            multi_pvp_site_ids = [.. Map.Lamps.Where(lamp => lamp.Seat == troupe.Index).Select(lamp => lamp.SiteId)],
            name = player.Name,
            rank = player.Rank,
            week_ranking_point = troupe.Item.Points,
            week_multi_pvp_battle_group_rank = Map.PlaceOf(troupe.Index),
        }];

    public MultiPvpPlayerMultiPvpSubUnitForTop[] OwnUnits => [.. Map.Own.Members.Select(member => new MultiPvpPlayerMultiPvpSubUnitForTop
    {
        player_sub_unit = Unit(LampMap.OwnSeat, member.Key),
        useable_count = member.Value.Oil,
        site_id = Map.WhereIs(LampMap.OwnSeat, member.Key),
    })];

    /// <summary>
    /// Lamps that the player has not seen are left out. Detail relies on this: it looks a lamp up
    /// here and sends bare defaults for its level and prizes when it is missing.
    /// </summary>
    public MultiPvpReferableSite[] Seen => [.. Map.Lamps.Where(lamp => lamp.IsSeen).Select(lamp => new MultiPvpReferableSite
    {
        site_id = lamp.SiteId,
        site_level = lamp.Level,
        is_conquered = lamp.WasLitByPlayer,
        first_conquest_site_reward_group_id = game.PrizeGroupOf(lamp, MultiPvpRewardType.first_conquest_site),
        owned_site_reward_group_id = game.PrizeGroupOf(lamp, MultiPvpRewardType.owned_site),
    })];

    /// <summary>
    /// Covers unseen lamps too, but tells no more of them than the number of guards and whether
    /// strays hold them.
    /// </summary>
    public MultiPvpSiteForMap[] Guards => [.. Map.Lamps.Select(lamp =>
        new MultiPvpSiteForMap { site_id = lamp.SiteId, defense_count = lamp.Guards.Count, npc_setting_id = SettingOf(lamp.Seat) })];

    /// <summary>
    /// Teams are stored with the lamp they are bound for, so the destination comes from the lamp
    /// and the origin from the team.
    /// </summary>
    public MultiPvpSiteEntry[] Walks => [..
        from lamp in Map.Lamps
        from team in lamp.Visitors
        select new MultiPvpSiteEntry
        {
            id = team.Id,
            player_id = IdOf(team.Seat),
            world_id = WorldOf(team.Seat),
            from_master_site_id = team.FromSiteId,
            to_master_site_id = lamp.SiteId,
            entered_at = team.LeftAt.ToISOString(),
            arrival_schedule_at = team.ArrivesAt.ToISOString(),
        }];

    /// <summary>The map is small, so every part is sent: the client finds what has changed.</summary>
    public MultiPvpMapDifference Difference => new()
    {
        player_multi_pvp_sub_unit_info =
            new() { is_updated = true, player_multi_pvp_sub_units = OwnUnits, passed_phase_count = Map.BellsRung / 2 },
        referable_site_info = new() { is_updated = true, referable_site_list = Seen },
        site_defense_info = new() { is_updated = true, site_defense_list = Guards },
        site_entry_info = new() { is_updated = true, site_entries = Walks, next_request_at = NextRequestAt },
        player_site_info = new()
        {
            is_updated = true,
            player_site_list = [.. Players.Select(player => new MultiPvpMapDifferencePlayerSiteInfoPlayerSite
            {
                player_id = player.player_id, world_id = player.world_id, site_ids = player.multi_pvp_site_ids,
            })],
        },
        player_week_ranking_point_info = new()
        {
            is_updated = true,
            player_week_ranking_point_list = [.. Players.Select(player => new MultiPvpMapDifferencePlayerWeekRankingPointInfoPlayerPoint
            {
                player_id = player.player_id,
                world_id = player.world_id,
                week_ranking_point = player.week_ranking_point,
                week_multi_pvp_battle_group_rank = player.week_multi_pvp_battle_group_rank,
            })],
        },
    };

    /// <summary>
    /// The comparison is strict, as the client already has the news with this id: of 5, 6 and 7,
    /// asking after 6 sends 7.
    /// </summary>
    public MultiPvpMultiPvpTopLog[] NewsAfter(long id) => [.. Map.News.Where(news => news.Id > id).Select(Line)];

    public MultiPvpMultiPvpTopLog Line(LampNews news) => new()
    {
        log_id = news.Id,
        log_display_at = news.At.ToISOString(),
        progress_status = (int)news.Status,
        site_id = news.SiteId,
        attack_player_id = IdOf(news.VisitorSeat),
        attack_world_id = WorldOf(news.VisitorSeat),
        defense_player_id = IdOf(news.HostSeat),
        defense_world_id = WorldOf(news.HostSeat),
        defense_npc_setting_id = SettingOf(news.HostSeat),
        phase = news.Phase,
        point = news.Points,
    };

    /// <summary>
    /// Both sides are put into one array first, because the marks in show.Standing run across both.
    /// The array is then cut in two at the number of visitors.
    /// </summary>
    public MultiPvpSiteHistory History(LampNews news)
    {
        // News without a show gets an empty one, so that the code below needs no second path.
        var show = news.Show ?? new([], [], 0, "", 0, HostsBegan: false);
        // Strays are sorted because their marks are matched to them by position.
        var strays = Tables.MultiPvpNpcUnit.AllWith(unit => unit.NpcDeckId, show.StrayDeckId).OrderBy(unit => unit.Order);
        // The order must stay visitors, hosts, strays, to fit the marks. With 3 visitors and 2
        // hosts, marks 0 to 2 are the visitors', 3 and 4 the hosts', and strays follow from 5. It
        // must also be an array: a lazy query would make new units on each pass and lose is_alive.
        MultiPvpSiteHistoryDeckUnit[] units =
        [
            .. show.VisitorIds.Select(id => PastUnit(news.VisitorSeat, id)),
            .. show.HostIds.Select(id => PastUnit(news.HostSeat, id)),
            .. strays.Select(stray => new MultiPvpSiteHistoryDeckUnit { npc_id = stray.NpcId }),
        ];
        // Zip stops at the shorter side, so units without a mark keep their initial is_alive.
        foreach (var (unit, mark) in units.Zip(show.Standing))
            unit.is_alive = mark == LampShow.Stands;
        // The battle log id is the news id again, which is what the Playback handler searches by.
        // It is 0 when there is no recording to play.
        return new()
        {
            log_id = news.Id,
            multi_pvp_battle_log_id = show.Recording is null ? 0 : news.Id,
            log_display_at = news.At.ToISOString(),
            progress_status = (int)news.Status,
            site_id = news.SiteId,
            combo_count = show.Run,
            attack_player_id = IdOf(news.VisitorSeat),
            attack_world_id = WorldOf(news.VisitorSeat),
            attack_deck_units = units[..show.VisitorIds.Length],
            defense_player_id = IdOf(news.HostSeat),
            defense_world_id = WorldOf(news.HostSeat),
            defense_npc_setting_id = SettingOf(news.HostSeat),
            defense_npc_deck_id = show.StrayDeckId,
            defense_deck_units = units[show.VisitorIds.Length..],
        };
    }

    public MultiPvpSiteDetail Detail(Lamp lamp)
    {
        // News of this lamp that has no show is passed over, so the status below is that of the
        // latest show here.
        var last = Map.News.FindLast(news => news.SiteId == lamp.SiteId && news.Show is not null);
        // Stays true until a later show at this lamp, even once BusyUntil has passed; the client
        // is given both times to compare.
        var isChangingHands = last?.Status == MultiPvpProgressStatus.site_conquered;
        // The first guarding team speaks for the whole defence in stamina and combo_count. With no
        // guards both are 0.
        var (seen, first) = (Array.Find(Seen, site => site.site_id == lamp.SiteId) ?? new(), lamp.Guards.FirstOrDefault());
        // The client should ask again when the first visitor arrives, if that is still ahead, and
        // otherwise at DecidedAt. At 12:00, an arrival at 12:05 gives 12:05, and one at 11:59
        // gives DecidedAt, or blank if that is null. Stray guards are sent as deck ids, the other
        // guards as decks with their units.
        return new()
        {
            site_id = lamp.SiteId,
            site_level = seen.site_level,
            is_referable_site = lamp.IsSeen,
            is_conquered = seen.is_conquered,
            first_conquest_site_reward_group_id = seen.first_conquest_site_reward_group_id,
            owned_site_reward_group_id = seen.owned_site_reward_group_id,
            owner_player_id = IdOf(lamp.Seat),
            owner_world_id = WorldOf(lamp.Seat),
            last_site_history = last is null ? new() : History(last),
            site_replace_start_at = isChangingHands ? last!.At.ToISOString() : "",
            site_replace_completed_at = isChangingHands ? lamp.BusyUntil.ToISOString() : "",
            next_request_at = (lamp.Visitors is [var next, ..] && next.ArrivesAt > now ? next.ArrivesAt : lamp.DecidedAt)?.ToISOString()
                ?? "",
            site_entries = [.. lamp.Visitors.Select(team => new MultiPvpSiteDetailSiteEntry
            {
                id = team.Id,
                player_id = IdOf(team.Seat),
                world_id = WorldOf(team.Seat),
                from_master_site_id = team.FromSiteId,
                to_master_site_id = lamp.SiteId,
                entered_at = team.LeftAt.ToISOString(),
                arrival_schedule_at = team.ArrivesAt.ToISOString(),
                stamina = team.Stamina,
                combo_count = team.Wins,
                deck_units = Units(team),
            })],
            site_defense_info = new()
            {
                stamina = first?.Stamina ?? 0,
                combo_count = first?.Wins ?? 0,
                npc_deck_ids = [.. lamp.Guards.Select(team => team.StrayDeckId).Where(id => id != 0)],
                decks = [.. lamp.Guards.Where(team => team.Seat != LampMap.Strays)
                    .Select(team => new MultiPvpSiteDetailSiteDefenseDeck { multi_pvp_play_deck_id = team.Id, deck_units = Units(team) })],
            },
        };
    }

    static int SettingOf(int seat) => seat == LampMap.Strays ? StraysSettingId : 0;

    /// <summary>
    /// Strays are no player, so they are caught before game.Who is asked.
    /// </summary>
    string IdOf(int seat) => seat == LampMap.Strays ? "" : game.Who(seat).Id;

    int WorldOf(int seat) => seat == LampMap.Strays ? 0 : game.Who(seat).WorldId;

    /// <summary>
    /// Looks the members up in the troupe of the team's seat. Strays have no such troupe, which is
    /// why Detail filters them out of the guards first.
    /// </summary>
    MultiPvpPlayerMultiPvpSubUnit[] Units(LampTeam team) => Array.ConvertAll(team.MemberIds, id => Unit(team.Seat, id));

    /// <summary>
    /// Member ids are looked up within one seat, so an id needs its own seat beside it. The values
    /// are those held on the map, not the performer's present ones.
    /// </summary>
    MultiPvpPlayerMultiPvpSubUnit Unit(int seat, int id)
    {
        var (avatarId, talent, presence, isLit, isHalfLit) = Map.Troupes[seat].Members[id];
        return new()
        {
            player_sub_unit_id = id, avatar_id = avatarId, talent_type = talent, total_battle_point = presence,
            is_awaken = isLit, is_lite_awakened = isHalfLit,
        };
    }

    /// <summary>
    /// The show keeps ids alone, so the values come from the troupe as it is on the map now, and a
    /// member must stay there while news still names it. History fills in is_alive afterwards.
    /// </summary>
    MultiPvpSiteHistoryDeckUnit PastUnit(int seat, int id)
    {
        var (avatarId, talent, presence, isLit, isHalfLit) = Map.Troupes[seat].Members[id];
        return new()
        {
            avatar_id = avatarId, talent_type = talent, total_battle_point = presence, is_awaken = isLit, is_lite_awakened = isHalfLit,
        };
    }
}
