using Korvane.Common;
using Korvane.Common.GlobalMenu;

namespace Pellox.Town.Home;

/// <summary>The home screen: the player's performer on the quay. The menus around it belong to the resident global menu.</summary>
public sealed partial class TownHomeLayer : ViewLayer<HomeProperties>
{
    public string startInAnimationTag = "StartInAnimation";
    public HomeUnitRouter homeUnitRouter = null!;

    bool isCurtainRising;
    readonly Holders requestingHome = new();
    bool isHomeGivenUp;

    static HomeEventsManager Events => ComponentLocator.Get<HomeEventsManager>();

    bool IsStarting => Properties.CurrentStep != HomeStartStep.None;

    protected override void OnLayerAppearOnce()
    {
        this.PauseUnitEntrance();
        Broker.Default.Subscribe<BackButtonMessage>(_ => OnBackKey()).AddTo(this);
        isCurtainRising = !Properties.IsWaitFadeRising || IsRestoredView;
        if (isCurtainRising)
            UIAnimator.SkipAnimationByTag(Node, startInAnimationTag);
        else
            Broker.Default.Subscribe<FinishedCurtainRising>(_ => OnCurtainRisen()).AddTo(this);

        if (Properties.CurrentStep != HomeStartStep.Start)
            homeUnitRouter.PlayEnter(isPlayVoice: !IsRestoredView);
        // Not on this object, which is switched off whenever a step shows a view.
        RoutineRunner.Run(IsStarting ? RunStartSteps() : Arrive(), this);
    }

    protected override void OnLayerResumeFrom(string viewName, HomeProperties properties)
    {
        ReleaseMusic();
        Events.ResumeFrom(viewName);
        if (IsStarting || Events.IsPresenting || viewName is InformationViewName or LoginInfoViewName or "CommonOpenUnitAvatar")
            return;
        // The dialog that reported a failed refresh must not bring about the next one.
        if (isHomeGivenUp)
            isHomeGivenUp = false;
        else
            RequestHomeApi();
        homeUnitRouter.PlayEnter(isPlayVoice: viewName is "TownMyProfile" or LoginBonusViewName);
    }

    protected override void OnDestroyed()
    {
        Broker.Default.Publish(new SuppressHomeBgm(IsSuppress: false, IsPlayImmediately: false));
        // A link or an error has taken this view off the stack in mid-start, and the next home screen will not bring on the menu.
        if (IsStarting && View is { IsOrphaned: false, State: ViewState.Terminated })
            FinishStart();
    }

    static void ReleaseMusic() => Broker.Default.Publish(new SuppressHomeBgm(IsSuppress: false, IsPlayImmediately: true));

    void OnCurtainRisen()
    {
        isCurtainRising = true;
        UIAnimator.PlayAnimation(Node, startInAnimationTag);
    }

    void RequestHomeApi()
    {
        if (requestingHome.Any)
            return;
        // A refusal that only toasts leaves nothing to return from.
        this.Send(new HomeRequest(), onGivenUp: () => isHomeGivenUp = View is { IsTopView: false } || !ViewDirector.IsIdle)
            .Holding(requestingHome.Hold(this));
        if (!Events.IsRunEvent)
            RequestCampaignLoginBonus();
        ComponentLocator.GetOrNull<ManagementBadgeManager>()?.UpdateBadgeImmediate();
    }

    // A campaign that has begun since the sign-in. During the start its own step shows what this brings.
    void RequestCampaignLoginBonus()
    {
        if (EntityRepository.Get<LoginBonusEntity>()?.HasNotReceivedCampaignLoginBonus() != true)
            return;
        this.Send(new LoginBonusCampaignRewardRequest(), _ =>
        {
            if (!IsStarting && HasLoginBonus)
                RoutineRunner.Run(Show(LoginBonusViewName), this);
        });
    }

    void OnBackKey()
    {
        if (Node.ActiveInHierarchy && !IsStarting)
            Questions.BackToTitle("BackKeyDialog-TownHome", "house").Push();
    }
}
