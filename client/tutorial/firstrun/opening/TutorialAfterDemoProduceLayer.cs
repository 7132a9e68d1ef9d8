using static MasterData.TutorialStepType;

namespace Korvane.Tutorial;

/// <summary>Between the first show and home: two short scenes, and between them the download of the Town.</summary>
public sealed class TutorialAfterDemoProduceLayer : TutorialStepLayer
{
    protected override void StepAction()
    {
        switch (Step)
        {
            case AfterDemoProduce or AfterDemoProduceAdv:
                Step = AfterDemoProduceAdv;
                Tell(TutorialAdvType.AfterDemoProduce);
                break;
            case FullDownload when TutorialDownloadProperties.ForWhatIsMissing() is { } download:
                Open(TutorialDownloadProperties.ViewName, download);
                break;
            case FullDownload or AfterFullDownload:
                Step = AfterFullDownload;
                Tell(TutorialAdvType.MemberJoin);
                break;
            case MemberFragment:
                ViewDirector.Replace(0, "TutorialHome");
                break;
            default:
                ReportUnknownStep();
                break;
        }
    }

    // After the download the step stays: it is over only once nothing is missing.
    protected override void NextStep() => Step = Step == AfterFullDownload ? MemberFragment : FullDownload;
}
