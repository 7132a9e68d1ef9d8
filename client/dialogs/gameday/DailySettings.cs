using Korvane.Town.Wallet;

namespace Pellox.Common;

/// <summary>Choices and counters that hold for one game day, such as "don't ask again today". Each is stored with its time.</summary>
static class DailySettings
{
    static string[] ChallengeCounterKeys =>
        [PlayerPrefsKeys.BossChallengeCounter, PlayerPrefsKeys.LessonChallengeCounter, PlayerPrefsKeys.GameEventChallengeCounter];

    /// <summary>It is of another day: an earlier one, or one to which the clock was set by mistake.</summary>
    public static bool IsStale(string dateText) =>
        ServerDateTime.ParseOrDefault(dateText) is var stored && !stored.IsDefault() && GameDay.Of(stored) != GameDay.Today;

    /// <summary>Forgets those of other days.</summary>
    public static void ResetStale()
    {
        Reset(PlayerPrefsKeys.InformationDisableToday);
        Reset(PlayerPrefsKeys.MonthlyLoginBonusListLastViewAt);
        Reset(PlayerPrefsKeys.StageUpPassDialogOpenToday);

        var lineupIds = PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.SkipGachaFragmentCompleteLineupIds);
        var hasResetLineup = false;
        foreach (var world in MasterDataManager.Current.World)
        {
            foreach (var key in PlayerPrefsKeys.SkippedTodayByWorld)
                Reset(string.Format(key, world.Id));
            foreach (var lineupId in lineupIds)
                hasResetLineup |= Reset(string.Format(PlayerPrefsKeys.SkipGachaFragmentCompleteTodayKey, lineupId, world.Id));
        }
        if (hasResetLineup)
            Settings.DeleteKey(PlayerPrefsKeys.SkipGachaFragmentCompleteLineupIds);

        if (Reset(PlayerPrefsKeys.WalletConnectSessionCreateAt))
            Connector.DeleteSessionData();
        foreach (var key in ChallengeCounterKeys)
            Reset(key, PlayerPrefsJson.GetPrefs<DatedRecord>(key)?.dateTime);
        var eventsKey = PlayerPrefsKeys.GameEventDisableToday;
        Reset(eventsKey, PlayerPrefsJson.GetPrefs<DatedRecord>(eventsKey)?.dateText);
        Settings.Save();
        InstantUrlImageLoader.ClearDateCache(ServerDateTime.Now);
    }

    static bool Reset(string key) => Reset(key, Settings.GetString(key));

    static bool Reset(string key, string? dateText)
    {
        var isStale = IsStale(dateText ?? "");
        if (isStale)
            Settings.DeleteKey(key);
        return isStale;
    }

    /// <summary>As much of a stored record as tells its day. Counters call it the one thing, the events' switches the other.</summary>
    sealed class DatedRecord
    {
        public string dateTime = "";
        public string dateText = "";
    }
}
