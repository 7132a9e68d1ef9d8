/*
 * Answers the client's requests about the Round. Handlers that need the map go through Open, which
 * has LampRound check the group, draw the map if there is none yet and catch the game up, then
 * wraps the game in a LampRecords. They give the game its command first and read the records after
 * it, so the answer shows the result. Ranking, ChooseHalf and EditDeck need no map and call
 * LampRound.CatchUp themselves, which also turns the week when one has begun.
 */
using Korvane.Services.Battles;

namespace Korvane.Services;

static class LampRoundHandlers
{
    /// <summary>
    /// A page may run longer than this; see PageBefore.
    /// </summary>
    const int PageSize = 20;
    /// <summary>
    /// Divides the map's rank into a level for the strays: rank 100 gives 8, while rank 5 gives 0
    /// and is raised to 1. The highest level in the table is the ceiling.
    /// </summary>
    const int RanksAStrayLevel = 12;

    /// <summary>
    /// Sends the whole map, where Poll wraps the same lists in a difference. The last_top_log is
    /// the newest news even if the client already has it and top_log_list is empty. Two bells make
    /// a phase, so 5 bells count as 2 passed phases.
    /// </summary>
    public static MultiPvpTopResponse Top(MultiPvpTopRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        return new()
        {
            result = new()
            {
                battle_group_league = (int)game.Map.League,
                battle_group_server_level =
                    Math.Clamp(game.Map.Rank / RanksAStrayLevel, 1, Tables.MultiPvpNpcLevelCorrection.Max(row => row.Level)),
                battle_group_players = records.Players,
                player_multi_pvp_sub_units = records.OwnUnits,
                referable_site_list = records.Seen,
                site_info = records.Guards,
                site_entries = records.Walks,
                next_request_at = records.NextRequestAt,
                passed_phase_count = game.Map.BellsRung / 2,
                top_log_list = records.NewsAfter(request.last_log_id),
                last_top_log = game.Map.News is [.., var last] ? records.Line(last) : new(),
                last_log_id = records.LastNewsId,
                last_log_display_at = records.LastNewsAt,
            },
        };
    }

    /// <summary>
    /// Gives no command, yet may change the map, since Open plays out what has fallen due.
    /// </summary>
    public static MultiPvpMapDifferenceResponse Poll(MultiPvpMapDifferenceRequest request, Call call)
    {
        var (_, records) = Open(request.multi_pvp_battle_group_id, call);
        return new()
        {
            difference_map_info = records.Difference,
            multi_pvp_logs = records.NewsAfter(request.last_log_id),
            last_log_id = records.LastNewsId,
            last_log_display_at = records.LastNewsAt,
        };
    }

    public static MultiPvpSiteEntryResponse Send(MultiPvpSiteEntryRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        // Must come before the records are read, or the new team would be missing from the
        // difference.
        game.Send(request.site_id, request.player_sub_unit_ids);
        return new()
        {
            difference_map_info = records.Difference,
            multi_pvp_logs = records.NewsAfter(request.last_log_id),
            last_log_id = records.LastNewsId,
            last_log_display_at = records.LastNewsAt,
        };
    }

    /// <summary>
    /// Sends the player's units along with the lamp, since posting guards changes where those units
    /// are.
    /// </summary>
    public static MultiPvpSiteDefenseDeckSetResponse Guard(MultiPvpSiteDefenseDeckSetRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        game.Guard(request.multi_pvp_site_id, request.player_sub_unit_ids);
        return new()
        {
            player_multi_pvp_sub_units = records.OwnUnits,
            site_detail = records.Detail(game.Map.Lamp(request.multi_pvp_site_id)),
        };
    }

    /// <summary>
    /// The deck id is the team id that LampRecords.Detail sent with the lamp's decks. The released
    /// members are read from the team that the game hands back, as the lamp's detail is built after
    /// the release.
    /// </summary>
    public static MultiPvpSiteDefenseDeckReleaseResponse CallBack(MultiPvpSiteDefenseDeckReleaseRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        var team = game.CallBack(request.multi_pvp_site_id, request.multi_pvp_play_deck_id);
        return new()
        {
            released_player_sub_unit_ids = Array.ConvertAll(team.MemberIds, id => (long)id),
            site_detail = records.Detail(game.Map.Lamp(request.multi_pvp_site_id)),
        };
    }

    public static MultiPvpSiteDetailResponse Detail(MultiPvpSiteDetailRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        return new() { site_detail = records.Detail(game.Map.Lamp(request.site_id)) };
    }

    /// <summary>
    /// The client pages backwards by sending the display time of the oldest news it has; a blank
    /// time gets the newest page.
    /// </summary>
    public static MultiPvpHistoryResponse History(MultiPvpHistoryRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        return new() { multi_pvp_logs = [.. PageBefore(game.Map.News, request.previous_log_display_at).Select(records.Line)] };
    }

    public static MultiPvpSiteHistoryResponse SiteHistory(MultiPvpSiteHistoryRequest request, Call call)
    {
        var (game, records) = Open(request.multi_pvp_battle_group_id, call);
        // Keeps the order of News, oldest first, so all[0] is the first news of this lamp. Older
        // news exists unless the page ends with it. An empty page fails the pattern before all[0]
        // is read, so a lamp without news is no error.
        var all = game.Map.News.FindAll(news => news.SiteId == request.site_id);
        var page = PageBefore(all, request.previous_log_display_at);
        return new()
        {
            multi_pvp_logs = [.. page.Select(records.History)],
            exists_previous_log = page is [.., var oldest] && oldest != all[0],
        };
    }

