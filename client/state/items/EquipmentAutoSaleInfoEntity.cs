namespace Korvane.Network.Entities;

/// <summary>The grades of equipment that are sold as soon as they drop.</summary>
public sealed class EquipmentAutoSaleInfoEntity(EquipmentAutoSaleInfo[] infos) : Entity<EquipmentAutoSaleInfoEntity>
{
    readonly List<EquipmentAutoSaleInfo> autoSaleInfos = [.. infos];

    public IReadOnlyList<EquipmentAutoSaleInfo> AutoSaleInfos => autoSaleInfos;

    public bool IsAutoSale(EquipmentGradeType grade) => autoSaleInfos.Exists(info => info.GradeType == grade && info.is_auto_sale);

    public void Update(EquipmentAutoSaleInfo updatedInfo) => autoSaleInfos.ReplaceOrAdd(updatedInfo, info => info.grade_type);
}
