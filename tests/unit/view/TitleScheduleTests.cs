using Pellox.SceneLoaders;

namespace Korvane.Tests;

public sealed class TitleScheduleTests : EngineTest
{
    [Fact]
    public void LatestRowThatAppliesHereAndNowWinsAndAMissingSceneFallsBack()
    {
        GameData.Use(("TitleSwitchSchedule", """
            LayerName;StartAt;EndAt;LimitedRegion
            Earlier;today-9d;today+9d;none
            Winner;today-5d;today+9d;japan
            SameStart;today-5d;today+9d;none
            Abroad;today-2d;today+9d;world_wide
            Endless;today-2d;;none
            Coming;today+2d;today+9d;none
            """));
        Assert.Equal("Winner", TitleLoader.GetTitleSwitchSchedule()!.LayerName);
        Assert.Equal(["TitleTopLayer"], new View("TitleTop").LayerNames);
    }
}
