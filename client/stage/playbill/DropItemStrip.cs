namespace Korvane.Town.Produce;

/// <summary>What a stage may drop, with one symbol at the end for all its equipment.</summary>
public sealed class DropItemStrip : Component
{
    [Below, Prototype] public DropItemThumbnail prototype = null!;

    ComponentPool? pool;

    public void Setup(
        IEnumerable<ProduceStageBase.ItemInfo> items, ProduceEquipmentThumbnailSettingData? equipment, bool isInteractable = true)
    {
        (pool ??= new(prototype)).ReturnAll();
        foreach (var item in items)
            pool.Get<DropItemThumbnail>().Setup(item.ItemType, item.ItemId, item.RarityType, isInteractable);
        if (equipment is not null)
            pool.Get<DropItemThumbnail>().Setup(equipment, isInteractable);
    }
}
