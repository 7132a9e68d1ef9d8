/*
 * Turns the requests of the Twilight Cup into calls on TwilightCup and its saved record. Most
 * handlers begin with Open, which catches the cup up to the moment of the call, and read weeks and
 * places only afterwards. Top and Battle draw rivals and save their numbers in the record; the
 * next Battle accepts nobody else. Fighting and buying tries go through OpenInTerm, which refuses
 * players who have not entered and moments outside the term.
 */
namespace Korvane.Services;

static class CupHandlers
{
    const int OnThePodium = 3;
    const int FramedPlaces = 10;

    /// <summary>
    /// Each call in term draws a new list of rivals, which replaces the one that Battle checks
    /// against.
    /// </summary>
    public static PvpExResponse Top(PvpExRequest request, Call call)
    {
        var cup = Open(call);
        return new()
        {
            is_in_term = cup.IsInTerm,
            pvp_ex_challenge = cup.Tries,
            opponent_players = DrawRivals(cup, call),
            realtime_top_players = Podium(cup, call),
            pvp_ex_player = new()
            {
                ranking = cup.PlaceOf(Contest.Own),
                point = call.Player.Cup.Week.PointsOf(Contest.Own, call.Now),
                combo_count = call.Player.Cup.Week.Run,
                ranking_point_bonus = cup.PointBonus,
                deck_name = cup.CastName,
                attack_deck_total_battle_point = cup.AwayPresence,
                defense_deck_total_battle_point = cup.HomePresence,
                last_sync_at = cup.SyncedAt,
            },
        };
    }

    public static PvpExBattleResponse Battle(PvpExBattleRequest request, Call call)
    {
        // The tuple is evaluated from left to right, so the cup is caught up before its week is
        // read. Swapped, the week could be one that the catching up has since replaced.
        var (cup, week) = (OpenInTerm(call), call.Player.Cup.Week);
        // The place is taken before the bout, since PlaceOf afterwards gives only the new one.
        var (rival, before) = (cup.FindRival(request.target_player_id, request.target_world_id), cup.PlaceOf(Contest.Own));
        // FindRival gives 0 for anybody not on the saved list, and 0 is also the player's own
        // number, so it must never reach Challenge. The refusal comes before a bout is played.
        var bout = rival != 0 ? cup.Challenge(rival, call.Ledger, call.Dice) : throw new Refusal("Korvane.PvpEx.NotOpponentPlayerError");
        // The values are worked out in the order written, after the bout: tries, points and places
        // include it, and the rivals are drawn afresh by the new standing.
        return new()
        {
            pvp_ex_challenge = cup.Tries,
            opponent_players = DrawRivals(cup, call),
            realtime_top_players = Podium(cup, call),
            battle_result = new()
            {
                before_rank = before,
                after_rank = cup.PlaceOf(Contest.Own),
                change_point = bout.PointsGained,
                point = week.PointsOf(Contest.Own, call.Now),
                combo_count = week.Run,
                realtime_battle_result = bout.Log,
                realtime_battle_resource = bout.Resource,
            },
        };
    }

    /// <summary>
    /// Tries bought are added to the saved stock in the record, while CupTriesBought counts the
    /// day's purchases.
    /// </summary>
    public static PvpExChallengeCountRecoverResponse BuyTries(PvpExChallengeCountRecoverRequest request, Call call)
    {
        // What the player holds is noted before paying, to measure the price below.
        var (cup, today, held) = (OpenInTerm(call), call.Player.Today, call.Ledger.Spendable(ItemType.hime, 0));
        // CupTriesBought goes in before it is raised, so PayForMore is told how many were bought
        // before this request.
        call.Ledger.PayForMore(Tables.PvpExRecoverChallengeCount, today.CupTriesBought, request.recover_quantity);
        // The price taken is the drop in what can be spent, and it must equal the amount the
        // request names: 500 before and 450 after fit only a request of 50. On a mismatch no tries
        // are added.
        if (held - call.Ledger.Spendable(ItemType.hime, 0) != request.consume_item_info.quantity)
            throw new Refusal("Korvane.PvpEx.InvalidConsumeItemError");
        today.CupTriesBought += request.recover_quantity;
        call.Player.Cup.Tries += request.recover_quantity;
        return new() { pvp_ex_challenge = cup.Tries };
    }

    public static PvpExRankingResponse Ranking(PvpExRankingRequest request, Call call)
    {
        // The week is chosen after opening, for the same reason as in Battle.
        var (cup, week) = (Open(call), request.is_last_week ? call.Player.Cup.LastWeek : call.Player.Cup.Week);
        // Sorted once and used for both the player's place and the list, so the two agree. A
        // player without an entry that week is not in it, and IndexOf's -1 becomes place 0.
        var order = week.Order(call.Now);
        return new()
        {
            my_ranking = order.IndexOf(Contest.Own) + 1,
            my_point = week.PointsOf(Contest.Own, call.Now),
            my_combo_count = week.Run,
            ranking_players = [.. order.Select((number, index) => Describe(cup, number, index + 1, week, call.Now))],
        };
    }

