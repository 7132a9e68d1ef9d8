namespace Korvane.Town.Member.PartySelect;

// All of these travel on the Town's broker.

/// <summary>A place of a cast was clicked.</summary>
public readonly record struct PartySelectThumbnailMessage(IPartySelectBatchThumbnail Thumbnail);

/// <summary>A place, or a cell of the grid, was held.</summary>
public readonly record struct PartyHeldThumbnailMessage(IPartySelectBatchThumbnail Thumbnail);

/// <summary>A cell of the grid was clicked.</summary>
public readonly record struct PartySelectItemSlotMessage(IPlayerPartySelectBatchThumbnail ItemSlot);

public readonly record struct PartySelectTopParticipateCellMessage(PartySelectTopParticipateModel Model);

/// <summary>Whether the cast could earn a larger bonus.</summary>
public readonly record struct PartySelectThumbnailBadgeActiveMessage(bool IsActive);

public readonly record struct ClickEditLinkSkillMessage;
