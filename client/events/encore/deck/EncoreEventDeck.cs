namespace Korvane.Town.Live.GameEvent;

/// <summary>The cast for one floor of One Long Night: six in Front, six in the Wings, and nobody who has taken a bow.</summary>
public sealed class EncoreEventDeck
{
    public const int PositionMax = 12;

    [Stored] int encoreEventId;
    [Stored] List<EncoreEventDeckUnit>? deckUnits;

    public IReadOnlyList<EncoreEventDeckUnit> DeckUnits => deckUnits!;
    public IEnumerable<EncoreEventDeckUnit> JoinDeckUnits => DeckUnits.Where(slot => !slot.IsEmpty);
    public long TotalDeckPower => DeckUnits.Sum(slot => (long)(slot.Unit?.total_battle_point ?? 0));

    public static EncoreEventDeck Empty(int encoreEventId) => new()
    {
        encoreEventId = encoreEventId,
        deckUnits = [.. Enumerable.Range(1, PositionMax).Select(position => new EncoreEventDeckUnit(position))],
    };

    /// <summary>The stored cast, unless it is another event's or names a stranger. Whoever has fallen since leaves a gap.</summary>
    public static EncoreEventDeck Load(int encoreEventId, IReadOnlyList<GameEventEncoreEventUnit> pool)
    {
        var deck = Empty(encoreEventId);
        if (PlayerPrefsJson.GetPrefs<EncoreEventDeck>(PlayerPrefsKeys.EncoreEventDeckData) is not { } stored
            || stored.encoreEventId != encoreEventId || !stored.Validate(pool))
            return deck;
        foreach (var (slot, kept) in deck.DeckUnits.Zip(stored.DeckUnits))
            slot.SetModel(pool.FirstOrDefault(unit => unit.uuid == kept.Uuid && !unit.IsDead));
        return deck;
    }

    public static void Forget() => Settings.DeleteKey(PlayerPrefsKeys.EncoreEventDeckData);

    public void Save()
    {
        PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.EncoreEventDeckData, this);
        Settings.Save();
    }

    public bool IsAllEmpty() => !JoinDeckUnits.Any();

    public EncoreEventDeckUnit? GetDeckUnitByUuidOrDefault(int uuid) => DeckUnits.FirstOrDefault(slot => slot.Uuid == uuid);

    /// <summary>Somebody who stands elsewhere in the cast changes places with whoever stood here.</summary>
    public void Seat(EncoreEventDeckUnit slot, GameEventEncoreEventUnit unit)
    {
        GetDeckUnitByUuidOrDefault(unit.uuid)?.SetModel(slot.Unit);
        slot.SetModel(unit);
    }

    /// <summary>The first twelve of these who are still up take the places in their order.</summary>
    public void SetupForAuto(IEnumerable<GameEventEncoreEventUnit> sortedUnits)
    {
        GameEventEncoreEventUnit[] living = [.. sortedUnits.Where(unit => !unit.IsDead)];
        foreach (var (index, slot) in DeckUnits.Index())
            slot.SetModel(living.ElementAtOrDefault(index));
    }

    public bool NeedsLeftAdjust() => DeckUnits.SkipWhile(IsLiving).Any(IsLiving);

    public void LeftAdjust() => SetupForAuto(DeckUnits.Select(slot => slot.Unit).OfType<GameEventEncoreEventUnit>());

    static bool IsLiving(EncoreEventDeckUnit slot) => slot.Unit is { IsDead: false };

    bool Validate(IReadOnlyList<GameEventEncoreEventUnit> pool) => deckUnits is { Count: PositionMax } && !deckUnits.Contains(null!)
        && JoinDeckUnits.CountBy(slot => slot.Uuid).All(seats => seats.Value == 1 && pool.Any(unit => unit.uuid == seats.Key));
}
