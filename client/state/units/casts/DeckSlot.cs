/*
 * Wraps one deck unit for the grid and stores only the selection mark; the rest is read through,
 * so a changed slot shows without a new wrapper.
 */
namespace Pellox.Network.Models;

/// <summary>One slot in the deck editor's grid.</summary>
public sealed class DeckSlot(BaseDeckUnit deckUnit) : IPlayerPartySelectBatchThumbnail
{
    public IDeckUnit DeckUnit => deckUnit;
    public int DeckNumber => deckUnit.DeckNumber;
    public IPlayerUnit? PlayerUnit => deckUnit.PlayerUnit;
    public IAvatar? Avatar => PlayerUnit?.Avatar;
    public bool IsEmpty => deckUnit.IsEmpty;
    public bool IsSelected { get; set; }
    public bool IsLocked => false;
    public int FromRank => 0;
}
