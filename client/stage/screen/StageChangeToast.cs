namespace Korvane.Town.Produce;

public sealed class StageChangeToastModel(ProduceStageData beforeStage, ProduceStageData afterStage, bool isAddBossChallenge)
    : BaseToastParamter
{
    public ProduceStageData BeforeStage => beforeStage;
    public ProduceStageData AfterStage => afterStage;

    /// <summary>The change follows a first clear, and brings a new boss.</summary>
    public bool IsAddBossChallenge => isAddBossChallenge;
}

/// <summary>Compares the stage that the shows leave with the one they go to. The new figures hold "up" or "down".</summary>
public sealed class StageChangeToast : BaseToast<StageChangeToastModel>
{
    public CommonPushButton skipButton = null!;
    public Text timeText = null!;
    public StageFacts before = null!;
    public StageFacts after = null!;
    public Node addBossChallenge = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        skipButton.OnClickUp.AddListener(Skip);
    }

    protected override void Setup(StageChangeToastModel item)
    {
        // Whoever watched a Finale to its end comes back to shows that have moved on already.
        var isPlaying = EntityRepository.Get<ProduceEntity>().CurrentStageId == item.AfterStage.Id;
        timeText.Value = LocalizationText.Get(isPlaying ? "stage.changed" : "stage.change");
        before.Setup(item.BeforeStage);
        after.Setup(item.AfterStage);
        ShowTrend(after.averageExpText, item.AfterStage.AverageExp - item.BeforeStage.AverageExp);
        ShowTrend(after.averageMoneyText, item.AfterStage.AverageMoney - item.BeforeStage.AverageMoney);
        addBossChallenge.SetActive(item.IsAddBossChallenge);
    }

    static void ShowTrend(Text text, int difference)
    {
        text.Node.SetState("up", difference > 0);
        text.Node.SetState("down", difference < 0);
    }
}
