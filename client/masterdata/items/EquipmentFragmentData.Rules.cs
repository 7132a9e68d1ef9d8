/*
 * Tells whether a fragment can be exchanged by looking for a row of its exchange group.
 */
namespace MasterData;

public sealed partial class EquipmentFragmentData
{
    /// <summary>
    /// Keeps a found row; a miss stays null and is searched again on the next read.
    /// </summary>
    public EquipmentFragmentExchangeGroupData? ExchangeGroup =>
        field ??= Tables.EquipmentFragmentExchangeGroup.FirstWith(row => row.ExchangeGroupId, ExchangeGroupId);

    public bool CanExchange => ExchangeGroup is not null;
}
