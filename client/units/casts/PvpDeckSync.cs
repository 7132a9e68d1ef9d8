namespace Korvane.Town.Member.PartySelect;

/// <summary>Remembers the duels' casts as they are when it is made, to tell later which of them must be handed in again.</summary>
public sealed class PvpDeckSync
{
    readonly Dictionary<GameMode, DeckPlayerDeck> snapshot = EntityRepository.Get<DeckAssignmentEntity>().DeckAssignments
        .Where(row => CastOf(row.GameMode) is not null)
        .ToDictionary(row => row.GameMode, row => CastOf(row.GameMode)!.Clone());

    /// <summary>The question to ask; none if nothing has changed.</summary>
    public string? MessageKey => (IsPvpChanged, IsPvpExChanged) switch
    {
        (true, true) => "TownMemberPartySelectLayer.Top-Embedded-12",
        (true, false) => "TownMemberPartySelectLayer.Top-Embedded-08",
        (false, true) => "TownMemberPartySelectLayer.Top-Embedded-11",
        _ => null,
    };

    bool IsPvpChanged => IsChanged(GameMode.pvp_attack) || IsChanged(GameMode.pvp_defense);
    bool IsPvpExChanged => IsChanged(GameMode.pvp_ex_attack) || IsChanged(GameMode.pvp_ex_defense);

    public void Request(Component owner, Action onDone)
    {
        if (IsPvpChanged)
            owner.Send(new PvpDeckSyncRequest(), _ => RequestPvpEx());
        else
            RequestPvpEx();

        void RequestPvpEx()
        {
            if (IsPvpExChanged)
                owner.Send(new PvpExDeckSyncRequest(), _ => onDone());
            else
                onDone();
        }
    }

    static DeckPlayerDeck? CastOf(GameMode gameMode) =>
        EntityRepository.Get<DeckAssignmentEntity>().DeckAssignments.FirstWith(row => row.GameMode, gameMode) is { } row
            ? EntityRepository.Get<DeckEntity>().GetDeckOrNull(row.deck_number)?.PlayerDeck
            : null;

    bool IsChanged(GameMode gameMode)
    {
        if (!snapshot.TryGetValue(gameMode, out var before) || CastOf(gameMode) is not { } now)
            return false;
        // A place that a new rank has brought changes nothing until somebody stands there.
        before.AddPlacesOf(now);
        return now.deck_number != before.deck_number || !now.Equals(before);
    }
}
