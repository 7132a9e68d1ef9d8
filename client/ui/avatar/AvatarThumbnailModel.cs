/*
 * Holds the values that a unit's thumbnail draws, gathered from an avatar, an owned unit or a
 * battle avatar. The avatar and owned unit constructors share Wear for the id, rarity, weapon and
 * element, while the battle one assigns them itself. Most values stay settable, so a caller can
 * complete the model before it is shown.
 */
namespace Pellox.Common;

/// <summary>Takes what a row or an owned unit knows; an initializer adds the rest: <c>new(unit) { SelectInfo = … }</c>.</summary>
public class AvatarThumbnailModel() : IAvatarThumbnail
{
    public AvatarThumbnailModel(IAvatar avatar, bool isFragment = false) : this()
    {
        // Wear does not touch the talent type, so it is set separately below.
        Wear(avatar);
        (TalentType, IsFragment) = (UnitTalentType.normal, isFragment);
    }

    /// <param name="avatar">Shows the unit in this avatar instead of its own.</param>
    public AvatarThumbnailModel(IPlayerUnit unit, IAvatar? avatar = null) : this()
    {
        (UnitId, PlayerSubUnitId, TalentType) = (unit.Character.unit_id, unit.UniqueUnitId, unit.Character.TalentType);
        (IsAwakened, IsLiteAwakened) = (unit.IsAwakened, unit.IsLiteAwakened);
        // Comes after the unit's own id is set, because Wear replaces UnitId with the avatar's.
        // With no avatar at all, the unit's id remains and rarity, weapon and element stay null.
        if ((avatar ?? unit.Avatar) is { } worn)
            Wear(worn);
    }

    /// <summary>A unit in battle.</summary>
    public AvatarThumbnailModel(Korvane.Town.Battle.Avatar avatar) : this()
    {
        (UnitId, AvatarRarity, WeaponType, ElementType) = (avatar.ThumbnailId, avatar.Rarity, avatar.WeaponType, avatar.ElementType);
        var info = avatar.UserInfo;
        (TalentType, IsAwakened, IsLiteAwakened) = (info.TalentType, info.IsAwakened, info.IsLiteAwakened);
    }

    public int UnitId { get; set; }
    public AvatarRarity? AvatarRarity { get; set; }
    public WeaponType? WeaponType { get; set; }
    public UnitElementType? ElementType { get; set; }
    public UnitTalentType? TalentType { get; set; }
    public int PlayerSubUnitId { get; set; }
    public bool IsAwakened { get; set; }
    public bool IsLiteAwakened { get; set; }
    public TeamInfo? TeamInfo { get; set; }
    public SelectInfo? SelectInfo { get; set; }
    public BreedInfo? BreedInfo { get; set; }
    public InsertedInfo? InsertedInfo { get; set; }
    public string SortValue { get; set; } = "";
    public string OverrideRawAssetsPath { get; set; } = "";
    public bool IsFragment { get; protected set; }

    public void SetSortValue(string text) => SortValue = text;

    /// <summary>
    /// Weapon and element belong to the avatar's wearable unit and become null when it has none.
    /// </summary>
    void Wear(IAvatar avatar) =>
        (UnitId, AvatarRarity, WeaponType, ElementType) =
        (avatar.UnitId, avatar.Rarity, avatar.WearableUnit?.WeaponType, avatar.WearableUnit?.ElementType);
}
