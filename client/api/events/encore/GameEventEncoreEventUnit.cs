/*
 * Gives an encore event unit's raw fields a readable surface and resolves its avatar and wearable
 * unit from master data.
 */
namespace Korvane.Network.Apis;

public partial class GameEventEncoreEventUnit
{
    public int AvatarId => avatar_id;
    public int UnitId => unit_id;
    public int Breakthrough => breakthrough;
    /// <summary>
    /// Health of 0 or less counts as dead; 1 is still alive.
    /// </summary>
    public bool IsDead => hp < 1;
    /// <summary>
    /// The lookup result is kept after the first hit, so a later change of avatar_id isn't seen; a
    /// null result is looked up again on the next read.
    /// </summary>
    public IAvatar? Avatar => field ??= MasterDataManager.Current.SubUnitAvatar.FirstOrDefaultWithErrorLog(avatar_id);
    public IUnit? WearableUnit => field ??= MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(unit_id);
    /// <summary>
    /// Comes from the player's own sub unit with the same unit_id, and is the default date when the
    /// player has none or no unit entity is loaded.
    /// </summary>
    public DateTimeOffset InsertedAt =>
        EntityRepository.Get<PlayerUnitEntity>()?.SubUnits.FirstWith(own => own.character.unit_id, unit_id)?.character.InsertedAt
            ?? default;
}
