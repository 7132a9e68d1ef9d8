namespace Korvane.Network.Apis;

public static class EquipmentEquipmentExtensions
{
    static PlayerEquipmentEntity? EquipmentEntity => EntityRepository.Get<PlayerEquipmentEntity>();

    public static void AddToEntity(this EquipmentEquipment addedEquipment) => EquipmentEntity?.AddEquipment(addedEquipment);

    public static void AddToEntity(this EquipmentEquipment[] insertedEquipments) => EquipmentEntity?.AddEquipments(insertedEquipments);

    public static void UpdateEntity(this EquipmentEquipment updatedEquipment, object? sender) =>
        EquipmentEntity?.Update(updatedEquipment, sender);

    public static void UpdateEntity(this EquipmentEquipment[] updatedEquipments, object? sender) =>
        EquipmentEntity?.UpdateEquipments(updatedEquipments, sender);

    public static void RemoveEquipmentsFromEntity(this int[] deletedPlayerEquipmentIds) =>
        EquipmentEntity?.Remove(deletedPlayerEquipmentIds);

    public static EquipmentType[] ToEquipmentTypes(this int[] slots) => Array.ConvertAll(slots, slot => (EquipmentType)slot);

    /// <summary>The start of a reward list, to which items can be added.</summary>
    public static Combiner<CommonItemListContent> ToCommonItemListContents(this IEnumerable<EquipmentEquipment> equipments) =>
        new(equipments.ToCommonItemListContent());

    public static IEnumerable<CommonItemListContent> ToCommonItemListContent(this IEnumerable<EquipmentEquipment> equipments) => equipments
        .Where(piece => piece.player_equipment_id != EquipmentConstants.EmptyEquipmentPlayerId)
        .Select(piece => piece.ToCommonItemListContent());

    public static int GetEquipmentSetCount(this IEnumerable<EquipmentEquipment> equipments, int equipmentSetId) =>
        equipments.Count(piece => piece.EquipmentSetId == equipmentSetId);

    public static int GetMainUnitPersonalEquipmentId(this IEnumerable<EquipmentEquipment> equipments, UnitType unitType) =>
        equipments.GetPersonalEquipmentId(PersonalEquipmentIds(row => row.TargetMainUnitType == unitType));

    public static int GetSubUnitPersonalEquipmentId(this IEnumerable<EquipmentEquipment> equipments, int unitId) =>
        equipments.GetPersonalEquipmentId(PersonalEquipmentIds(row => row.TargetSubUnitId == unitId));

    /// <summary>The first personal piece among these, else the first there is, else 0.</summary>
    public static int GetPersonalEquipmentId(this IEnumerable<EquipmentEquipment> equipments, int[] personalEquipments) =>
        equipments.Select(piece => piece.equipment_id).Where(personalEquipments.Contains).Concat(personalEquipments).FirstOrDefault();

    static int[] PersonalEquipmentIds(Func<EquipmentExclusiveEffectData, bool> isMeant) =>
        [.. MasterDataManager.Current.EquipmentExclusiveEffect.Where(isMeant).Select(row => row.EquipmentId)];

    public sealed class Combiner<T>(IEnumerable<T> contents)
    {
        public List<T> Contents { get; } = [.. contents];

        public Combiner<T> With(IEnumerable<T> more)
        {
            Contents.AddRange(more);
            return this;
        }
    }
}
