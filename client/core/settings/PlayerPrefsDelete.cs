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
            var worldSuffix = PlayerPrefsKeys.WithWorldSuffix("");
            var keys = typeof(PlayerPrefsKeys).GetProperties().Select(property => (string)property.GetValue(null)!);
            foreach (var key in keys.Where(key => key.EndsWith(worldSuffix, StringComparison.Ordinal)))
                Settings.DeleteKey(key);
            ClearSaveAccountData();
        }
        Settings.SetString(PlayerPrefsKeys.TroupeId, troupeId);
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
