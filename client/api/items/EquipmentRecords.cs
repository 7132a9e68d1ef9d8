namespace Korvane.Network.Apis;

public partial class EquipmentAutoSaleInfo
{
    public EquipmentGradeType GradeType => (EquipmentGradeType)grade_type;

    public (EquipmentGradeType GradeType, bool IsAutoSale) ToValueTupple() => (GradeType, is_auto_sale);
}

public partial class EquipmentEquipmentFragment
{
    public EquipmentFragmentData? Fragment =>
        field ??= MasterDataManager.Current.EquipmentFragment.FirstOrDefaultWithErrorLog(equipment_fragment_id);
}
