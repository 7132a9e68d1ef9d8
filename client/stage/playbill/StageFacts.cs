namespace Korvane.Town.Produce;

/// <summary>A stage's name, and what one show there brings before any bonus.</summary>
public sealed class StageFacts : Component
{
    public Text stageNumberText = null!;
    public Text averageExpText = null!;
    public Text averageMoneyText = null!;
    public Text? targetTimeText;

    public void Setup(ProduceStageData stage)
    {
        stageNumberText.Set(stage.Name);
        averageExpText.Set(stage.AverageExp);
        averageMoneyText.Set(stage.AverageMoney);
        targetTimeText?.Set(stage.TargetBattleSeconds);
    }
}
