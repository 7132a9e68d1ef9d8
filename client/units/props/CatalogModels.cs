namespace Korvane.Town.Member.Catalog;

/// <summary>One kind of prop in the Prop Book, at its first level.</summary>
public sealed class CatalogEquipmentDataModel(EquipmentData equipment)
{
    public EquipmentData Equipment => equipment;

    public EquipmentGradeType EquipmentGradeType { get; } =
        MasterDataManager.Current.EquipmentSet.FirstOrDefault(equipment.EquipmentSetId)?.GradeType ?? EquipmentGradeType.d_grade;

    public EquipmentLevelData? Level { get; } = MasterDataManager.Current.EquipmentLevel.FirstWith(row => row.EquipmentId, equipment.Id)
        ?? DataFault.Report<EquipmentLevelData>($"equipment id {equipment.Id} が存在しません");

    public int EquipmentLevel => Level?.EquipmentLevel ?? 0;

    /// <summary>1 to 4 for the grades that have a mark, and 0 for all others.</summary>
    public int GradeMark => EquipmentGradeType is >= EquipmentGradeType.r_grade and <= EquipmentGradeType.ur_grade
        ? EquipmentGradeType - EquipmentGradeType.r_grade + 1
        : 0;
}

/// <summary>One row of the Prop Book: a set, or the keepsakes of one performer.</summary>
/// <param name="Shelf">The button of the side menu that shows it, besides All, which is 0.</param>
public sealed record CatalogRowModel(string Title, int Shelf, CatalogEquipmentDataModel[] Equipments)
{
    public const int MaxEquipmentCellCount = 5;

    public int EquipmentSetId { get; init; }
    public SubUnitAvatarData? Owner { get; init; }

    static MasterDataManager Tables => MasterDataManager.Current;

    /// <summary>The latest first, then those without a date; among equals the finer first.</summary>
    public static CatalogRowModel[] Sets(bool isUnitExclusive) =>
    [
        .. from set in Tables.EquipmentSet
        let pieces = Tables.Equipment
            .Where(row => row.EquipmentSetId == set.Id && row.IsValid && row.IsUnitExclusive == isUnitExclusive)
            .Where(row => !row.HasExclusiveEffect())
            .OrderBy(row => row.EquipmentType).ThenBy(row => row.EquipableUnitType).ThenBy(row => row.Id)
            .Select(row => new CatalogEquipmentDataModel(row)).ToArray()
        where pieces.Length > 0
        orderby pieces.Max(piece => piece.Equipment.StartAt) descending, pieces[0].GradeMark descending
        select new CatalogRowModel(set.Name, pieces[0].GradeMark, pieces) { EquipmentSetId = set.Id },
    ];

    /// <summary>By the reading of their owners' names.</summary>
    public static CatalogRowModel[] Personal() =>
        [.. Keepsakes().OrderBy(row => row.Owner?.Character?.Phonetic ?? "", ReadingComparer.Instance)];

    static CatalogRowModel[] Keepsakes() =>
    [
        .. from row in Tables.EquipmentExclusiveEffect
        where row.TargetMainUnitType == 0
        group row.EquipmentId by row.TargetSubUnitId into ids
        let unit = Tables.SubUnit.FirstOrDefaultWithErrorLog(ids.Key)
        let pieces = PiecesOf(ids)
        where unit is { IsEnabledRegion: true } && unit.Avatars.Any(avatar => avatar.IsValid) && pieces.Length > 0
        orderby unit.UnitType
        select new CatalogRowModel(unit.Character?.Name ?? "", (int)pieces[0].Equipment.EquipableUnitType, pieces)
        {
            Owner = unit.Avatars.MinBy(avatar => avatar.Rarity),
        },
    ];

    static CatalogEquipmentDataModel[] PiecesOf(IEnumerable<int> equipmentIds) =>
    [
        .. equipmentIds.Distinct().Select(id => Tables.Equipment.FirstOrDefault(id)).OfType<EquipmentData>().Take(MaxEquipmentCellCount)
            .Select(row => new CatalogEquipmentDataModel(row)).OrderBy(piece => piece.EquipmentLevel).ThenBy(piece => piece.GradeMark),
    ];
}
