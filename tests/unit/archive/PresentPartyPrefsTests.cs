/*
 * Checks that the remembered party guest survives attending the same party again but is reset to 0
 * when a party with the same id has another start time.
 */
using Korvane.Town.PresentParty;

namespace Korvane.Tests;

public sealed class PresentPartyPrefsTests : ContentTest
{
    [Fact]
    public void OnlyTheSamePartyFindsItsGuestAgain()
    {
        Fixture.SignIn();
        const int Guest = 7;
        Attend("1;2025-06-11 05:00:00");
        PresentPartyPrefs.PresentPartyMemberId = Guest;
        Attend("1;2025-06-11 05:00:00");
        Assert.Equal(Guest, PresentPartyPrefs.PresentPartyMemberId);

        // The next season's party has the same id.
        Attend("1;2025-06-25 05:00:00");
        Assert.Equal(0, PresentPartyPrefs.PresentPartyMemberId);
    }

    static void Attend(string party)
    {
        // The table is replaced by a single row before attending, so Current.PresentParty[0] is
        // the party just described.
        GameData.Use(("PresentParty", $"Id;StartAt\n{party}"));
        PresentPartyPrefs.Attend(MasterDataManager.Current.PresentParty[0]);
    }
}
