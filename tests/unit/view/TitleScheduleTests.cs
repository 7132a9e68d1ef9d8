/*
 * Checks which title layer a schedule selects for this region and moment.
 */
using Pellox.SceneLoaders;

namespace Korvane.Tests;

public sealed class TitleScheduleTests : EngineTest
{
    [Fact]
    public void LatestRowThatAppliesHereAndNowWinsAndAMissingSceneFallsBack()
    {
        GameData.Use(("TitleSwitchSchedule", """
            LayerName;StartAt;EndAt;LimitedRegion
            Earlier;year-3y;year+3y;none
            Winner;year-2y;year+3y;japan
            SameStart;year-2y;year+3y;none
            Abroad;year-1y;year+3y;world_wide
            Endless;year-1y;;none
            Coming;year+2y;year+3y;none
            """));
        // Winner and SameStart begin together, and the earlier row wins. Later starts lose through
        // region, a missing end or lying in the future.
        Assert.Equal("Winner", TitleLoader.GetTitleSwitchSchedule()!.LayerName);
        Assert.Equal(["TitleTopLayer"], new View("TitleTop").LayerNames);
    }
}
