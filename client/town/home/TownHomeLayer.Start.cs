/*
 * Runs the home screen's greeting as one coroutine. RunStartSteps walks StartOrder from the step
 * kept in Properties.CurrentStep, lets Run turn each step into a routine or nothing, and waits
 * after it until the screen is on top again. FinishStart then clears the step and hands over to
 * the mission guide and the tutorial. When no start is pending, OnLayerAppearOnce runs Arrive
 * instead, which shares the login bonus and event routines.
 */
using Korvane.Common;
using Korvane.Town.Breed;
using Korvane.Tutorial.Sequences;

namespace Pellox.Town.Home;

// What greets the player on entering the Town. A step waits only for things that are sure to end: a request, answered or given up,
// and the home screen being on top again, whatever was shown over it or failed to be.
public sealed partial class TownHomeLayer
{
    const string LoginInfoViewName = "TownInformationLoginInfo";
    const string InformationViewName = "TownInformationTop";
    const string LoginBonusViewName = "TownLoginBonus";
    const float SecondsBeforeEvents = 1;

    /// <summary>
    /// The position in this list counts, not the enum's number: a start resumed at HomeEvent goes
    /// on with InformationTop and does not go back to LoginInfo, although LoginInfo has the higher
    /// number.
    /// </summary>
    static readonly HomeStartStep[] StartOrder =
    [
        HomeStartStep.Start, HomeStartStep.LoginInfo, HomeStartStep.HomeEvent, HomeStartStep.InformationTop, HomeStartStep.LoginBonus,
        HomeStartStep.BreedContinue, HomeStartStep.UrlScheme, HomeStartStep.Completed,
    ];

    static bool HasAnnouncements => EntityRepository.Get<InformationEntity>()?.HasAnnouncements() == true;
    static bool IsBreeding => EntityRepository.Get<PlayerBreedEntity>() is { IsBreeding: true };
    static bool HasLoginBonus => EntityRepository.Get<LoginBonusEntity>() is { CurrentStep: not LoginBonusStep.None };

    // A screen that was unloaded meanwhile goes on with the step it was in.
    IEnumerator RunStartSteps()
    {
        HoldPresentations(true);
        foreach (var step in StartOrder.SkipWhile(step => step != Properties.CurrentStep).ToList())
        {
            Properties.CurrentStep = step;
            Log.Info($"HomeStep => {step}\n");
            yield return Run(step);
            // A step may end as soon as it has pushed its view, so this wait is what keeps the
            // next step back until that view is gone.
            yield return UntilOnTop();
        }
        yield return LetInWhoWaits();
        FinishStart();
    }

    /// <summary>
    /// OnDestroyed also calls this for a start that was cut short, so it must not count on the
    /// steps having run. Setting the step to None ends IsStarting, which lets the back key and the
    /// refresh on return work again.
    /// </summary>
    void FinishStart()
    {
        Properties.CurrentStep = HomeStartStep.None;
        Broker.Default.Publish(new TogglePauseForBgMovie(IsPause: false));
        Broker.Default.Publish(new RootCanvasGroupFade(IsActive: true));
        Broker.Default.Publish(new ShowMissionGuideMessage());
        EntityRepository.Get<PlayerInstantMissionEntity>()?.UpdateMainMissionStatus();
        ComponentLocator.Get<TutorialSequenceManager>().Initialize(done: () => HoldPresentations(false));
    }

    // A link in the news may have led away from the greeting before Roll Call was held.
    IEnumerator Arrive()
    {
        if (HasLoginBonus)
        {
            yield return Show(LoginBonusViewName);
            yield return UntilOnTop();
        }
        yield return RefreshAndOfferEvents();
    }

    /// <summary>
    /// A guard is read only when its step's turn comes, so a login bonus that arrived during an
    /// earlier step is still shown. A step whose guard fails gives null and is passed over.
    /// </summary>
    IEnumerator? Run(HomeStartStep step) => step switch
    {
        HomeStartStep.Start => Introduce(),
        HomeStartStep.LoginInfo => ShowLoginPictures(),
        HomeStartStep.HomeEvent => RefreshAndOfferEvents(),
        HomeStartStep.InformationTop when HasAnnouncements => ShowNews(),
        HomeStartStep.LoginBonus when HasLoginBonus => Show(LoginBonusViewName),
        HomeStartStep.BreedContinue when IsBreeding => RequestBreedContinue(),
        HomeStartStep.UrlScheme => RedeemSerialCode(),
        _ => null,
    };

