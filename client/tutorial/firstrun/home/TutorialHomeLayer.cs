/*
 * Runs the steps that take place at home. On a first appearance the units are introduced, and
 * IsReady holds the base's routine back until that is over and the greeting has had its time.
 * StepAction then opens a view, says a message or points at something. NextStep follows when the
 * view closes or the message has been read; after the closing guide OnClickGuide calls it, as no
 * view closes there.
 */
using Pellox.Town.Home;
using static MasterData.TutorialStepType;

namespace Korvane.Tutorial;

/// <summary>The quay of the first day: the stubs are handed over here, and the ways to the cast and the stage begin here.</summary>
public sealed class TutorialHomeLayer : TutorialStepLayer
{
    public HomeUnitRouter homeUnitRouter = null!;
    public string memberFragmentTitleLocalization = "firstday.stubs.title";
    public string memberFragmentBodyLocalization = "firstday.stubs";
    public string deckEditGuideFocusId1 = "";
    public string deckEditGuideFocusId2 = "";
    public string produceGuideFocusId = "";
    public string closeGuideFocusId = "";

    /// <summary>A greeting is left to be read for so long before the day goes on.</summary>
    public float greetingSeconds = 1.5f;

    bool isFinishIntroduction;
    double greetedAt;

    /// <summary>
    /// Takes the place of the base's curtain check, which Introduce makes instead. With greetedAt
    /// at 10 and the default pause of 1.5, the layer is ready from 11.5.
    /// </summary>
    protected override bool IsReady => isFinishIntroduction && Time.Unscaled >= greetedAt + greetingSeconds;

    protected override void OnLayerAppearOnce()
    {
        Broker.Default.Subscribe<ClickTutorialGuideMessage>(message => OnClickGuide(message.Id)).AddTo(this);
        // A restored view is not introduced again, so nothing would set the flag later and it has
        // to be true from the start.
        isFinishIntroduction = IsRestoredView;
        if (!isFinishIntroduction)
            RoutineRunner.Run(Introduce(), this);
    }

    protected override void OnLayerResume()
    {
        homeUnitRouter.PlayEnter(isPlayVoice: true);
        greetedAt = Time.Unscaled;
        Broker.Default.Publish(new RootCanvasGroupFade(IsActive: true));
    }

    protected override void StepAction()
    {
        switch (Step)
        {
            case MemberFragment:
                var received = ItemDialogUtility.CreateReceivedView(
                    [.. TutorialUtility.Joiners.Select(row => row.ToUpdatedItem())], memberFragmentTitleLocalization,
                    memberFragmentBodyLocalization, isHideTooltipDetailButton: true);
                Open(received.Name, received.Properties);
                break;
            case MemberOpen1:
                Open("TutorialOpenUnitAvatar",
                    new TutorialOpenUnitAvatarProperties { SubUnitIds = [.. TutorialUtility.Joiners.Select(row => row.ItemId)] });
                break;
            case DeckEditMessage1:
                Say(TutorialMessageType.DeckEdit1);
                break;
            case DeckEditGuide:
                Focus(deckEditGuideFocusId1);
                break;
            // The party select screen tells this story too. Told here, the newcomer is home
            // already, so NextStep goes straight to ProduceGuide and leaves out the closing guide.
            case BeforeProduceAdv:
                Tell(TutorialAdvType.Produce);
                break;
            case FromDeckEditBackToHome:
                Focus(closeGuideFocusId);
                break;
            case ProduceGuide:
                Focus(produceGuideFocusId);
                break;
            default:
                ReportUnknownStep();
                break;
        }
    }

    protected override void NextStep()
    {
        if (Step == DeckEditMessage1)
            Tutorial.SendPassingPointLog(TutorialLogPassingPointType.OpenUnit);

        // MemberOpen1 has no arm, because the avatar view moves the step on by itself and has
        // reached AvatarFragmentTips when it closes after two joiners. DeckEditGuide stays too,
        // and the party select screen takes it from there.
        Step = Step switch
        {
            MemberFragment => MemberOpen1,
            AvatarFragmentTips => DeckEditMessage1,
            DeckEditMessage1 => DeckEditGuide,
            BeforeProduceAdv or FromDeckEditBackToHome => ProduceGuide,
            var other => other,
        };
    }

    IEnumerator Introduce()
    {
        yield return Wait.Until(() => IsCurtainUp);
        homeUnitRouter.PlayIntroduction(() =>
        {
            Broker.Default.Publish(new RootCanvasGroupFade(IsActive: true));
            isFinishIntroduction = true;
        });
    }

    void OnClickGuide(string id)
    {
        // This guide has two places to point at: a click on the first moves the focus to the
        // second, and the step stays the same.
        if (id == deckEditGuideFocusId1)
            Focus(deckEditGuideFocusId2);
        if (id != closeGuideFocusId)
            return;

        // FromDeckEditBackToHome becomes ProduceGuide, and its action is started by hand because
        // this layer does not appear anew.
        NextStep();
        RunStepAction();
    }
}
