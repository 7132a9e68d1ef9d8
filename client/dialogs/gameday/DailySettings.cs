namespace Pellox.Common;

/// <summary>Choices that hold for one game day, such as "don't ask again today". Each is stored as the time it was made.</summary>
static class DailySettings
{
    static readonly string[] KeysByWorld =
    [
        PlayerPrefsKeys.SkipGachaResultConfirmToday,
        PlayerPrefsKeys.SkipGroupLinksGachaResultConfirmToday,
        PlayerPrefsKeys.SkipLessonBatchConfirmToday,
    ];

    public static bool IsStale(string dateText) =>
        ServerDateTime.ParseOrDefault(dateText) is var stored && !stored.IsDefault() && GameDay.Of(stored) < GameDay.Today;

    /// <summary>Forgets those of earlier days.</summary>
    public static void ResetStale()
    {
        Reset(PlayerPrefsKeys.InformationDisableToday);
        Reset(PlayerPrefsKeys.MonthlyLoginBonusListLastViewAt);
        Reset(PlayerPrefsKeys.StageUpPassDialogOpenToday);

        var lineupIds = PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.SkipGachaFragmentCompleteLineupIds);
        var hasResetLineup = false;
        foreach (var world in MasterDataManager.Current.World)
        {
            foreach (var key in KeysByWorld)
                Reset(string.Format(key, world.Id));
            foreach (var lineupId in lineupIds)
                hasResetLineup |= Reset(string.Format(PlayerPrefsKeys.SkipGachaFragmentCompleteTodayKey, lineupId, world.Id));
        }
        if (hasResetLineup)
            Settings.DeleteKey(PlayerPrefsKeys.SkipGachaFragmentCompleteLineupIds);

        Reset(PlayerPrefsKeys.WalletConnectSessionCreateAt);
        InstantUrlImageLoader.ClearDateCache(ServerDateTime.Now);
    }

    static bool Reset(string key)
    {
        var isStale = IsStale(Settings.GetString(key));
        if (isStale)
            Settings.DeleteKey(key);
        return isStale;
    }
}
