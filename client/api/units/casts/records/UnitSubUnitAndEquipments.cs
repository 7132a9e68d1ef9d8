/*
 * Combines a unit, its equipment and its position in the deck.
 */
namespace Korvane.Network.Apis;

public sealed partial class UnitSubUnitAndEquipments
{
    public EquipmentEquipment[] equipments = [];
    public int position;
    public UnitPlayerSubUnit unit = new();
}
