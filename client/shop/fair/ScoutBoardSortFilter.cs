/*
 * Translates the filter sheet's stored choices and the sort setting into the types the marketplace
 * search takes. GetMarketplaceFilter reads each category through Chosen, which finds it by its
 * number in FilterType, and takes the level range from the record in the filter's Optional value.
 * GetMarketplaceSortType reduces a sort and its direction to one value. No state is kept between
 * calls.
 */
namespace Korvane.Town.Scout;

/// <summary>
/// The request carries these as numbers, so their values must not shift.
/// </summary>
public enum GenesisFilterType { Both = 1, Only, Except }

/// <summary>The range of Duet levels, as the filter's record keeps it.</summary>
public sealed class BreedLevelFilterInfo
{
    public const int Lowest = 1, Highest = 999;

    public int minLevel = Lowest;
    public int maxLevel = Highest;

    /// <summary>
    /// Without a readable record the range is the full one, 1 to 999.
    /// </summary>
    public static BreedLevelFilterInfo Of(FilterData filter) =>
        RecordJson.Wire.ReadOrDefault<BreedLevelFilterInfo>(filter.Optional) ?? new();
}

/// <summary>Turns the board's stored choices into what the search asks for.</summary>
public static class ScoutBoardSortFilter
{
    /// <summary>
    /// Stored sort settings are cast to this, so reordering the names would change what a saved
    /// choice means.
    /// </summary>
    public enum SortType { Price, Listing, Syllabary }

    /// <summary>In the order of the filter sheet's categories.</summary>
    public enum FilterType { Genesis, EarnLv, ElementType, WeaponType, Rarity, TalentType, BreedLv, Currency }

    /// <summary>
    /// Numbered apart from GenesisFilterType: the Genesis box is 1 here but goes out as Only, which
    /// is 2.
    /// </summary>
    enum GenesisFilterCheckBox { Genesis = 1, Other }

    public static int[] Chosen(FilterData filter, FilterType type) =>
        filter.Infos.Find(info => info.CategoryIndex == (int)type)?.EnableFilters ?? [];

    public static MarketplaceFilter GetMarketplaceFilter(FilterData filter)
    {
        // The stored range counts only while the category has something ticked. A leftover 5 to 20
        // with nothing ticked still searches 1 to 999.
        var range = Chosen(filter, FilterType.BreedLv) is [] ? new() : BreedLevelFilterInfo.Of(filter);
        // One genesis box alone narrows the search; none or both mean Both. Currency choices are
        // ids of rate rows, and ids without a row are dropped.
        return new()
        {
            genesis_filter_type = (int)(Chosen(filter, FilterType.Genesis) switch
            {
                [(int)GenesisFilterCheckBox.Genesis] => GenesisFilterType.Only,
                [(int)GenesisFilterCheckBox.Other] => GenesisFilterType.Except,
                _ => GenesisFilterType.Both,
            }),
            earn_levels = Chosen(filter, FilterType.EarnLv),
            element_types = Chosen(filter, FilterType.ElementType),
            weapon_types = Chosen(filter, FilterType.WeaponType),
            rarities = Chosen(filter, FilterType.Rarity),
            talent_types = Chosen(filter, FilterType.TalentType),
            breed_level = new() { min = range.minLevel, max = range.maxLevel },
            sell_price_item_types = [.. Chosen(filter, FilterType.Currency)
                .Select(id => MasterDataManager.Current.MarketplaceRate.FirstOrDefault(id)).OfType<MarketplaceRateData>()
                .Select(rate => (int)rate.SellPriceItemType)],
        };
    }

    /// <summary>
    /// Listing in descending order has no arm of its own: it shares the last one with any unknown
    /// sort value.
    /// </summary>
    public static MarketplaceSortType GetMarketplaceSortType(SortData sort) => ((SortType)sort.SortType, sort.IsAscending) switch
    {
        (SortType.Price, true) => MarketplaceSortType.price_asc,
        (SortType.Price, false) => MarketplaceSortType.price_desc,
        (SortType.Listing, true) => MarketplaceSortType.listed_at_asc,
        (SortType.Syllabary, true) => MarketplaceSortType.name_asc,
        (SortType.Syllabary, false) => MarketplaceSortType.name_desc,
        _ => MarketplaceSortType.listed_at_desc,
    };
}
