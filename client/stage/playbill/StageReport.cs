/*
 * Reads the current figures from ProduceEntity and hands them to its parts. It listens to no
 * change itself, so its owner, as Schedule does, has to call Refresh.
 */
using Korvane.Common;

namespace Korvane.Town.Produce;

/// <summary>How the shows on the current stage go. It stands beside the stage, and again in the schedule.</summary>
public sealed class StageReport : Component
{
    public StageEvaluation stageEvaluation = null!;
    public Statistics statistics = null!;
    public CenterRankExp centerRankExp = null!;
    public CommonProduceCampaignOverview campaignOverview = null!;
    public CommonPushButton campaignDetailButton = null!;

    public void Refresh()
    {
        var produce = EntityRepository.Get<ProduceEntity>();
        // Hidden until the first stage start has been answered, though it is filled either way.
        stageEvaluation.Node.SetActive(produce.IsRespondedFirstProduceStageStart);
        stageEvaluation.Setup(produce.CurrentStagePerformanceType);
        statistics.Setup(produce.Statistics);
        // The experience earned in an hour serves as the pace for the time to the next rank.
        centerRankExp.Setup(produce.Statistics.Exp);
        campaignOverview.Setup();
    }

    protected override void OnCreated() =>
        campaignDetailButton.OnClickUp.AddListener(() => ViewDirector.Current.Push("TownProduceCampaignDialog"));
}
