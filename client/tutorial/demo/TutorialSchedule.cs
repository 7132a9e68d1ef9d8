/*
 * Opens a read-only page on the first stage and estimates what an hour of shows would earn. Open
 * activates the panel and fills its forecast, facts and stage list from the same stage.
 * TutorialForecast needs only the stage's data and the lowest win rate held by its statistics, and
 * counts no bonus or campaign; TutorialProduceLayer uses one too.
 */
using Korvane.Town.Produce;

namespace Korvane.Tutorial.Produce;

/// <summary>The Playbill before anything has been played. It is only looked at.</summary>
public sealed class TutorialSchedule : Component
{
    public Tween tweenAnimation = null!;
    public TutorialForecast forecast = null!;
    public StageFacts facts = null!;
    public StageList stageList = null!;

    public void Open()
    {
        var stage = TutorialUtility.FirstStage;
        Node.SetActive(true);
        tweenAnimation.PlayForward();
        forecast.Setup(stage);
        facts.Setup(stage);
        stageList.Setup(stage, clearedMaxStageNumber: 0, isEnableSkip: false, isForceScrollTop: true);
    }
}

/// <summary>What an hour would bring, going by the game data alone.</summary>
public sealed class TutorialForecast : Component
{
    public Town.Produce.Statistics statistics = null!;

    public void Setup(ProduceStageData stage)
    {
        // Only whole shows count, and the target time must be above zero. With 60 seconds a show
        // there are 60 shows; at a win rate of 90 that makes 54 wins, and an average of 10
        // experience gives 540 an hour.
        var shows = (int)(TimeSpan.SecondsPerHour / stage.TargetBattleSeconds);
        var wins = shows * statistics.WinRateMin / 100;
        var model = new Pellox.Network.Models.Statistics();
        var figures = new ProduceStageStatistics
        {
            win_rate = statistics.WinRateMin / 100f,
            battle_count_per_hour = shows,
            average_battle_seconds = stage.TargetBattleSeconds,
            gained_exp_per_hour = (int)(wins * stage.AverageExp),
            gained_money_per_hour = (int)(wins * stage.AverageMoney),
        };
        model.Setup(figures, expBonus: 0, expCampaign: 0, moneyBonus: 0, moneyCampaign: 0);
        statistics.Setup(model);
    }
}
