/*
 * Checks what the client's ProduceEntity makes of answers from the services, with no services
 * running. The constructor loads small game tables, signs a player in and finishes a start
 * response by hand, and xUnit repeats this for each test case. The tests then read the entity, or
 * finish a boss response on top of that state.
 */
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class StageLoopTests : EngineTest
{
    public StageLoopTests()
    {
        // The performance ratios are out of order on purpose of the lookup: taking the first row
        // of the group would give good, not great.
        GameData.Use(
            ("CommonSetting", "SettingType;Value\nstage_opening_seconds;5\nstage_ending_seconds;5\nstage_cooldown_seconds;0"),
            ("ProduceStage", "Number;MinBattleSeconds;PerformanceGroupId\n1;50;1\n2;50;1"),
            ("ProducePerformance", "GroupId;Ratio;PerformanceType\n1;200;good\n1;80;excellent\n1;120;great"),
            ("ProduceCampaignWeekday", "BonusType;BonusValue\nexp;50"),
            ("GenesisBonus", "GenesisCount;ExpBonus\n1;0.25\n2;0.25"));
        SignIn(player: new() { rank = 1, money = 70 });
        new ProduceStageStartResponse
        {
            campaign_weekday_ids = [1],
            genesis_count = 1,
            status = new() { stage = new() { cleared_max_stage_id = 1 } },
            start_result = new()
            {
                started_stage_id = 1,
                stage_statistics = new() { win_rate = 0.5f, average_battle_seconds = 30, gained_exp_per_hour = 1000 },
            },
        }.OnFinishResponse();
    }

    static ProduceEntity Produce => The<ProduceEntity>();

    [Fact]
    public void AStartBringsStatisticsAndItsEmptyBatchChangesNothing()
    {
        // The two bonuses multiply: 1000 * 1.5 * 1.25 = 1875, where adding them would give 1750.
        Assert.Equal((1875, ProducePerformanceType.great), (Produce.Statistics.Exp, Produce.CurrentStagePerformanceType));
        Assert.Equal(70, ItemType.money.ToPossession());
        Assert.Null(Produce.LastBatchBattleResult);
    }

    [Theory]
    [InlineData(2, BattleResultType.win, 2)]
    [InlineData(1, BattleResultType.win, 1)]
    [InlineData(2, BattleResultType.lose, 1)]
    public void OnlyAWinBeyondTheFurthestStageIsAFirstClear(int stageId, BattleResultType result, int furthest)
    {
        // Stage 1 is already cleared, so winning it again changes nothing, and losing stage 2
        // leaves the furthest at 1.
        var boss = new ProduceBossStartResponse
        {
            started_boss_battle_stage_id = stageId,
            realtime_battle_result = new() { battle_result_type = (int)result },
        };
        boss.OnFinishResponse();
        Assert.Equal((furthest, furthest > 1), (Produce.ClearedMaxStageNumber, boss.IsFirstClear));
    }
}