    /// <summary>
    /// Bouts come in the order they were saved, the oldest first. A rival's name and rank are
    /// looked up as they are now, but the Presence is the one saved with the bout.
    /// </summary>
    public static PvpExHistoryResponse History(PvpExHistoryRequest request, Call call)
    {
        var (cup, record) = (Open(call), call.Player.Cup);
        return new()
        {
            my_ranking = cup.PlaceOf(Contest.Own),
            my_point = record.Week.PointsOf(Contest.Own, call.Now),
            my_combo_count = record.Week.Run,
            pvp_ex_histories = [.. record.Bouts.Select(bout => Describe(bout, cup.Who(bout.RivalNumber)))],
        };
    }

    public static PvpExHistoryPlaybackResponse Playback(PvpExHistoryPlaybackRequest request, Call call)
    {
        // The cup need not be caught up to replay a bout. One that has dropped off the end of the
        // record is refused by Bout.
        var bout = call.Player.Cup.Bout(request.history_id);
        return new() { battle_log = bout.Log, battle_resource = bout.Resource };
    }

    /// <summary>Those who wear a frame this week.</summary>
    public static PvpExTopPlayer[] BestOfLastWeek(Call call) => [.. call.Player.Cup.LastWeek.Order(call.Now).Take(FramedPlaces)
        .Select((number, index) => new PvpExTopPlayer
        {
            player_id = number == Contest.Own ? call.Player.Id : Townsfolk.People[number - 1].Id,
            world_id = call.Player.WorldId,
            ranking = index + 1,
        })];

    public static TwilightCup Open(Call call) => new TwilightCup(call.Player, call.Now).CatchUp();

    /// <summary>
    /// The arms are tried from the top, so a player who has not entered is told that, even outside
    /// the term.
    /// </summary>
    static TwilightCup OpenInTerm(Call call) => Open(call) switch
    {
        { IsEntered: false } => throw new Refusal("Korvane.PvpEx.NotEntryError"),
        { IsInTerm: false } => throw new Refusal("Korvane.PvpEx.OutOfTermError"),
        var cup => cup,
    };

    static PvpExRankingPlayer[] DrawRivals(TwilightCup cup, Call call)
    {
        // Leaves the saved list of rivals as it was and shows none.
        if (!cup.IsEntered || !cup.IsInTerm)
            return [];
        // Writes the chosen numbers to the record, by place from the highest down; the lines below
        // read them from there.
        cup.DrawRivals(call.Dice);
        return Array.ConvertAll(
            call.Player.Cup.RivalNumbers, number => Describe(cup, number, cup.PlaceOf(number), call.Player.Cup.Week, call.Now));
    }

    /// <summary>
    /// Nobody without points gets a step, so there may be fewer than three, or none before the
    /// week's first evening has brought points.
    /// </summary>
    static PvpExRealtimeTopPlayer[] Podium(TwilightCup cup, Call call) => [..
        from step in cup.Order.Take(OnThePodium).Index()
        where call.Player.Cup.Week.PointsOf(step.Item, call.Now) > 0
        let player = cup.Who(step.Item)
        select new PvpExRealtimeTopPlayer
        {
            // Index counts from 0, places from 1.
            ranking = step.Index + 1,
            player_id = player.Id,
            world_id = player.WorldId,
            name = player.Name,
            sub_unit_avatar_id = player.Performer(player.LineupFor(GameMode.pvp_ex_defense).MemberIds.First()).AvatarId,
        }];

    /// <summary>
    /// The place is handed in because it depends on the week shown: in last week's ranking it is
    /// the position in that week's order, not the cup's present place. Name, rank and Presence are
    /// today's in either case.
    /// </summary>
    static PvpExRankingPlayer Describe(TwilightCup cup, int number, int place, CupWeek week, DateTimeOffset now)
    {
        var player = cup.Who(number);
        return new()
        {
            About = player,
            ranking = place,
            point = week.PointsOf(number, now),
            combo_count = week.RunOf(number, now),
            name = player.Name,
            rank = player.Rank,
            deck_total_battle_point = cup.PresenceOf(number),
            guild_name = Townsfolk.GuildOf(player).name,
            emblem_id = player.Profile.EmblemId,
        };
    }

    /// <summary>
    /// Told from the player's side, as IsWin is: a visitor who beats the Home Cast has IsAway and
    /// IsWin both false, which gives defense_lose.
    /// </summary>
    static PvpExBattleHistory Describe(Bout bout, Player rival) => new()
    {
        history_id = bout.Id,
        battle_result_type = (int)(bout.IsAway
            ? bout.IsWin ? PvpExBattleResultType.attack_win : PvpExBattleResultType.attack_lose
            : bout.IsWin ? PvpExBattleResultType.defense_win : PvpExBattleResultType.defense_lose),
        change_point = bout.PointsGained,
        change_ranking = bout.PlacesGained,
        started_at = bout.At.ToISOString(),
        opponent_player_id = rival.Id,
        opponent_world_id = rival.WorldId,
        opponent_player_name = rival.Name,
        opponent_player_rank = rival.Rank,
        opponent_deck_total_battle_point = bout.RivalPresence,
        opponent_guild_name = Townsfolk.GuildOf(rival).name,
        opponent_emblem_id = rival.Profile.EmblemId,
        opponent_profile_icon_id = rival.Profile.IconId,
        opponent_profile_icon_frame_id = rival.Profile.IconFrameId,
    };
}
