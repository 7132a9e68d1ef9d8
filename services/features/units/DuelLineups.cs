/*
 * Lets duels and cup fights go on with copies of the casts while the player changes the real ones.
 * KeepDuelLineups takes the copies before a change, and the two sync handlers drop them through
 * HandIn, after which the current casts count again. The entries in DuelLineups are thus the
 * changes not yet handed in.
 */
namespace Korvane.Services;

public sealed partial class Player
{
    public static readonly GameMode[] DuelModes = [GameMode.pvp_attack, GameMode.pvp_defense];
    public static readonly GameMode[] CupModes = [GameMode.pvp_ex_attack, GameMode.pvp_ex_defense];

    /// <summary>The duels go on with the casts that they know until the player hands in the changed ones. No entry: no change.</summary>
    public Dictionary<GameMode, Lineup> DuelLineups { get; init; } = [];

    /// <summary>Comes before every change to the casts.</summary>
    public void KeepDuelLineups()
    {
        // TryAdd leaves an earlier copy alone, so a second edit before the sync does not replace
        // the cast from before the first. Copy is needed because edits write into the same Lineup
        // object.
        foreach (var mode in DuelModes.Concat(CupModes).Where(mode => !mode.IsLocked(Rank) && Lineups.Count > 0))
            DuelLineups.TryAdd(mode, LineupAssignedTo(mode).Copy());
    }
}

static class DuelLineupHandlers
{
    public static PvpDeckSyncResponse SyncDuels(PvpDeckSyncRequest request, Call call)
    {
        // Comes before Describe, so that the answer is built from the handed-in casts.
        HandIn(call.Player, Player.DuelModes);
        call.Player.Duels.SyncedAt = call.Now;
        return new() { pvp_player = DuelHandlers.Describe(call) };
    }

    public static PvpExDeckSyncResponse SyncCup(PvpExDeckSyncRequest request, Call call)
    {
        HandIn(call.Player, Player.CupModes);
        call.Player.Cup.SyncedAt = call.Now;
        var cup = CupHandlers.Open(call);
        return new()
        {
            deck_info = new()
            {
                deck_name = cup.CastName,
                ranking_point_bonus = cup.PointBonus,
                attack_deck_total_battle_point = cup.AwayPresence,
                defense_deck_total_battle_point = cup.HomePresence,
                last_sync_at = call.Now.ToISOString(),
            },
        };
    }

    static void HandIn(Player player, GameMode[] modes)
    {
        if (modes[0].IsLocked(player.Rank))
            throw Refusal.Impossible($"{modes[0]} is not open yet.");
        Array.ForEach(modes, mode => player.DuelLineups.Remove(mode));
    }
}
