namespace Thandry.Services.Core;

public static class PlayerPrefsDelete
{
    public static void DeleteAll()
    {
        Settings.DeleteAll();
        Settings.Save();
    }

    /// <summary>
    /// Forgets what is stored for the current world, if it was stored for another troupe than the one that has signed in.
    /// </summary>
    public static void ClearFormerTroupe(string troupeId)
    {
        if (Settings.GetString(PlayerPrefsKeys.TroupeId, troupeId) != troupeId)
        {
            foreach (var key in WorldKeys())
                Settings.DeleteKey(key);
            ClearSaveAccountData();
        }
        Settings.SetString(PlayerPrefsKeys.TroupeId, troupeId);
    }

    static IEnumerable<string> WorldKeys()
    {
        var (suffix, world) = (PlayerPrefsKeys.WithWorldSuffix(""), WorldSettings.CurrentWorldId);
        var lineups = PlayerPrefsJson.GetPrefsList<int>(PlayerPrefsKeys.SkipGachaFragmentCompleteLineupIds);
        return
        [
            .. typeof(PlayerPrefsKeys).GetProperties().Select(property => property.GetValue(null)).OfType<string>()
                .Where(key => key.EndsWith(suffix, StringComparison.Ordinal)),
            PlayerPrefsKeys.RaidBossEncountAll,
            string.Format(PlayerPrefsKeys.GachaChangePickupBadge, world),
            .. PlayerPrefsKeys.SkippedTodayByWorld.Select(pattern => string.Format(pattern, world)),
            .. lineups.Select(lineup => string.Format(PlayerPrefsKeys.SkipGachaFragmentCompleteTodayKey, lineup, world)),
        ];
    }

    /// <summary>Forgets what belonged to the account that this device played before it was linked to another.</summary>
    public static void ClearSaveAccountData()
    {
        Settings.DeleteKey(PlayerPrefsKeys.GachaSave);
        Settings.DeleteKey(PlayerPrefsKeys.BattleFailedTips);
        Settings.DeleteKey(PlayerPrefsKeys.PlayerAlertTimestamp);
        Settings.DeleteKey(PlayerPrefsKeys.ChatSerialNumbers);
        Settings.DeleteKey(PlayerPrefsKeys.UnlockFunctions);
        Settings.Save();
    }
}
