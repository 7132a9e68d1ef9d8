namespace Korvane.Town.PresentParty;

/// <summary>Whom the player last had tea with, and at which party. It is kept on the device.</summary>
public static class PresentPartyPrefs
{
    /// <summary>0 before a guest has been chosen.</summary>
    public static int PresentPartyMemberId
    {
        get => Settings.GetInt(PlayerPrefsKeys.PresentPartyMemberId, 0);
        set => Store(PlayerPrefsKeys.PresentPartyMemberId, value);
    }

    /// <summary>Another party than last time begins without a guest.</summary>
    public static void Attend(int presentPartyId)
    {
        if (Settings.GetInt(PlayerPrefsKeys.PresentPartyId, presentPartyId) != presentPartyId)
            Settings.DeleteKey(PlayerPrefsKeys.PresentPartyMemberId);
        Store(PlayerPrefsKeys.PresentPartyId, presentPartyId);
    }

    static void Store(string key, int id)
    {
        Settings.SetInt(key, id);
        Settings.Save();
    }
}
