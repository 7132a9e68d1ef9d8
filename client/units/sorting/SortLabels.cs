namespace Korvane.Town.Member;

/// <summary>The words that go with sorting units.</summary>
public static class SortLabels
{
    /// <summary>What stands under a portrait in a list that is sorted this way.</summary>
    public static string CaptionOf(IPlayerUnit unit, SortData sort) => (SortType)sort.SortType == SortType.TotalPower
        ? LocalizationText.Format("format_separator", unit.Character.total_battle_point)
        : unit.Avatar?.Name ?? "";

    /// <summary>A stored record can hold any number.</summary>
    public static IEnumerable<T> Unsupported<T>(int sortType)
    {
        Log.Error($"【MemberSortFilter】非対応のソート: {sortType}");
        return [];
    }
}
