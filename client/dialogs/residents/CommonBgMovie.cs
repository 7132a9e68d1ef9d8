namespace Pellox.Common;

/// <summary>Which movie runs behind which view.</summary>
public static class CommonBgMovie
{
    public const string HomeViewName = "TownHome";

    /// <summary>The home screen has none of its own: its living quay is far cheaper than a movie.</summary>
    public static IReadOnlyDictionary<string, string> SwitchViews { get; } = new Dictionary<string, string>
    {
        ["TutorialHome"] = "Movies/CommonBg/Home.usm",
    };

    /// <summary>The path is empty for a view without a movie. The game data may schedule one for the home screen.</summary>
    public static (string Path, bool HasEffect) For(string viewName) => viewName == HomeViewName && Scheduled() is { } row
        ? (row.MoviePath, row.EnabledEffect)
        : (SwitchViews.GetValueOrDefault(viewName, ""), true);

    static HomeSwitchScheduleData? Scheduled() => MasterDataManager.Current.HomeSwitchSchedule
        .Where(row => ServerDateTime.IsValidWithNotDefault(row.StartAt, row.EndAt) && row.LimitedRegion.IsEnabledRegion())
        .MaxBy(row => row.StartAt);
}
