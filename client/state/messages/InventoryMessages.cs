/*
 * Tells subscribers that the player's equipment, consumables or equipment fragments have changed.
 * Each interface has one record that implements it, so a subscriber sees just the values it may
 * read. The equipment update carries the state on both sides of the change; the removals and the
 * other updates carry ids, and the addition carries nothing, so its subscribers must look up the
 * new item themselves.
 */
namespace Pellox.Common.Messages;

// These are published under their interfaces, so that is what to subscribe to.
public interface IAddPlayerEquipmentMessage;

public interface IUpdatePlayerEquipmentMessage
{
    object? Sender { get; }
    EquipmentEquipment Before { get; }
    EquipmentEquipment After { get; }
    int UpdatedPlayerEquipmentId { get; }
}

public interface IRemovePlayerEquipmentMessage
{
    int RemovedPlayerEquipmentId { get; }
}

public interface IRemovePlayerEquipmentMultipleMessage
{
    int[] RemovedPlayerEquipmentIds { get; }
}

public interface IUpdatePlayerConsumableItemMessage
{
    int UpdatedItemId { get; }
}

public interface IUpdatePlayerEquipmentFragmentMessage
{
    int UpdatedPlayerEquipmentFragmentId { get; }
}

public sealed record AddPlayerEquipmentMessage : IAddPlayerEquipmentMessage;

public sealed record UpdatePlayerEquipmentMessage(object? Sender, EquipmentEquipment Before, EquipmentEquipment After)
    : IUpdatePlayerEquipmentMessage
{
    /// <summary>
    /// Taken from After alone, so After must not be null, and Before is not checked for the same
    /// id.
    /// </summary>
    public int UpdatedPlayerEquipmentId => After.player_equipment_id;
}

public sealed record RemovePlayerEquipmentMessage(int RemovedPlayerEquipmentId) : IRemovePlayerEquipmentMessage;

public sealed record RemovePlayerEquipmentMultipleMessage(int[] RemovedPlayerEquipmentIds) : IRemovePlayerEquipmentMultipleMessage;
public sealed record UpdatePlayerConsumableItemMessage(int UpdatedItemId) : IUpdatePlayerConsumableItemMessage;
public sealed record UpdatePlayerEquipmentFragmentMessage(int UpdatedPlayerEquipmentFragmentId) : IUpdatePlayerEquipmentFragmentMessage;
