/*
 * Describes one deck unit by avatar and unit id, and derives its type, weapon, element, rarity and
 * thumbnail from master data.
 */
namespace Korvane.Network.Apis;

public partial class GameEventPlayerDeckUnit
{
    public GameEventPlayerDeckUnit() { }

    public GameEventPlayerDeckUnit(int avatarId, int unitId) => (avatar_id, unit_id) = (avatarId, unitId);

    /// <summary>
    /// A missing team unit becomes avatar 0 with the empty unit id, so IsEmpty is true.
    /// </summary>
    public GameEventPlayerDeckUnit(TeamUnit? teamUnit)
        : this(teamUnit?.AvatarId ?? 0, teamUnit?.SubUnit?.Id ?? UnitConstants.EmptyUnitId) { }

    public bool IsEmpty => unit_id == UnitConstants.EmptyUnitId;
    /// <summary>
    /// Emptiness is tested before the cache; a found row is kept even if avatar_id changes later.
    /// </summary>
    public SubUnitAvatarData? SubUnitAvatar =>
        IsEmpty ? null : field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
    public SubUnitData? SubUnit => IsEmpty ? null : field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(unit_id);
    public UnitType UnitType => SubUnit?.UnitType ?? 0;
    public WeaponType WeaponType => SubUnit?.WeaponType ?? 0;
    public UnitElementType ElementType => SubUnit?.ElementType ?? 0;
    public AvatarRarity Rarity => SubUnitAvatar?.Rarity ?? 0;
    /// <summary>
    /// Kept from the first read, including the blank model made when there is no avatar row.
    /// </summary>
    public AvatarThumbnailModel ThumbnailModel => field ??= SubUnitAvatar is { } avatar ? new(avatar) : new();
}
