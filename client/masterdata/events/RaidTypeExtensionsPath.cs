/*
 * Builds the asset paths of event banners and backgrounds in the current language. Most kinds need
 * only the id, but a ranking event's image follows its stage through PathOfStage, and a regular
 * raid's background can come from its dated setting through CurrentSchedule.
 */
using System.Runtime.CompilerServices;

namespace MasterData;

public static class RaidTypeExtensionsPath
{
    public static string LanguageSuffix => ResourcePaths.LanguageSuffix;

    public static string GetBannerRawAssetsPath(this RaidType type, int raidId) => type == RaidType.ranking_event
        ? PathOfStage(raidId, PathType.GameEventBanner1st, PathType.GameEventBannerHalf, PathType.GameEventBanner2nd)
        : ResourcePaths.Format(PathType.GameEventBanner, raidId, LanguageSuffix);

    /// <summary>
    /// A regular raid with no started setting, or one whose resource id is empty, falls through to
    /// the general background.
    /// </summary>
    public static string GetBackgroundImageRawAssetsPath(this RaidType type, int raidId) => type switch
    {
        RaidType.ranking_event => PathOfStage(raidId, PathType.GameEventBg1st, PathType.GameEventBgHalf, PathType.GameEventBg2nd),
        RaidType.regular_raid when CurrentSchedule(raidId) is { BgResourceId: not "" } schedule =>
            ResourcePaths.Format(PathType.GameEventBgBonus, schedule.BgResourceId, LanguageSuffix),
        _ => ResourcePaths.Format(PathType.GameEventBg, raidId, LanguageSuffix),
    };

    /// <summary>
    /// Null for a ranking event without a current term; another kind is reported as misuse.
    /// </summary>
    public static RaidRankingEventTermData? QualifyingOrFinalTerm(this RaidType type, int raidId) => type == RaidType.ranking_event
        ? type.ToGameEvent(raidId).AsRankingEvent()?.FindCurrentTerm()
        : DataFault.Report<RaidRankingEventTermData>("FindRankingEventTermFromNowはranking_eventに対して使用できます。");

    /// <summary>
    /// Sorted by start, so the last row that has begun wins: with starts on days 1, 10 and 20, day
    /// 15 gives the row of day 10.
    /// </summary>
    static RaidRegularQuestScheduleSettingData? CurrentSchedule(int raidId) => MasterDataManager.Current.RaidRegularQuestScheduleSetting
        .OrderBy(row => row.StartAt)
        .LastOrDefault(row => row.RegularRaidId == raidId && ServerDateTime.IsValidStartAt(row.StartAt));

    /// <summary>
    /// The compiler fills in caller with the name of the calling method, so the report names the
    /// banner or the background lookup.
    /// </summary>
    static string PathOfStage(int raidId, PathType qualifying, PathType between, PathType final, [CallerMemberName] string caller = "")
    {
        // Stays null when the event is missing or its zone is not listed, which leads to the
        // report below.
        PathType? path = RaidType.ranking_event.ToGameEvent(raidId).AsRankingEvent()?.OfCurrentRankingEventZone() switch
        {
            RaidRankingEventZoneType.BeforeQualifyingTerm or RaidRankingEventZoneType.QualifyingTerm => qualifying,
            RaidRankingEventZoneType.AfterQualifyingTerm => between,
            RaidRankingEventZoneType.FinalTerm or RaidRankingEventZoneType.AfterFinalTerm => final,
            _ => null,
        };
        return path is null
            ? DataFault.ReportText($"{caller}で RaidType:{RaidType.ranking_event}が未対応です。")
            : ResourcePaths.Format(path.Value, raidId, LanguageSuffix);
    }
}
