namespace Pellox.Network.Models;

/// <summary>What a place of a cast, or a cell of the grid beside it, shows.</summary>
public interface IPartySelectBatchThumbnail
{
    IAvatar? Avatar { get; }
    IDeckUnit? DeckUnit { get; }
    bool IsSelected { get; set; }
    bool IsLocked { get; }

    /// <summary>The rank that opens a locked place.</summary>
    int FromRank { get; }
}

public interface IPlayerPartySelectBatchThumbnail : IPartySelectBatchThumbnail
{
    IPlayerUnit? PlayerUnit { get; }
}
