namespace Pellox.Network.Models;

/// <summary>A deck as the party screens see it, be it a numbered one or that of an event.</summary>
public abstract class BaseDeck
{
    /// <summary>The placed units, by position.</summary>
    public abstract IReadOnlyList<TeamUnit> SubUnits { get; }

    /// <summary>One entry for each slot, null where it is empty.</summary>
    public abstract IReadOnlyList<TeamUnit?> SubUnitSlots { get; }

    public abstract string DeckName { get; }
    public abstract int DeckNumber { get; }
    public abstract BasePlayerDeck BasePlayerDeck { get; }

    public abstract Team? GetTeam(TeamType teamType);

    /// <summary>A copy of the record, to edit.</summary>
    public abstract BasePlayerDeck Clone();

    /// <summary>Saves an edited record. When it has not changed, nothing is sent and the answer comes at once.</summary>
    public abstract void RequestUpdate(BasePlayerDeck requestDeck, Action<IDeckEditResponse>? onResponse);

    public abstract bool IsLinkUnit(int playerSubUnitId);
}
