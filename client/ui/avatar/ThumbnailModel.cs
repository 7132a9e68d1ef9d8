/*
 * Adds badge and bonus values to the thumbnail model of an avatar, an owned unit or a team slot.
 * The fragment variant takes bare values instead.
 */
namespace Pellox.Common;

/// <summary>A unit in a <see cref="CommonAvatarThumbnailList"/>.</summary>
public class ThumbnailModel : AvatarThumbnailModel
{
    public ThumbnailModel() { }

    public ThumbnailModel(IAvatar avatar) : base(avatar) { }

    public ThumbnailModel(IPlayerUnit unit) : base(unit) { }

    /// <param name="unit">A slot that is not empty.</param>
    public ThumbnailModel(TeamUnit unit, bool isLinkUnit) : base(unit.PlayerUnit!) =>
        TeamInfo = new(unit.TeamType, unit.TeamPosition, isLinkUnit);

    /// <summary>
    /// No constructor sets this or the two bonus values, so they stay false and 0 until a caller
    /// assigns them.
    /// </summary>
    public bool IsBadge { get; set; }
    public bool IsBonusUnit { get; set; }
    public float BonusPercentage { get; set; }
}

public sealed class FragmentThumbnailModel : ThumbnailModel
{
    /// <summary>
    /// The talent type stays null here.
    /// </summary>
    public FragmentThumbnailModel(
        int unitId, AvatarRarity? rarity, WeaponType? weaponType, UnitElementType? elementType, SelectInfo? selectInfo = null) =>
        (UnitId, AvatarRarity, WeaponType, ElementType, SelectInfo, IsFragment) =
        (unitId, rarity, weaponType, elementType, selectInfo, true);
}