    IEnumerator Introduce()
    {
        // Already true when the screen need not wait for the curtain or was restored; otherwise
        // OnCurtainRisen sets it.
        yield return Wait.Until(() => isCurtainRising);
        var isIntroduced = false;
        homeUnitRouter.PlayIntroduction(() => isIntroduced = true);
        yield return Wait.Until(() => isIntroduced);
        Broker.Default.Publish(new TogglePauseForBgMovie(IsPause: true));
    }

    IEnumerator ShowLoginPictures()
    {
        yield return this.Send(new ArchiveIndexRequest()).WaitUntilOver();
        ReleaseMusic();
        if (EntityRepository.Get<InformationEntity>()?.UnseenLoginInfoImages() is [_, ..])
            yield return Show(LoginInfoViewName);
    }

    IEnumerator RefreshAndOfferEvents()
    {
        Events.RefreshAdvQueue();
        RequestHomeApi();
        // Read once, after the queue is refreshed and before the waits; it decides both the pause
        // here and whether OnStep is called below.
        var hasEvent = Events.HasEvent();
        if (hasEvent)
        {
            // The block ends with these braces, so taps are held back for the one second only, not
            // for the request that follows.
            using var block = this.BlockTaps();
            yield return Wait.Seconds(SecondsBeforeEvents);
        }
        // If a refresh was already under way, RequestHomeApi sent none, and this waits for the
        // earlier one.
        yield return Wait.While(() => requestingHome.Any);
        if (!hasEvent)
            yield break;
        yield return UntilOnTop();
        // Keeps the home music silent while the events are shown; ReleaseMusic below lifts this
        // once the screen is on top again.
        Broker.Default.Publish(new SuppressHomeBgm(IsSuppress: true, IsPlayImmediately: false));
        Events.OnStep();
        yield return UntilOnTop();
        ReleaseMusic();
    }

    // Its links lead so far away that this screen may be unloaded. It must not greet with the same news again.
    IEnumerator ShowNews()
    {
        yield return UntilOnTop();
        // The running loop is not disturbed, because its list was made beforehand. Only a reloaded
        // screen reads this and resumes at LoginBonus.
        Properties.CurrentStep = HomeStartStep.LoginBonus;
        ViewDirector.Push(InformationViewName);
    }

    IEnumerator RequestBreedContinue()
    {
        var request = this.Send(new UnitBreedContinueRequest());
        yield return request.WaitUntilOver();
        yield return UntilOnTop();
        // A request that was given up has no response, and then nothing is pushed and the start
        // goes on.
        if (request.Response is { } open && TownBreedSkillSelectProperties.Of(open) is { } choice)
            ViewDirector.Push(TownBreedSkillSelectProperties.ViewName, choice);
    }

    IEnumerator LetInWhoWaits()
    {
        // Lifts the pause set in OnLayerAppearOnce until this routine ends, so a waiting unit can
        // enter before the start is finished.
        using var allowed = this.AllowUnitEntrance();
        yield return Wait.While(() => ComponentLocator.GetOrNull<OpenUnitAvatar>() is { IsStandby: true });
        yield return UntilOnTop();
    }

    static IEnumerator RedeemSerialCode()
    {
        var isOver = false;
        ComponentLocator.Get<DynamicLinkManager>().CheckSerialCode(() => isOver = true);
        yield return Wait.Until(() => isOver);
    }

    /// <summary>
    /// Ends with the push and does not wait for the view to close; a caller that needs that must
    /// wait with UntilOnTop itself.
    /// </summary>
    IEnumerator Show(string viewName)
    {
        yield return UntilOnTop();
        ViewDirector.Push(viewName);
    }

    /// <summary>
    /// A missing View counts as being on top, since only an IsTopView of false fails the pattern.
    /// </summary>
    WaitCondition UntilOnTop() =>
        Wait.Until(() => View is not { IsTopView: false } && ViewDirector.IsIdle && Presenter.OnScreen is null);

    /// <summary>
    /// The hold set at the start of RunStartSteps is released only when the tutorial manager calls
    /// done in FinishStart.
    /// </summary>
    void HoldPresentations(bool isHeld)
    {
        Broker.Default.Publish(new ResumeResultSuppressMessage(this, isHeld));
        Broker.Default.Publish(new PlayerRankUpSuppressMessage(this, isHeld));
    }
}
