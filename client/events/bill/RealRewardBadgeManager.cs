namespace Korvane.Town.Live;

/// <summary>A Prize by Post has a badge until the player has gone to its form.</summary>
public static class RealRewardBadgeManager
{
    static List<int> Seen => PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.RealRewardBadge);

    public static bool IsOn(int rankingEventId) => !Seen.Contains(rankingEventId);

    public static void HideBadge(int rankingEventId) =>
        PlayerPrefsJson.SetPrefsList(PlayerPrefsKeys.RealRewardBadge, [.. Seen.Union([rankingEventId])]);
}
