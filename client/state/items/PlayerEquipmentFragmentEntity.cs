namespace Korvane.Network.Entities;

public sealed class PlayerEquipmentFragmentEntity : Entity<PlayerEquipmentFragmentEntity>
{
    readonly OrderedDictionary<int, EquipmentEquipmentFragment> fragments = [];

    public PlayerEquipmentFragmentEntity(EquipmentEquipmentFragment[] records)
    {
        foreach (var record in records)
            fragments[record.equipment_fragment_id] = record;
    }

    /// <summary>A snapshot, because asking for a fragment adds it.</summary>
    public IReadOnlyList<EquipmentEquipmentFragment> EquipmentFragments => [.. fragments.Values];

    /// <summary>A fragment that the player never held comes with a quantity of 0.</summary>
    public EquipmentEquipmentFragment Get(int fragmentId) =>
        fragments.TryGetValue(fragmentId, out var held) ? held : fragments[fragmentId] = new() { equipment_fragment_id = fragmentId };

    public void Update(int fragmentId, int totalQuantity)
    {
        Get(fragmentId).quantity = totalQuantity;
        Broker.Default.Publish<IUpdatePlayerEquipmentFragmentMessage>(new UpdatePlayerEquipmentFragmentMessage(fragmentId));
    }
}
