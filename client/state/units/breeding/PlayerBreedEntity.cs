/*
 * Looks up breeding records by id and remembers whether a breeding is still open. Update adds or
 * replaces records, and PlayerUnitEntity calls RemoveUnits when units leave the player's
 * possession.
 */
namespace Korvane.Network.Entities;

public sealed class PlayerBreedEntity : Entity<PlayerBreedEntity>
{
    readonly Dictionary<int, UnitPlayerBreedSubUnit> records = [];

    public PlayerBreedEntity(UnitPlayerBreedSubUnit[] breedSubUnits, bool isBreeding)
    {
        Update(breedSubUnits);
        IsBreeding = isBreeding;
    }

    /// <summary>A breeding was left before its result was chosen.</summary>
    public bool IsBreeding { get; private set; }

    public UnitPlayerBreedSubUnit? GetPlayerBreedSubUnitOrNull(int playerSubUnitId) => records.GetValueOrDefault(playerSubUnitId);

    public void Update(UnitPlayerBreedSubUnit record) => records[record.id] = record;

    /// <summary>
    /// Applied in order, so the last of several records with one id wins.
    /// </summary>
    public void Update(UnitPlayerBreedSubUnit[] updated) => Array.ForEach(updated, Update);

    public void EnableBreeding() => IsBreeding = true;

    public void DisableBreeding() => IsBreeding = false;

    /// <summary>
    /// Ids without a record are ignored.
    /// </summary>
    public void RemoveUnits(int[] playerSubUnitIds) => Array.ForEach(playerSubUnitIds, id => records.Remove(id));
}
