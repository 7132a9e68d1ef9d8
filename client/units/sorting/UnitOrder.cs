namespace Korvane.Town.Member;

public enum SortType { TotalPower, Get, Syllabary, Rarity }

/// <summary>
/// How one kind of unit list is ordered. Only the first key follows the player's direction; the ties are always broken alike.
/// </summary>
sealed record UnitOrder<T>(
    Func<T, long> Power, Func<T, AvatarRarity> Rarity, Func<T, int> UnitId, Func<T, DateTimeOffset> Acquired, Func<T, string> Phonetic)
{
    public bool IsNewestFirst { get; init; }

    /// <summary>As the first key rarities go by their names, and they break no tie between equal readings.</summary>
    public bool IsRarityText { get; init; }

    public IEnumerable<T> Sort(IEnumerable<T> models, SortData sort) => (SortType)sort.SortType switch
    {
        SortType.TotalPower =>
            ThenByAge(models.OrderBySortOrder(sort.IsAscending, Power).ThenByDescending(Rarity).ThenByDescending(UnitId)),
        SortType.Get => ThenByKind(models.OrderBySortOrder(sort.IsAscending, Acquired).ThenByDescending(Rarity)),
        SortType.Syllabary => ThenByAge(ThenByKind(ByReading(models, sort.IsAscending))),
        SortType.Rarity => ThenByAge(ThenByKind(ByRarity(models, sort.IsAscending))),
        _ => SortLabels.Unsupported<T>(sort.SortType),
    };

    IOrderedEnumerable<T> ByReading(IEnumerable<T> models, bool isAscending)
    {
        var ordered = models.OrderBySortOrder(isAscending, Phonetic, ReadingComparer.Instance);
        return IsRarityText ? ordered : ordered.ThenByDescending(Rarity);
    }

    IOrderedEnumerable<T> ByRarity(IEnumerable<T> models, bool isAscending) => IsRarityText
        ? models.OrderBySortOrder(isAscending, model => Rarity(model).ToString(), StringComparer.Ordinal)
        : models.OrderBySortOrder(isAscending, Rarity);

    IOrderedEnumerable<T> ThenByKind(IOrderedEnumerable<T> models) => models.ThenByDescending(UnitId).ThenByDescending(Power);

    IOrderedEnumerable<T> ThenByAge(IOrderedEnumerable<T> models) =>
        IsNewestFirst ? models.ThenByDescending(Acquired) : models.ThenBy(Acquired);
}
