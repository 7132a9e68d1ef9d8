namespace Pellox.Title;

/// <summary>An account may play only so many worlds in one period.</summary>
public static class WorldUtility
{
    public static int Limit => CommonSettingType.world_limitation_count.ToValue();

    public static bool IsLimitPlayWorld(int worldId, int[] loggedInWorldIds) =>
        loggedInWorldIds.Length >= Limit && !loggedInWorldIds.Contains(worldId);

    /// <summary>Starting in this world would reach the limit.</summary>
    public static bool TakesLastPlace(int worldId, int[] loggedInWorldIds) =>
        Limit - loggedInWorldIds.Length == 1 && !loggedInWorldIds.Contains(worldId);

    /// <summary>A period that is not running counts with its full length.</summary>
    public static TimeSpan TimeLeft(this WorldWorldLimitation limitation) => limitation.ExpireAt >= ServerDateTime.Now
        ? limitation.ExpireAt - ServerDateTime.Now
        : TimeSpan.FromDays(CommonSettingType.world_limitation_days.ToValue());

    public static void TellOfLimit(string messageKey, TimeSpan wait) =>
        Questions.Notice("DuringLimit", LocalizationText.Format(messageKey, TimeUtility.GetWaitString(wait)), "suitcase").Push();
}
