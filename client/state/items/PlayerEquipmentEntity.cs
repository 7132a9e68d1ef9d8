/*
 * Keeps the player's pieces by their player equipment id, together with the inventory limit and
 * the ids that are locked. Additions and updates both end in Store, which stamps the lock on the
 * piece before keeping it. Each public change then publishes messages, so that views and badges
 * can read the new state.
 */
namespace Korvane.Network.Entities;

/// <summary>Every piece the player owns, worn or not, in the order they came.</summary>
public sealed class PlayerEquipmentEntity : Entity<PlayerEquipmentEntity>
{
    /// <summary>
    /// Replacing a piece under its id keeps its place in the order.
    /// </summary>
    readonly OrderedDictionary<int, EquipmentEquipment> equipments = [];
    /// <summary>
    /// Kept apart from the pieces, so that a lock outlives the replacement of its piece by a newer
    /// record.
    /// </summary>
    readonly HashSet<int> lockedIds;

    public PlayerEquipmentEntity(EquipmentEquipment[] pieces, int maxEquipmentCount, int addedCount, int[] lockedPlayerEquipmentIds)
    {
        (MaxEquipmentCount, AddedMaxEquipmentCount, lockedIds) = (maxEquipmentCount, addedCount, [.. lockedPlayerEquipmentIds]);
        // Has to follow the assignment above, because Store reads the locked ids.
        AddEquipments(pieces);
    }

    public IReadOnlyList<EquipmentEquipment> Equipments => equipments.Values;
    public int MaxEquipmentCount { get; private set; }
    public int AddedMaxEquipmentCount { get; private set; }

    /// <summary>Worn pieces take no room.</summary>
    public int InventoryCount => Equipments.Count(piece => !piece.IsEquipped);
    /// <summary>
    /// Goes below 0 when the inventory is overfull: a limit of 100 with 103 unworn pieces gives -3,
    /// which is why the test for full is &lt;= 0.
    /// </summary>
    public int FreeInventoryCount => MaxEquipmentCount - InventoryCount;

    public bool IsInventoryCapacityFull => FreeInventoryCount <= 0;

    public bool IsBadgeOn() => IsInventoryCapacityFull;

    public bool IsLocked(int playerEquipmentId) => lockedIds.Contains(playerEquipmentId);

    /// <summary>
    /// An unknown id is reported as a data fault, and callers here go on without the piece.
    /// </summary>
    public EquipmentEquipment? Get(int playerEquipmentId) =>
        equipments.GetValueOrDefault(playerEquipmentId)
        ?? DataFault.Report<EquipmentEquipment>($"所持していない装備のplayerEquipmentId({playerEquipmentId})が指定されました");

    /// <summary>The pieces that a unit wears.</summary>
    public EquipmentEquipment[] Find(int playerSubUnitId) => Equipments.AllWith(piece => piece.player_sub_unit_id, playerSubUnitId);

    /// <summary>
    /// The empty unit is answered without a search through the pieces.
    /// </summary>
    public int CountSetEquipments(int unitId, int equipmentSetId) =>
        unitId == UnitConstants.EmptyUnitId ? EquipmentConstants.EmptyEquipmentCount : Find(unitId).GetEquipmentSetCount(equipmentSetId);

    public void AddEquipment(EquipmentEquipment piece) => AddEquipments([piece]);

    /// <summary>A piece that is held already is replaced, so an answer that comes twice adds nothing twice.</summary>
    public void AddEquipments(EquipmentEquipment[] pieces)
    {
        // Records with the empty id stand for no piece and must not take a place in the
        // dictionary.
        var added = Array.FindAll(pieces, piece => piece.player_equipment_id != EquipmentConstants.EmptyEquipmentPlayerId);
        Array.ForEach(added, Store);
        // The add message needs at least one real piece, while the badge message below goes out
        // even for an empty list.
        if (added.Length > 0)
            Broker.Default.Publish<IAddPlayerEquipmentMessage>(new AddPlayerEquipmentMessage());
        Broker.Default.Publish(new UpdateEquipmentBadge());
    }

    /// <summary>
    /// Replaces a piece that is held and never adds one: the empty id is passed over in silence, an
    /// unknown one is logged.
    /// </summary>
    public void Update(EquipmentEquipment piece, object? sender)
    {
        if (piece.player_equipment_id == EquipmentConstants.EmptyEquipmentPlayerId)
            return;
        // The old record is fetched before Store overwrites it, because the message hands over
        // both.
        if (!equipments.TryGetValue(piece.player_equipment_id, out var before))
        {
            Log.Error($"所持していない装備のplayerEquipmentId({piece.player_equipment_id})をUpdateしようとしました");
            return;
        }
        Store(piece);
        Broker.Default.Publish<IUpdatePlayerEquipmentMessage>(new UpdatePlayerEquipmentMessage(sender, before, piece));
        Broker.Default.Publish(new UpdateEquipmentBadge());
    }

    public void UpdateEquipments(EquipmentEquipment[] pieces, object? sender)
    {
        foreach (var piece in pieces)
            Update(piece, sender);
        // Each successful update has already sent this; the last one also covers a list in which
        // nothing was updated.
        Broker.Default.Publish(new UpdateEquipmentBadge());
    }

    public void UpdateLock(int playerEquipmentId, bool isLock)
    {
        if (Get(playerEquipmentId) is not { } piece)
            return;
        // The flag on the piece and the set of ids have to change together, or the next Store
        // would bring back the old lock.
        piece.IsLocked = isLock;
        if (isLock)
            lockedIds.Add(playerEquipmentId);
        else
            lockedIds.Remove(playerEquipmentId);
        Broker.Default.Publish(new UpdateLockEquipmentMessage());
    }

    public void UpdateMaxCount(int maxCount, int addedCount)
    {
        (MaxEquipmentCount, AddedMaxEquipmentCount) = (maxCount, addedCount);
        Broker.Default.Publish(new UpdatePlayerEquipmentMaxCount());
        Broker.Default.Publish(new UpdateEquipmentBadge());
    }

    public void Remove(int[] playerEquipmentIds)
    {
        // The filter runs just before each removal, so an id given twice is removed once and
        // reported as unknown the second time.
        foreach (var id in playerEquipmentIds.Where(id => Get(id) is not null))
            equipments.Remove(id);
        Broker.Default.Publish(new UpdateEquipmentBadge());
        // Carries the ids as they were passed in, including those that were not held.
        Broker.Default.Publish<IRemovePlayerEquipmentMultipleMessage>(new RemovePlayerEquipmentMultipleMessage(playerEquipmentIds));
    }

    /// <summary>Puts worn pieces back into the inventory.</summary>
    public void RemoveEquipmentsFromUnit(int[] playerEquipmentIds)
    {
        foreach (var id in playerEquipmentIds)
            Get(id)?.RemoveFromUnit();
        Broker.Default.Publish(new RemoveEquipmentsFromUnit());
    }

    /// <summary>
    /// Empties the pieces alone; the limits and the locked ids stay, and no message is sent.
    /// </summary>
    public override void Clear() => equipments.Clear();

    void Store(EquipmentEquipment piece)
    {
        // Overrides whatever lock flag the incoming record carries.
        piece.IsLocked = IsLocked(piece.player_equipment_id);
        equipments[piece.player_equipment_id] = piece;
    }
}
