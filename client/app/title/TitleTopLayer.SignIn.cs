/*
 * Runs the sign-in as a chain of steps joined by dialogs: a step pushes a view and returns, and
 * OnLayerResumeFrom picks the next one from the type and content of the properties that come back.
 * What must outlast a step sits in PlayerInitializeTask, whose IsInitialized tells a signed-in
 * player from a newcomer, and in Properties.IsViewedServerChange. After a change of world the task
 * is cleared, because its result belongs to the world before.
 */
using Korvane.Tutorial;
using Pellox.SceneLoaders;

namespace Pellox.Title;

// From the click to the Town. A newcomer sees the worlds and agrees to the terms before the first day; whoever has played here is
// signed in first, and asked only if the terms have changed. Any step that is refused leaves the title waiting for the next click.
public sealed partial class TitleTopLayer
{
    const string PlayWorldConfirmViewName = nameof(PlayWorldConfirmViewName);

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The first match wins, so the terms case with the guard must stand before the one
        // without. Properties that match no case, such as terms left unsigned, do nothing.
        switch (properties)
        {
            case PopServerChangeProperties change:
                // Set even if no other world was picked: having seen the list is enough for
                // StartLoginProcess to go on to the terms.
                Properties.IsViewedServerChange = true;
                if (change.IsChange)
                    PlayerInitializeTask.Clear();
                break;
            case PopSerialPresentProperties { IsDecision: true }:
                // The earlier result is dropped first, and then the sign-in goes on as if the
                // title had been clicked, with the same checks.
                PlayerInitializeTask.Clear();
                OnTapTitle();
                break;
            case PopCommonDialogProperties { ViewName: PlayWorldConfirmViewName, ClickButtonType: ViewButtonType.Primary }:
                StartLoginProcess();
                break;
            // Already signed in means that a returning player has agreed to changed terms, so the
            // downloads come next. Otherwise it is a newcomer, who goes on to the tutorial.
            case TermsConfirmProperties { IsAgreed: true } when PlayerInitializeTask.IsInitialized:
                CheckUpdateDlcPhase();
                break;
            case TermsConfirmProperties { IsAgreed: true }:
                Tutorial.SendPassingPointLog(TutorialLogPassingPointType.TermsOfService);
                CheckTutorialSkipConfirm();
                break;
            case PopCommonDialogProperties { ViewName: TutorialSkipConfirmViewName, ClickButtonType: not ViewButtonType.Back } answer:
                OnAnswerSkip(isSkip: answer.ClickButtonType == ViewButtonType.Primary);
                break;
            case PopTutorialDownloadConfirmProperties { IsClickOk: true }:
                Tutorial.SendPassingPointLog(TutorialLogPassingPointType.ConfirmTutorialDlc);
                NextTutorialFlow();
                break;
            case TutorialDownloadProperties { IsCompleted: true }:
                PushTutorialInputName();
                break;
            case DownloadProperties { IsCompleted: true }:
                NextSceneToTown();
                break;
        }
    }

    void OnTapTitle()
    {
        // A click is ignored while tasks are queued, so it cannot start a second sign-in or scene
        // change on top of them.
        if (TaskQueue.Current.HasTasks())
            return;
        Broker.Default.Publish(new OnEnableDlcIndicatorMessage());
        if (WorldUtility.TakesLastPlace(WorldSettings.CurrentWorldId, WorldSettings.LoggedInWorldIds))
            AskForLastPlace();
        else
            StartLoginProcess();
    }

    static void AskForLastPlace() => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        ViewName = PlayWorldConfirmViewName,
        Title = LocalizationText.Get("dialog_title_confirm"),
        Message = LocalizationText.Format("PlayWorldConfirmDialog-Message", WorldUtility.Limit),
        Icon = "boat",
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LocalizationText.Get("dialog_button_ok"),
    });

    void StartLoginProcess()
    {
        // With no account and no finished tutorial, the first click opens the world list. Closing
        // the list sets IsViewedServerChange, so the second click gets as far as the terms.
        if (Deployment.HasPresetPlayer || Tutorial.IsTutorialEnd())
            PlayerInitialize();
        else if (Tutorial.AnyUserAccount || Properties.IsViewedServerChange)
            this.Send(new AgreementStatusRequest(), status => AskForTerms(status, otherwise: CheckTutorialSkipConfirm));
        else
            OpenWorldList();
    }

    static void AskForTerms(AgreementStatusResponse status, Action otherwise)
    {
        // If nothing needs signing, the caller's next step runs at once. If the dialog is pushed,
        // that step is not kept: OnLayerResumeFrom finds it again from IsInitialized, so the two
        // places must agree.
        if (!status.IsNeedSignAgreement)
        {
            otherwise();
            return;
        }
        ViewDirector.Push("TitleTermsConfirm", new TermsConfirmProperties
        {
            IsFirstAgree = status.IsFirstAgree,
            LatestAgreementId = status.latest_agreement_id,
            LatestPrivacyPolicyId = status.latest_privacy_policy_id,
        });
    }

    void PlayerInitialize()
    {
        // Keeps a second routine from starting while a sign-in is still under way.
        if (!PlayerInitializeTask.HasProcess)
            RoutineRunner.Run(SignIn(), this);
    }

    IEnumerator SignIn()
    {
        UISounds.Play(SeType.CallTitle);
        promptText.SetLocalizationKey("title.signing_in");
        new PlayerInitializeTask().AddToTaskQueue();
        // Renewed every frame, because the end of any dialog above lifts it.
        while (PlayerInitializeTask.HasProcess)
        {
            BlockTouch();
            yield return null;
        }
        UnblockTouch();
        // A sign-in that failed ends here, after touch has been given back, so the player can
        // click again.
        if (!PlayerInitializeTask.IsInitialized)
            yield break;
        if (Deployment.HasPresetPlayer)
            PresetMemories.MakeUp();
        AskForTerms(PlayerInitializeTask.Agreements, otherwise: CheckUpdateDlcPhase);
    }

    static void CheckUpdateDlcPhase()
    {
        // The clearing must come before the check below, so that files dropped here are counted as
        // missing.
        if (!LaunchInformation.IsSkipTitleCacheClear)
            TitleDownloads.ClearDlcIfNeeded();
        var others = TitleDownloads.GetOtherDownloadInformation();
        if (!DlcUtility.CheckDlc(DlcRequiredTimingType.Title, others).IsNeeded)
        {
            NextSceneToTown();
            return;
        }
        ViewDirector.Push("CommonDownload", new DownloadProperties
        {
            LoadMode = LoadMode.MultiRequired,
            RequiredTimingType = DlcRequiredTimingType.Title,
            DownloadInfomation = others,
        });
    }

    static void NextSceneToTown()
    {
        UISounds.Play(SeType.MoveTitle);
        new SceneTransitionTask(new TownLoader()).AddToTaskQueue();
    }
}
