namespace Thandry.Services.Core;

public static class PlayerPrefsDelete
{
    public static void DeleteAll()
    {
        Settings.DeleteAll();
        Settings.Save();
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