    public static MultiPvpSiteHistoryDetailResponse Playback(MultiPvpSiteHistoryDetailRequest request, Call call)
    {
        var (game, _) = Open(request.multi_pvp_battle_group_id, call);
        // Unknown news, news without a show and a show without a recording all end in the same
        // refusal.
        if (game.Map.News.Find(news => news.Id == request.multi_pvp_battle_log_id)?.Show is not { Recording: { } recording } show)
            throw new Refusal(ErrorCodes.ShowNotKept, "That show is no longer kept.");
        return new()
        {
            site_history_detail = new()
            {
                battle_result = Recordings.Unpack<BattleBattleResult>(recording),
                battle_resource = Recordings.Resource(""),
                is_first_attack_by_defense = show.HostsBegan,
            },
        };
    }

    /// <summary>All that are left at once: the town is small, and the player looks for their own place in it.</summary>
    public static MultiPvpRankingSeasonResponse Ranking(MultiPvpRankingSeasonRequest request, Call call) => new()
    {
        ranking_players = [..
            from entry in new LampRound(call.Player, call.Now).CatchUp().Standings.Index().Skip(request.offset)
            let player = entry.Item.Number == Contest.Own ? call.Player
                : Townsfolk.People[entry.Item.Number - 1].AsPlayer(call.Player, call.Now)
            select new MultiPvpRankingPlayer
            {
                // Places are numbered before the offset is skipped, so at offset 20 the first row
                // is still 21st. Contest.Own is tested first because the other numbers are looked
                // up in Townsfolk.People, counting from one.
                About = player,
                league_ranking = entry.Index + 1,
                league = (int)LampRound.LeagueOf(entry.Item.Points),
                point = entry.Item.Points,
                player_name = player.Name,
                rank = player.Rank,
            }],
    };

    public static MultiPvpUpdateEntryResponse ChooseHalf(MultiPvpUpdateEntryRequest request, Call call)
    {
        // Has to run before the choice is stored. A week that is due takes its half from the old
        // WantsFirstHalf; stored earlier, the new choice would apply to the week already begun
        // instead of the next.
        new LampRound(call.Player, call.Now).CatchUp();
        return new() { is_first_half = call.Player.Round.WantsFirstHalf = request.is_first_half };
    }

    public static DeckMultiPvpDeckEditResponse EditDeck(DeckMultiPvpDeckEditRequest request, Call call)
    {
        var (player, linkedIds) = (call.Player, request.update_deck.deck_link_player_sub_unit_ids);
        // Performer resolves each id against this player, and the order of the request is kept.
        int[] ids = [.. request.update_deck.player_deck_units.Select(unit => player.Performer(unit.player_sub_unit_id).Id)];
        // Once drawn, the player keeps the same deck until the game ends on the last battle day.
        // Catching up first lets the lock be judged by the current week.
        if (new LampRound(player, call.Now).CatchUp().IsDeckLocked)
            throw new Refusal("Korvane.MultiPvp.UnavailableUpdateDeckError");
        // The union drops repeats, so it falls short when an id occurs twice, within a list or
        // across both: 1, 2 with linked 2, 3 leaves 3 of 4. A deck below the minimum is accepted
        // here, but LampRound.IsQualified then keeps the player out of the draw.
        if (!player.HasUnlocked(PlayerRankBonusType.unlock_multi_pvp) || ids.Length > MultiPvpSettingType.max_deck_select_count.ToValue()
            || ids.Union(linkedIds).Count() < ids.Length + linkedIds.Length)
            throw Refusal.Impossible("These cannot be the Round's cast.");
        // Comes before the assignment, so that a refused chorus leaves the stored cast as it was.
        DeckHandlers.CheckChorus(player, Array.ConvertAll(linkedIds, player.Performer));
        (player.Round.DeckIds, player.Round.LinkedIds) = (ids, linkedIds);
        return new() { multi_pvp_deck = Deck(player) };
    }

    public static DeckPlayerMultiPvpDeck Deck(Player player) => new()
    {
        player_deck_units = [.. player.Round.DeckIds.Select(id => new DeckMultiPvpDeckPlayerDeckUnit { player_sub_unit_id = id })],
        deck_link_player_sub_unit_ids = player.Round.LinkedIds,
    };

    /// <summary>
    /// Game and records get the same moment, so that Detail judges arrivals by the time to which
    /// the game was caught up.
    /// </summary>
    static (LampGame, LampRecords) Open(long groupId, Call call)
    {
        var game = new LampRound(call.Player, call.Now).Open(groupId);
        return (game, new(game, call.Now));
    }

    /// <summary>Newest first. A page never ends within a second, since the next one is asked for by its time.</summary>
    static List<LampNews> PageBefore(List<LampNews> all, string time)
    {
        // A blank time gives the default, which the filter below takes as no limit.
        var before = ServerDateTime.ParseOrDefault(time);
        var older = all.Where(news => before.IsDefault() || news.At < before).Reverse().ToList();
        // Takes in whatever shares its second with the 20th entry: if the 21st does, 21 are sent.
        // The next page starts strictly before the last time shown and would otherwise skip it.
        return older.Count <= PageSize ? older
            : older.FindAll(news => news.At.ToUnixTimeSeconds() >= older[PageSize - 1].At.ToUnixTimeSeconds());
    }
}
