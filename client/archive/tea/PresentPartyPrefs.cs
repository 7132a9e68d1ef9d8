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

    /// <summary>Another party than last time begins without a guest. Their ids come back, so the start counts as well.</summary>
    public static void Attend(PresentPartyData party)
    {
        var startAt = party.StartAt.ToISOString();
        if (Settings.GetInt(PlayerPrefsKeys.PresentPartyId, party.Id) != party.Id
            || Settings.GetString(PlayerPrefsKeys.PresentPartyStartAt, startAt) != startAt)
            Settings.DeleteKey(PlayerPrefsKeys.PresentPartyMemberId);
        Settings.SetString(PlayerPrefsKeys.PresentPartyStartAt, startAt);
        Store(PlayerPrefsKeys.PresentPartyId, party.Id);
    }

    static void Store(string key, int id)
    {
        Settings.SetInt(key, id);
        Settings.Save();
    }
}
