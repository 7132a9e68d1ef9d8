using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Korvane.Services;

/// <summary>
/// How everything stood that the clock moves by itself. What the player owns is not among it, nor what is counted for a certain day, week,
/// month or season (see <see cref="Calendar"/>): that is never put back.
/// </summary>
public sealed class Standing
{
    public DateTimeOffset At { get; init; }

    /// <inheritdoc cref="Player.Played"/>
    public TimeSpan Played { get; init; }

    public int HatSeconds { get; init; }
    public byte[] Packed { get; init; } = [];

    internal static Standing Of(Player player, DateTimeOffset at)
    {
        var notes = new Notes([], latest: null);
        notes.Pass(player);
        return new()
        {
            At = at, Played = player.Played, HatSeconds = player.Busking.GatheredSeconds, Packed = SavedJson.Pack(notes.Taken),
        };
    }

    /// <summary>Without a standing things stay as they are, but none need wait until the calendar has caught up with it.</summary>
    internal static void Restore(Standing? standing, Player player, DateTimeOffset now)
    {
        var (deckIds, linkedIds, wantsFirstHalf) = (player.Round.DeckIds, player.Round.LinkedIds, player.Round.WantsFirstHalf);
        new Notes(standing is null ? [] : SavedJson.Unpack<Dictionary<string, JsonElement>>(standing.Packed), now).Pass(player);
        (player.Round.DeckIds, player.Round.LinkedIds, player.Round.WantsFirstHalf) = (deckIds, linkedIds, wantsFirstHalf);
        new TwilightCup(player, now).Resume();
        new LampRound(player, now).TurnBack();
    }

    /// <summary>Takes down everything that it passes, or puts in its place what was once taken down.</summary>
    sealed class Notes(Dictionary<string, JsonElement> known, DateTimeOffset? latest)
    {
        public Dictionary<string, object?> Taken { get; } = [];

        public void Pass(Player player)
        {
            var (duels, cup, membership, galley) = (player.Duels, player.Cup, player.Membership, player.Galley);
            player.Festival = Note(player.Festival);
            player.Round = Note(player.Round, nameof(player.Round));
            Taken[nameof(player.Round)] = player.Round.WithoutRecordings();
            duels.Ladder = Note(duels.Ladder);
            duels.PaidOn = Mark(duels.PaidOn);
            duels.CaughtUpTo = Mark(duels.CaughtUpTo);
            cup.CaughtUpTo = Mark(cup.CaughtUpTo);
            player.CatchesSettledUntil = Mark(player.CatchesSettledUntil.AddDays(1), "catches").AddDays(-1);
            membership.BasketDay = Mark(membership.BasketDay);
            membership.LastKnockAt = Mark(membership.LastKnockAt);
            galley.StirredAt = Mark(galley.StirredAt);
            player.ClearedAt = player.ClearedAt is { } clearedAt ? Mark(clearedAt) : null;
            foreach (var guild in player.Guilds)
                guild.FoundedAt = Mark(guild.FoundedAt, $"guild {guild.Id}");
            foreach (var performer in player.Troupe)
            {
                performer.JoinedAt = Mark(performer.JoinedAt, $"joined {performer.Id}");
                // A rest that was paid off doesn't come back, and none lasts a day.
                if (performer.Duets.RestsUntil is { } current)
                    performer.Duets.RestsUntil =
                        Note(current, $"rests {performer.Id}") is var end && end > latest?.AddDays(1) ? latest : end;
            }
        }

        T Note<T>(T value, [CallerArgumentExpression(nameof(value))] string name = "")
        {
            Taken[name] = value;
            return known.TryGetValue(name, out var json) ? json.Deserialize<T>(SavedJson.Options)! : value;
        }

        /// <summary>What lies ahead counts as done just now.</summary>
        DateTimeOffset Mark(DateTimeOffset value, [CallerArgumentExpression(nameof(value))] string name = "") =>
            Note(value, name) is var mark && mark > latest ? latest.Value : mark;

        /// <inheritdoc cref="Mark(DateTimeOffset, string)"/>
        DateOnly Mark(DateOnly value, [CallerArgumentExpression(nameof(value))] string name = "") =>
            Note(value, name) is var mark && mark > latest?.GameDate ? latest.Value.GameDate : mark;
    }
}
