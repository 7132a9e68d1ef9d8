using Korvane.Common;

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

    int afterStageId;

    protected override void OnCreated()
    {
        base.OnCreated();
        Broker.Default.Subscribe<StartProduce>(_ => TellTime()).AddTo(this);
        skipButton.OnClickUp.AddListener(Skip);
    }

    // Its time doesn't run while a sheet lies over the stage, where nobody could read it.
    protected override void OnUpdate()
    {
        if (TownResidentProduceLayer.IsStageOnTop && Presenter.OnScreen is null)
            base.OnUpdate();
    }

    protected override void Setup(StageChangeToastModel item)
    {
        afterStageId = item.AfterStage.Id;
        TellTime();
        before.Setup(item.BeforeStage);
        after.Setup(item.AfterStage);
        ShowTrend(after.averageExpText, item.AfterStage.AverageExp - item.BeforeStage.AverageExp);
        ShowTrend(after.averageMoneyText, item.AfterStage.AverageMoney - item.BeforeStage.AverageMoney);
        addBossChallenge.SetActive(item.IsAddBossChallenge);
    }

    // The shows may move on while it stands, or have done so already while a Finale was watched to its end.
    void TellTime() => timeText.Value =
        LocalizationText.Get(EntityRepository.Get<ProduceEntity>().CurrentStageId == afterStageId ? "stage.changed" : "stage.change");

    static void ShowTrend(Text text, int difference)
    {
        text.Node.SetState("up", difference > 0);
        text.Node.SetState("down", difference < 0);
    }
}
