namespace Korvane.Town.Profile;

/// <summary>A performer who could stand on the card.</summary>
public sealed record ProfileUnitStillModel(SubUnitData SubUnit, bool IsBadgeOn);

/// <summary>An owned border, of the card or of the icon. Some belong to one character, and fit nobody else.</summary>
public abstract record BorderModel(int Id, int CharacterId, bool IsDefault, DateTimeOffset InsertedAt)
{
    public bool HasCharacterLimit => CharacterId != 0;

    public bool IsSettable(int selectCharacterId) => !HasCharacterLimit || CharacterId == selectCharacterId;
}

public sealed record ProfileFrameModel(ProfileFrameData ProfileFrame, DateTimeOffset InsertedAt, bool IsActivated, bool IsBadgeOn)
    : BorderModel(ProfileFrame.Id, ProfileFrame.CharacterId, ProfileFrame.IsDefault, InsertedAt);

public sealed record ProfileThumbnailFrameModel(ProfileIconFrameData ProfileIconFrame, DateTimeOffset InsertedAt)
    : BorderModel(ProfileIconFrame.Id, ProfileIconFrame.CharacterId, ProfileIconFrame.IsDefault, InsertedAt);

/// <param name="InsertedAt">None for a nickname that is still to be earned.</param>
public sealed record ProfileEmblemModel(ProfileEmblemData Emblem, DateTimeOffset? InsertedAt)
{
    public bool HasEmblem => InsertedAt is not null;
}
