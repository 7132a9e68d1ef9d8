/*
 * Loads the stored list of seen home events, adds one more id, and checks which of the old ones
 * survive.
 */
using Pellox.Town.Home;

namespace Korvane.Tests;

public sealed class HomeEventsTests : EngineTest
{
    /// <summary>
    /// Event 2 is over but still has a row and stays, while 9 has none and goes. 7 has no row
    /// either, yet is kept as the id just added. Broken text counts as an empty list.
    /// </summary>
    [Theory]
    [InlineData("""{"viewedIds":[3,2,9,1]}""", new[] { 3, 2, 1 })]
    [InlineData("{broken", new int[0])]
    public void WhatWasSeenIsRememberedUntilItsRowIsGone(string stored, int[] kept)
    {
        GameData.Use(("EventAdv", "Id;StartAt;EndAt\n1;week-1w;week+2w\n2;week-3w;week-2w\n3;week-1w;week+2w"));
        Pellox.AppConfigurations.Environment.Current = new(Pellox.AppConfigurations.EnvironmentType.Production);
        Settings.SetString(PlayerPrefsKeys.HomeAdv, stored);
        ComponentLocator.Get<HomeEventsManager>().AddHomeAdventureId(7);
        Assert.Equal([.. kept, 7], HomeAdventures.Load().ViewedIds);
    }
}
