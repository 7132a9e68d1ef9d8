namespace Pellox.Network.Models;

/// <summary>A deck as the party screens see it, numbered or an event's: its units sorted into front, support and those who wait.</summary>
public abstract class BaseDeck
{
    readonly Team front = new(TeamType.Front);
    readonly Team support = new(TeamType.Support);
    readonly Team waiting = new(TeamType.Waiting);
    readonly List<TeamUnit> subUnits = [];
    readonly List<TeamUnit?> subUnitSlots = [];

    public IReadOnlyList<Team> Teams => field ??= [front, support, waiting];

    /// <summary>The placed units, by position.</summary>
    public IReadOnlyList<TeamUnit> SubUnits => subUnits;

    /// <summary>One entry for each slot, null where it is empty.</summary>
    public IReadOnlyList<TeamUnit?> SubUnitSlots => subUnitSlots;

    public long TotalBattlePoint => subUnits.Sum(unit => unit.TotalBattlePoint);
    public abstract string DeckName { get; }
    public abstract int DeckNumber { get; }
    public abstract BasePlayerDeck BasePlayerDeck { get; }

    public Team? GetTeam(TeamType teamType) =>
        Teams.ElementAtOrDefault((int)teamType) ?? DataFault.Report<Team>($"存在しないデッキのチーム({teamType})が指定されました");

    public bool IsEmptySubUnitSlots() => subUnits.Count == 0;

    public int GetLastUnitId() => subUnits.LastOrDefault()?.PlayerSubUnitId ?? UnitConstants.EmptyUnitId;

    /// <summary>A copy of the record, to edit.</summary>
    public abstract BasePlayerDeck Clone();

    /// <summary>Saves an edited record. When it has not changed, nothing is sent and the answer comes at once.</summary>
    public abstract void RequestUpdate(BasePlayerDeck requestDeck, Action<IDeckEditResponse>? onResponse);

    public abstract bool IsLinkUnit(int playerSubUnitId);

    /// <summary>Begins anew with these units, and places those that the record names.</summary>
    protected void Muster(SlottedPlayerDeck deck, IEnumerable<UnitPlayerSubUnit> candidates, int deckNumber)
    {
        subUnits.Clear();
        waiting.Clear();
        foreach (var unit in candidates)
            waiting.AddWaitingUnit(TeamUnit.Create(unit, deckNumber));
        Rearrange(deck, deckNumber);
    }

    protected void Rearrange(SlottedPlayerDeck deck, int deckNumber)
    {
        subUnits.ForEach(waiting.AddWaitingUnit);
        front.Clear();
        support.Clear();
        subUnits.Clear();
        subUnitSlots.Clear();
        foreach (var slot in deck.Slots.OrderBy(slot => slot.Position))
        {
            // A unit that is not among the candidates leaves its slot empty.
            var unit = slot.IsFilled ? waiting.RemoveTeamSubUnit(slot.UnitId) : null;
            var team = front.IsFullDeckUnit ? support : front;
            team.AddDeckUnit(slot, unit ?? TeamUnit.CreateSubUnit(UnitConstants.EmptyUnitId, deckNumber));
            subUnitSlots.Add(unit);
            if (unit is not null)
                subUnits.Add(unit);
        }
        waiting.RefreshOrder();
    }
}
