/*
 * Serves the Pier Duels: each handler that needs the present ladder calls Open, which refuses
 * players without the unlock and settles the hours passed. Top and Battle draw rivals into the
 * player's record, and Battle accepts only a rival from that list who still holds the place the
 * player saw. Standing reads a place without catching up, so it is called after Open wherever the
 * place must be current.
 */
namespace Korvane.Services;

static class DuelHandlers
{
    /// <summary>
    /// Describe opens the duels a second time, which changes nothing: the first opening has moved
    /// CaughtUpTo to the same moment.
    /// </summary>
    public static PvpResponse Top(PvpRequest request, Call call)
    {
        var duels = Open(call);
        duels.DrawRivals(call.Dice);
        return new() { pvp_player = Describe(call), opponent_players = Rivals(duels, call) };
    }

    /// <summary>
    /// Asking for other opponents is a full Top with its other half left out, so the saved list is
    /// replaced here too.
    /// </summary>
    public static PvpOpponentResponse Opponents(PvpOpponentRequest request, Call call) =>
        new() { opponent_players = Top(new(), call).opponent_players };

    /// <summary>Nothing is fought or spent if the rival has moved since the player saw the list.</summary>
    public static PvpBattleResponse Battle(PvpBattleRequest request, Call call)
    {
        // Opened first, so that visits made up for just now count towards the place before the
        // duel and not as its result.
        var (duels, before) = (Open(call), Standing(call.Player));
        var rival = duels.FindRival(request.target_player_id, request.target_world_id);
        // The request carries the place the player saw. If the rival stood at 12 and an hour made
        // up for has moved them to 11, there is no bout, and the answer brings a new list instead.
        var bout = rival != 0 && duels.PlaceOf(rival) == request.target_ranking ? duels.Challenge(rival, call.Ledger, call.Dice) : null;
        var after = Standing(call.Player);
        // Drawn after the duel, since it may have changed the player's place, and also when
        // nothing was fought.
        duels.DrawRivals(call.Dice);
        return new()
        {
            is_battle_executed = bout is not null,
            battle_result = bout is null ? new() : ResultOf(bout),
            opponent_players = Rivals(duels, call),
            pvp_challenge = duels.Tries,
            ranking_change = new()
            {
                before_attacker_ranking = before.ranking,
                before_attacker_ranking_type = before.ranking_type,
                after_attacker_ranking = after.ranking,
                after_attacker_ranking_type = after.ranking_type,
            },
        };
    }

    public static PvpChallengeCountRecoverResponse BuyTries(PvpChallengeCountRecoverRequest request, Call call)
    {
        var duels = Open(call);
        // DuelsBought is passed before it is raised, so PayForMore is told of earlier purchases
        // only. Tries is worked out from the same count, so there is no stock to add to.
        call.Ledger.PayForMore(Tables.PvpRecoverChallengeCount, call.Player.Today.DuelsBought, request.recover_quantity);
        call.Player.Today.DuelsBought += request.recover_quantity;
        return new() { pvp_challenge = duels.Tries };
    }

    public static PvpRankingResponse Ranking(PvpRankingRequest request, Call call)
    {
        // Until their first duel the player is not in Order, and so not in this list.
        var duels = Open(call);
        return new() { ranking_players = [.. duels.Order.Select(number => Describe(duels, number))] };
    }

    public static PvpHistoryResponse History(PvpHistoryRequest request, Call call)
    {
        var duels = Open(call);
        return new() { pvp_histories = [.. call.Player.Duels.Bouts.Select(bout => Describe(bout, duels.Who(bout.RivalNumber)))] };
    }

    /// <summary>
    /// Needs neither the unlock nor a catch-up, only a bout that is still kept; Bout refuses any
    /// other id.
    /// </summary>
    public static PvpHistoryPlaybackResponse Playback(PvpHistoryPlaybackRequest request, Call call) =>
        new() { battle_result = ResultOf(call.Player.Duels.Bout(request.battle_details_id)) };

    /// <param name="viewer">Whose ladder counts, if the player is one of the townsfolk.</param>
    public static PvpPvpInfo Standing(Player player, Player? viewer = null)
    {
        // The moment given does not matter, because the place depends on the saved ladder alone.
        // An id that is not found among the townsfolk counts as the player's own. Townsfolk keep
        // no ladder that counts, hence the viewer; place 0 means not on the ladder.
        var place = new PierDuels(viewer ?? player, player.SignedInAt).PlaceOf(Townsfolk.Find(player.Id)?.Number ?? Contest.Own);
        return new() { ranking = place, ranking_type = (int)(place > 0 ? PvpRankingType.ranked : PvpRankingType.unparticipated) };
    }

    public static PvpPvpPlayer Describe(Call call)
    {
        var (duels, standing) = (Open(call), Standing(call.Player));
        return new()
        {
            ranking = standing.ranking,
            ranking_type = standing.ranking_type,
            deck_name = duels.CastName,
            attack_deck_total_battle_point = duels.AwayPresence,
            defense_deck_total_battle_point = duels.HomePresence,
            last_sync_at = duels.SyncedAt,
        };
    }

    /// <summary>
    /// The unlock is checked before CatchUp, so a refused call settles nothing.
    /// </summary>
    static PierDuels Open(Call call) => call.Player.HasUnlocked(PlayerRankBonusType.unlock_pvp)
        ? new PierDuels(call.Player, call.Now).CatchUp()
        : throw Refusal.Impossible("The Pier Duels are not open yet.");

    static PvpBattleResult ResultOf(Bout bout) => new() { realtime_battle_result = bout.Log, realtime_battle_resource = bout.Resource };

    /// <summary>
    /// RivalNumbers is in order of place from the last draw, so call DrawRivals first if the list
    /// should be new.
    /// </summary>
    static PvpRankingPlayer[] Rivals(PierDuels duels, Call call) =>
        Array.ConvertAll(call.Player.Duels.RivalNumbers, number => Describe(duels, number));

    static PvpRankingPlayer Describe(PierDuels duels, int number)
    {
        var player = duels.Who(number);
        return new()
        {
            About = player,
            ranking = duels.PlaceOf(number),
            name = player.Name,
            rank = player.Rank,
            deck_total_battle_point = duels.PresenceOf(number),
            is_join_guild = player.GuildId != 0,
            guild_name = Townsfolk.GuildOf(player).name,
            emblem_id = player.Profile.EmblemId,
        };
    }

    /// <summary>
    /// Type and outcome are the player's: a lost defence has IsAway and IsWin false, and
    /// change_ranking is negative if it cost places.
    /// </summary>
    static PvpBattleHistory Describe(Bout bout, Player rival) => new()
    {
        battle_details_id = bout.Id,
        battle_type = (int)(bout.IsAway ? PvpBattleType.attack : PvpBattleType.defense),
        is_win = bout.IsWin,
        change_ranking = bout.PlacesGained,
        started_at = bout.At.ToISOString(),
        opponent_player_id = rival.Id,
        opponent_world_id = rival.WorldId,
        opponent_player_name = rival.Name,
        opponent_player_rank = rival.Rank,
        opponent_deck_total_battle_point = bout.RivalPresence,
        is_opponent_join_guild = rival.GuildId != 0,
        opponent_guild_name = Townsfolk.GuildOf(rival).name,
        opponent_emblem_id = rival.Profile.EmblemId,
        opponent_profile_icon_id = rival.Profile.IconId,
        opponent_profile_icon_frame_id = rival.Profile.IconFrameId,
    };
}
