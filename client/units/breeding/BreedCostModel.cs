namespace Korvane.Town.Breed;

/// <summary>Which of the player's items pay for a breeding, in which order, and how much of each.</summary>
public sealed class BreedCostModel
{
    readonly long cost;
    readonly Func<ItemType, int, long> possessionOf;
    readonly BreedCostItemSettingData? unitOnlyCostItemSetting;
    readonly BreedCostItemSettingData[] costItemSettings;

    /// <param name="possessionOf">By default, what the client knows the player to hold.</param>
    public BreedCostModel(int subUnitId, long cost, Func<ItemType, int, long>? possessionOf = null)
    {
        var settings = MasterDataManager.Current.BreedCostItemSetting;
        (this.cost, this.possessionOf) = (cost, possessionOf ?? ItemTypeExtensions.ToPossession);
        unitOnlyCostItemSetting = settings.FirstWith(row => row.SubUnitId, subUnitId);
        costItemSettings = settings.AllWith(row => row.SubUnitId, 0);
        UpdateConsumeItems();
    }

    public ItemEntity[] ConsumeItemEntities { get; private set; } = [];
    public bool HasUnitOnlyCostItem => unitOnlyCostItemSetting is { } own && IsPossession(own);

    IEnumerable<BreedCostItemSettingData> WalletSettings =>
        HasUnitOnlyCostItem ? costItemSettings.Prepend(unitOnlyCostItemSetting!) : costItemSettings;

    /// <summary>Later breedings cost more; beyond the table, what its last row says.</summary>
    public static int CostAt(int breedLevel)
    {
        var (rows, count) = (MasterDataManager.Current.BreedCost, breedLevel - 1);
        var covering = Array.Find(rows, row => row.StartBreedCount <= count && count <= row.EndBreedCount);
        return (covering ?? rows.MaxBy(row => row.StartBreedCount))?.ItemQuantity ?? 0;
    }

    public void UpdateConsumeItems()
    {
        List<ItemEntity> items = [];
        var remaining = cost;
        foreach (var setting in ToListUsableCostItemSettings().TakeWhile(_ => remaining > 0))
        {
            var take = Math.Min(remaining, Held(setting));
            items.Add(new() { type = (int)setting.CostItemType, id = setting.CostItemId, quantity = take });
            remaining -= take;
        }
        ConsumeItemEntities = [.. items];
    }

    public bool IsShortage() => ConsumeItemEntities.Sum(item => item.quantity) < cost;

    /// <summary>What is spent first stands last.</summary>
    public WalletItem[] ToWalletItems() =>
        [.. WalletSettings.OrderByDescending(setting => setting.UseOrder)
            .Select(setting => new WalletItem(setting.CostItemType, setting.CostItemId))];

    // With nothing in hand, the currency that could be bought is named all the same.
    IEnumerable<BreedCostItemSettingData> ToListUsableCostItemSettings() => WalletSettings.Any(IsPossession)
        ? WalletSettings.Where(IsPossession).OrderBy(setting => setting.UseOrder)
        : costItemSettings.Where(setting => setting.CostItemType.IsHime()).Take(1);

    bool IsPossession(BreedCostItemSettingData setting) => Held(setting) > 0;

    long Held(BreedCostItemSettingData setting) => possessionOf(setting.CostItemType, setting.CostItemId);
}
