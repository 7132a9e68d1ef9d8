using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>Which of the announcements of a season and a week the player has closed.</summary>
public static class GvgFirstLooks
{
    // The game data uses the same ids for every new round of seasons, so a season is known by the number of its first day.
    static int ThisSeason => DayNumber(War.CurrentSeason?.StartAt);

    /// <summary>The first day of the season that follows the one whose result is out.</summary>
    static int AfterResult => War.TourStatusType == GvgTourStatusType.keep_result ? DayNumber(War.CurrentSeason?.EndAt) + 1 : ThisSeason;

    static GvgLastSeasonResultFirstLook Result => new() { seasonId = AfterResult, guildId = (int)OwnGuildId };

    static GvgClassAnnouncementFirstLook Class =>
        new() { seasonId = ThisSeason, weekNumber = War.CurrentWeekNumber, guildId = (int)OwnGuildId };

    static GvgRecommendMemberFirstLook Members => new() { seasonId = ThisSeason, weekNumber = War.CurrentWeekNumber };

    /// <summary>The views that are still to be shown, in their order.</summary>
    public static IEnumerable<string> Due()
    {
        if (War.PreviousSeasonRanking.IsValid && IsNew(PlayerPrefsKeys.GvgLastSeasonResultFirstLook, Result))
            yield return "TownGvgSeasonResultAnnouncement";
        if (War.TourStatusType == GvgTourStatusType.keep_result)
            yield break;
        if (Settings.GetInt(PlayerPrefsKeys.GvgSeasonMusicFirstLook) != ThisSeason)
            yield return "TownGvgSeasonMusic";
        if (War.CurrentWeekRanking.IsValid && IsNew(PlayerPrefsKeys.GvgClassAnnouncementFirstLook, Class))
            yield return "TownGvgClassAnnouncement";
        if (IsNew(PlayerPrefsKeys.GvgRecommendMemberFirstLook, Members))
            yield return "TownGvgBonusCharacterDialog";
    }

    public static void SawSeasonResult() => PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.GvgLastSeasonResultFirstLook, Result);

    public static void SawSeasonMusic() => Settings.SetInt(PlayerPrefsKeys.GvgSeasonMusicFirstLook, ThisSeason);

    public static void SawClass() => PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.GvgClassAnnouncementFirstLook, Class);

    public static void SawBonusCharacters() => PlayerPrefsJson.SetPrefs(PlayerPrefsKeys.GvgRecommendMemberFirstLook, Members);

    static int DayNumber(DateTimeOffset? moment) => moment is { } known ? DateOnly.FromDateTime(GameDay.Of(known)).DayNumber : 0;

    static bool IsNew<T>(string key, T look) where T : class => !look.Equals(PlayerPrefsJson.GetPrefs<T>(key));

    sealed record GvgLastSeasonResultFirstLook
    {
        public int seasonId;
        public int guildId;
    }

    sealed record GvgClassAnnouncementFirstLook
    {
        public int seasonId;
        public int weekNumber;
        public int guildId;
    }

    sealed record GvgRecommendMemberFirstLook
    {
        public int seasonId;
        public int weekNumber;
    }
}
