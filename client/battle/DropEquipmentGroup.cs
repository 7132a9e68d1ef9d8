/*
 * Counts equal pieces of equipment under the first one, which supplies id, level and name;
 * CheckSame compares id and level, and AddEquipment adds without that check.
 */
namespace Korvane.Town.Battle;

public sealed class DropEquipmentGroup(EquipmentEquipment first)
{
    public int Id => first.equipment_id;
    public int Level => first.Level;
    public string Name => first.EquipmentData?.Name ?? "";
    public int Count => equipments.Count;

    readonly List<EquipmentEquipment> equipments = [first];

    public void AddEquipment(EquipmentEquipment equipment) => equipments.Add(equipment);

    public bool CheckSame(EquipmentEquipment equipment) => equipment.equipment_id == Id && equipment.Level == Level;
}
