using Korvane.Services.Battles;

namespace Korvane.Services;

/// <summary>One run of One Long Night. Both sides keep their HP and SP from fight to fight.</summary>
public sealed class Night
{
    const float AttackAStar = 0.001f;

    public RaidEncoreEventDifficulty Difficulty { get; init; }
    public DateTimeOffset StartedAt { get; init; }
    public List<int> ClearedIds { get; init; } = [];

    /// <summary>By kind of performer, so that a double is no fresh start. Whoever has not played has no entry.</summary>
    public Dictionary<int, Strength> Troupe { get; init; } = [];

    /// <summary>The same for the rivals of the floor that is being played.</summary>
    public Dictionary<int, Strength> Rivals { get; init; } = [];

    internal DateTimeOffset ResettableAt => StartedAt.DayStart.AddDays(1);

    /// <summary>The share that the troupe's costumes add to its Attack. Of several of a kind, the best dressed counts.</summary>
    internal static float CostumeBonusOf(Player player) => AttackAStar
        * player.Troupe.GroupBy(performer => performer.UnitId, performer => (int)performer.Avatar.Rarity).Sum(stars => stars.Max());

    internal static Strength StrengthOf(UnitPlayerSubUnit unit, IReadOnlyDictionary<int, Strength> side) =>
        side.TryGetValue(unit.character.unit_id, out var left)
            ? left with { Hp = Math.Min(left.Hp, unit.battle_parameter.max_hp) }
            : new(unit.battle_parameter.max_hp, unit.battle_parameter.max_sp);

    /// <summary>Plays the floor, and remembers what is left of everybody.</summary>
    internal BattleBattleResult Play(Player player, Lineup lineup, Player rival, int turnLimit, int seed) => Fight.Play(
        CastOf(player, lineup, Troupe).WithAttackRaised(CostumeBonusOf(player)),
        CastOf(rival, rival.LineupFor(GameMode.raid), Rivals),
        turnLimit,
        seed,
        atCurtain: (fighter, hp, sp) => (fighter.Card.owner_id == player.Id ? Troupe : Rivals)[fighter.Card.unit_id] = new((int)hp, sp));

    static Cast CastOf(Player owner, Lineup lineup, Dictionary<int, Strength> side) => new(
        [..
            from unit in owner.Describe(lineup)
            let left = StrengthOf(unit, side)
            select Fighter.Of(unit, owner.Id, owner.Name) with { CarriedOver = (left.Hp, left.Sp) }],
        owner.Rank);
}

public readonly record struct Strength(int Hp, int Sp);

public sealed partial class EventProgress
{
    /// <summary>None until a difficulty is chosen.</summary>
    public Night? Night { get; set; }
}
