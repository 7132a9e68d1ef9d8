using Pellox.Town.Home;

namespace Korvane.Tests;

public sealed class HomeEventsTests : EngineTest
{
    [Theory]
    [InlineData("""{"viewedIds":[3,2,9,1]}""", new[] { 3, 1 })]
    [InlineData("{broken", new int[0])]
    public void OnlyEventsThatAreStillOnAreRemembered(string stored, int[] kept)
    {
        GameData.Use(("EventAdv", "Id;StartAt;EndAt\n1;today-1d;today+2d\n2;today-9d;today-2d\n3;today-1d;today+2d"));
        Pellox.AppConfigurations.Environment.Current = new(Pellox.AppConfigurations.EnvironmentType.Production);
        Settings.SetString(PlayerPrefsKeys.HomeAdv, stored);
        ComponentLocator.Get<HomeEventsManager>().AddHomeAdventureId(7);
        Assert.Equal([.. kept, 7], HomeAdventures.Load().ViewedIds);
    }
}
