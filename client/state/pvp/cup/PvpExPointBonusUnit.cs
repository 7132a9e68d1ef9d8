namespace Korvane.Network.Entities;

/// <summary>An avatar that raises the points of a win this week.</summary>
public sealed class PvpExPointBonusUnit : AvatarThumbnailModel
{
    public PvpExPointBonusUnit(SubUnitAvatarData avatar, PvpExUnitBonusPointData bonusPoint) : base(avatar)
    {
        (SubUnitAvatar, BonusPoint) = (avatar, bonusPoint);
        SetSortValue(avatar.Character?.Name ?? "");
    }

    public SubUnitAvatarData SubUnitAvatar { get; }
    public PvpExUnitBonusPointData BonusPoint { get; }
}
