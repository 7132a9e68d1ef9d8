namespace Korvane.Services;

/// <summary>The ladders of the Pier Duels and the Twilight Cup. Everybody stands on them by Skipper Rank.</summary>
static class DuelHandlers
{
    const int CupTriesADay = 5;
    const int FramedPlaces = 10;
    const int Opponents = 3;
    const int CupPointsARank = 35;

    static readonly Townsperson[] Ladder = [.. Townsfolk.People.OrderByDescending(person => person.Rank)];

    public static PvpResponse Duels(PvpRequest request, Call call)
    {
        var (player, standing) = (call.Player, Standing(call.Player));
        return new()
        {
            pvp_player = new()
            {
                ranking = standing.ranking,
                ranking_type = standing.ranking_type,
                deck_name = player.LineupFor(GameMode.pvp_attack).Name,
                attack_deck_total_battle_point = PresenceIn(player, GameMode.pvp_attack),
                defense_deck_total_battle_point = PresenceIn(player, GameMode.pvp_defense),
                last_sync_at = player.SignedInAt.ToISOString(),
            },
            opponent_players = [.. Neighbours(call).Select(other => new PvpRankingPlayer
            {
                ranking = other.Place,
                player_id = other.Player.Id,
                world_id = other.Player.WorldId,
                name = other.Player.Name,
                rank = other.Player.Rank,
                deck_total_battle_point = other.Player.Presence,
                is_join_guild = other.Player.GuildId != 0,
                guild_name = Townsfolk.GuildOf(other.Player).name,
                emblem_id = other.Player.Profile.EmblemId,
                profile_icon_id = other.Player.Profile.IconId,
                profile_icon_frame_id = other.Player.Profile.IconFrameId,
            })],
        };
    }

    public static PvpExResponse Cup(PvpExRequest request, Call call)
    {
        var player = call.Player;
        return new()
        {
            is_in_term = call.Now.Hour >= CommonSettingType.pvp_ex_term_start_hour.ToValue()
                && call.Now.Hour < CommonSettingType.pvp_ex_term_end_hour.ToValue(),
            pvp_ex_challenge = CupChallenge(call),
            pvp_ex_player = new()
            {
                ranking = CupStanding(call).ranking,
                point = player.Rank * CupPointsARank,
                deck_name = player.LineupFor(GameMode.pvp_ex_attack).Name,
                attack_deck_total_battle_point = PresenceIn(player, GameMode.pvp_ex_attack),
                defense_deck_total_battle_point = PresenceIn(player, GameMode.pvp_ex_defense),
                last_sync_at = player.SignedInAt.ToISOString(),
            },
            opponent_players = [.. Neighbours(call).Select(other => new PvpExRankingPlayer
            {
                ranking = other.Place,
                point = other.Player.Rank * CupPointsARank,
                player_id = other.Player.Id,
                world_id = other.Player.WorldId,
                name = other.Player.Name,
                rank = other.Player.Rank,
                deck_total_battle_point = other.Player.Presence,
                guild_name = Townsfolk.GuildOf(other.Player).name,
                emblem_id = other.Player.Profile.EmblemId,
                profile_icon_id = other.Player.Profile.IconId,
                profile_icon_frame_id = other.Player.Profile.IconFrameId,
            })],
        };
    }

    public static PvpPvpInfo Standing(Player player) => player.HasUnlocked(PlayerRankBonusType.unlock_pvp)
        ? new() { ranking = PlaceOf(player), ranking_type = (int)PvpRankingType.ranked }
        : new() { ranking_type = (int)PvpRankingType.unparticipated };

    public static PvpExOverview CupStanding(Call call) => new()
    {
        challenge = CupChallenge(call), is_opened_world = true, ranking = CupChallenge(call).is_entry ? PlaceOf(call.Player) : 0,
    };

    public static PvpExChallenge CupChallenge(Call call) => new()
    {
        is_entry = call.Player.HasUnlocked(PlayerRankBonusType.unlock_pvp_ex),
        remaining_challenge_count = CupTriesADay,
        next_challenge_count_reset_at = call.Now.DayStart.AddDays(1).ToISOString(),
    };

    /// <summary>Those who wear a frame this week.</summary>
    public static PvpExTopPlayer[] BestOfLastWeek(Player player)
    {
        var ids = Ladder.Select(person => person.Id).ToList();
        if (player.HasUnlocked(PlayerRankBonusType.unlock_pvp_ex))
            ids.Insert(PlaceOf(player) - 1, player.Id);
        return [.. ids.Take(FramedPlaces)
            .Select((id, index) => new PvpExTopPlayer { player_id = id, world_id = player.WorldId, ranking = index + 1 })];
    }

    /// <summary>Those just above the player, or else just below.</summary>
    public static (Player Player, int Place)[] Neighbours(Call call)
    {
        var own = PlaceOf(call.Player);
        return [.. Ladder.Index().Skip(own - 1 - Opponents).Take(Opponents)
            .Select(rung => (rung.Item.AsPlayer(call.Player, call.Now), rung.Index + (rung.Index + 1 < own ? 1 : 2)))];
    }

    static int PlaceOf(Player player) => 1 + Ladder.Count(person => person.Rank > player.Rank);

    static long PresenceIn(Player player, GameMode mode) =>
        player.Describe(player.LineupFor(mode)).Sum(unit => (long)unit.character.total_battle_point);
}
