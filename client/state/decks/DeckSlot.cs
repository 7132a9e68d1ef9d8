namespace Pellox.Network.Models;

/// <summary>One slot in the deck editor's grid.</summary>
public sealed class DeckSlot(BaseDeckUnit deckUnit)
{
    public IDeckUnit DeckUnit => deckUnit;
    public int DeckNumber => deckUnit.DeckNumber;
    public IPlayerUnit? PlayerUnit => deckUnit.PlayerUnit;
    public IAvatar? Avatar => PlayerUnit?.Avatar;
    public bool IsEmpty => deckUnit.IsEmpty;
    public bool IsSelected { get; set; }

    /// <summary>Whether the selection may move on to this slot from <paramref name="slot"/>.</summary>
    public bool IsNextSelectedSlot(DeckSlot? slot) => IsEmpty && (slot is null || slot.DeckUnit.Position < deckUnit.Position);
}
