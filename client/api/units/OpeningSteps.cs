/*
 * Finishes the two answers that bring a new unit or a new avatar, and shows both to the
 * presentation through IOpenUnitAvatarResponse. Each handler stores items, the unit and the hot
 * deals before it publishes its messages.
 */
namespace Korvane.Network.Apis;

/// <summary>An answer that brings a new unit or a new avatar, as its presentation reads it.</summary>
public interface IOpenUnitAvatarResponse
{
    ItemConvertedItem[] ConvertedItems { get; }
    ItemUpdatedItem[] UpdatedItems { get; }
    UnitPlayerSubUnit UpdatedUnit { get; }
    bool IsHotdeal { get; }
}

public partial class UnitOpenUnitResponse : IOpenUnitAvatarResponse
{
    public ItemConvertedItem[] ConvertedItems => converted_items;
    public ItemUpdatedItem[] UpdatedItems => updated_items;
    public UnitPlayerSubUnit UpdatedUnit => updated_unit;
    /// <summary>
    /// True when the answer brought at least one hot deal. The handler suppresses the deals when it
    /// stores them, so this flag is how the presentation can learn of them.
    /// </summary>
    public bool IsHotdeal => hotdeals.Length > 0;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        // Marks the kind of unit as opened, so it passes unit_id and not the owned id.
        EntityRepository.Get<PlayerSubUnitFragmentEntity>()?.SetOpened(updated_unit.character.unit_id);
        updated_unit.ToUpdateEntity();
        sub_unit_missions.ToUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        // Comes after the unit and its missions are stored, so that listeners can look up the new
        // unit.
        Broker.Default.Publish(new UnitOpenedMessage());
        achieved_missions.ToInstantMissionEntity();
    }
}

public partial class UnitAvatarUpgradeResponse : IOpenUnitAvatarResponse
{
    public ItemConvertedItem[] ConvertedItems => converted_items;
    public ItemUpdatedItem[] UpdatedItems => updated_items;
    public UnitPlayerSubUnit UpdatedUnit => updated_unit;
    public bool IsHotdeal => hotdeals.Length > 0;

    public override void OnFinishResponse()
    {
        updated_items.ToItemsUpdateEntity();
        updated_unit.ToUpdateEntity();
        hotdeals.ToHotdealEntity(isSuppress: true);
        achieved_missions.ToInstantMissionEntity();
        // Two messages go out: the general one for listeners of any unit change, then the one for
        // avatar upgrades alone.
        Broker.Default.Publish(new UpdatedUnitMessage(IsAfterResponseUnitList: false));
        Broker.Default.Publish(new UnitAvatarUpgradedMessage());
    }
}
