/*
 * Turns a troupe into the records that stand for it in a room, in an event's history and in a
 * damage ranking. Describe builds on Remember and adds what holds only in a live room, while Rank
 * stands alone and reads no lineup.
 */
namespace Korvane.Services;

/// <summary>A troupe as the others in a room see it.</summary>
static class Seats
{
    /// <summary>
    /// Readiness is worked out from the clock at each call: a guest whom TownRooms seats has a
    /// ReadyAt 15 seconds after joining, and counts as ready from that very moment.
    /// </summary>
    public static GameEventRoomRoomMember Describe(Player troupe, Seat seat, bool isHost, DateTimeOffset now)
    {
        // A field added to Remember reaches the room only if it is also copied below.
        var member = Remember(troupe, troupe.LineupFor(GameMode.raid), seat.JoinedAt);
        return new()
        {
            player_id = member.player_id,
            player_name = member.player_name,
            player_rank = member.player_rank,
            world_id = member.world_id,
            emblem_id = member.emblem_id,
            profile_icon_id = member.profile_icon_id,
            profile_icon_frame_id = member.profile_icon_frame_id,
            joined_at = member.joined_at,
            player_deck = member.player_deck,
            deck_total_battle_point = member.deck_total_battle_point,
            is_owner = isHost,
            is_ready = seat.ReadyAt <= now,
        };
    }

    /// <summary>
    /// The lineup is a parameter, so presence and deck both follow the one passed in. Positions
    /// count from 0 in the order of the cast.
    /// </summary>
    public static GameEventHistoryRoomMember Remember(Player troupe, Lineup lineup, DateTimeOffset joinedAt)
    {
        var cast = troupe.Describe(lineup);
        return new()
        {
            About = troupe,
            player_name = troupe.Name,
            player_rank = troupe.Rank,
            emblem_id = troupe.Profile.EmblemId,
            joined_at = joinedAt.ToISOString(),
            deck_total_battle_point = troupe.PresenceOf(lineup),
            player_deck = new()
            {
                units = [.. cast.Select((unit, place) =>
                    new GameEventPlayerDeckUnit(unit.character.avatar_id, unit.character.unit_id) { position = place })],
            },
        };
    }

    public static GameEventRaidBossDamageRankingPlayer Rank(Player troupe, long damage) => new()
    {
        About = troupe,
        damage = damage,
        player_name = troupe.Name,
        player_rank = troupe.Rank,
        emblem_id = troupe.Profile.EmblemId,
    };
}
