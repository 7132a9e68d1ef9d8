using Korvane.Town.Live.GameEvent;

namespace Korvane.Town.Live;

/// <summary>A Prize by Post has a badge until the player has gone to its form.</summary>
public static class RealRewardBadgeManager
{
    public static bool IsOn(int rankingEventId) => !Seen(rankingEventId).Contains(rankingEventId);

    public static void HideBadge(int rankingEventId) =>
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.RealRewardBadge, [.. Seen(rankingEventId).Union([rankingEventId])]);

    static List<int> Seen(int rankingEventId)
    {
        MasterDataManager.Current.RaidRankingEvent.FirstOrDefault(rankingEventId)?.ForgetEarlierRun(PlayerPrefsKeys.RealRewardBadge);
        return PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.RealRewardBadge);
    }
}
