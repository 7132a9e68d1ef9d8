namespace Korvane.Tutorial;

/// <summary>Who and what the first day brings.</summary>
public static class TutorialUtility
{
    public const int StartEquipmentIndex = 1;

    /// <summary>The stubs of those who join in the course of the day. Whoever has the set number 0 is there from the start.</summary>
    public static InitialItemsData[] Joiners => [.. Fragments.Where(row => row.SetNumber > 0)];

    /// <summary>The first of the stage's cast.</summary>
    public static TeamUnit FrontUnit => EntityRepository.Get<DeckEntity>().ProduceDeck!.SubUnits[0];

    public static TeamUnitEquipment FrontWeapon => FrontUnit.GetEquipment(StartEquipmentIndex)!;

    public static ProduceStageData FirstStage => MasterDataManager.Current.ProduceStage.MinBy(stage => stage.Order)!;

    static IEnumerable<InitialItemsData> Fragments =>
        MasterDataManager.Current.InitialItems.Where(row => row.ItemType == ItemType.sub_unit_fragment).OrderBy(row => row.SetNumber);

    public static SubUnitData? GetFirstUnit() =>
        MasterDataManager.Current.SubUnit.FirstOrDefaultWithErrorLog(Fragments.FirstOrDefault()?.ItemId ?? 0);

    /// <summary>The one that the first performer is to be given.</summary>
    public static EquipmentEquipment FirstWeaponAmong(IEnumerable<EquipmentEquipment> pieces) =>
        pieces.First(piece => piece.IsEquipable(FrontWeapon.EquipableUnitType, FrontWeapon.EquipmentType, 0, StartEquipmentIndex, 0));

    public static int InitialIdOf(ItemType type) =>
        MasterDataManager.Current.InitialItems.RequiredWith(row => row.ItemType, type)?.ItemId ?? 0;
}
