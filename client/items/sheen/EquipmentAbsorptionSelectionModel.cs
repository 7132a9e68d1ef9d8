namespace Korvane.Common.Equipment;

/// <summary>What sheen is taken from: one unit of an item, or a piece.</summary>
public sealed record AuraMaterial(ConsumableItem? Item = null, EquipmentEquipment? Equipment = null)
{
    public int PointsOf(Sheen sheen) => Equipment is null ? sheen.PointsOf(Item!) : sheen.PointsOf(Equipment);
}

/// <summary>The materials chosen for one absorption, and where they would take the piece.</summary>
public sealed class EquipmentAbsorptionSelectionModel(EquipmentEquipment destination)
{
    public const int RecycleMaxSelectionCount = 6;

    static readonly Sheen[] Sheens = [Sheen.Ace, Sheen.Legend];

    readonly List<AuraMaterial> materials = [];

    public IReadOnlyList<AuraMaterial> Materials => materials;
    public bool IsSelectionMax => materials.Count >= RecycleMaxSelectionCount;

    /// <summary>Every sheen that the piece has is full.</summary>
    public bool IsMaxAuraLevel => destination.IsAura && OwnSheens.All(sheen => sheen.LevelOf(destination) == sheen.MaxLevel);

    /// <summary>All chosen points count, as all chosen materials are used up.</summary>
    public bool WillWasteAuraLevelExp =>
        OwnSheens.Any(sheen => AddedPoints(sheen) > 0 && PointsAfter(sheen) > sheen.TotalPointsOf(sheen.MaxLevel));

    IEnumerable<Sheen> OwnSheens => Sheens.Where(sheen => sheen.LevelOf(destination) > 0);

    public int AddedPoints(Sheen sheen) => materials.Sum(material => material.PointsOf(sheen));

    /// <summary>Every sheen that it carries still has room.</summary>
    public bool IsSelectable(AuraMaterial material) =>
        Sheens.All(sheen => material.PointsOf(sheen) == 0 || sheen.LevelAt(PointsAfter(sheen)) < sheen.MaxLevel);

    /// <summary>All that the piece could take: items, the best first, and then pieces, the least first.</summary>
    public IEnumerable<AuraMaterial> Candidates() =>
    [
        .. EntityRepository.Get<ConsumableItemEntity>().Items.AbsorptionSelections(destination)
            .SelectMany(item => Enumerable.Repeat(new AuraMaterial(item), (int)Math.Min(item.Possession, RecycleMaxSelectionCount))),
        .. EntityRepository.Get<PlayerEquipmentEntity>().Equipments.AbsorptionSelectionsInInventoryExcept(destination)
            .Select(piece => new AuraMaterial(Equipment: piece)),
    ];

    public void UpdateSelection(IEnumerable<AuraMaterial> chosen)
    {
        materials.Clear();
        materials.AddRange(chosen);
    }

    /// <summary>Takes what is of use, and never a piece that is kept safe.</summary>
    public void DoAutoSelect()
    {
        materials.Clear();
        foreach (var candidate in IsMaxAuraLevel ? [] : Candidates().TakeWhile(_ => !IsSelectionMax))
        {
            if (candidate.Equipment is not { IsLocked: true } && IsSelectable(candidate))
                materials.Add(candidate);
        }
    }

    int PointsAfter(Sheen sheen) => sheen.PointsOf(destination) + AddedPoints(sheen);
}
