namespace Pellox.Common;

/// <summary>All that a unit's thumbnail shows. What is absent is not shown.</summary>
public interface IAvatarThumbnail
{
    bool IsFragment { get; }

    /// <summary>The sub-unit or thumbnail id whose face is shown.</summary>
    int UnitId { get; }

    WeaponType? WeaponType { get; }
    UnitElementType? ElementType { get; }
    AvatarRarity? AvatarRarity { get; }
    UnitTalentType? TalentType { get; }
    TeamInfo? TeamInfo => null;
    BreedInfo? BreedInfo => null;
    SelectInfo? SelectInfo => null;
    InsertedInfo? InsertedInfo => null;

    /// <summary>0 unless it stands for a unit that the player owns.</summary>
    int PlayerSubUnitId => 0;

    bool IsAwakened => false;
    bool IsLiteAwakened => false;

    /// <summary>A delivered file to show in place of the unit's face.</summary>
    string OverrideRawAssetsPath => "";

    /// <summary>The line under the face.</summary>
    string SortValue => "";
}

public interface IAvatarThumbnailCell : IAvatarThumbnail
{
    IAvatar Avatar { get; }
    string Name { get; }
}
