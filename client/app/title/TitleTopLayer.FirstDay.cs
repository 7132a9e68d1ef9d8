/*
 * Leads a newcomer from the agreed terms to the tutorial scene, or to the name entry if the
 * tutorial is skipped. CheckTutorialSkipConfirm is the way in. The dialogs pushed here answer
 * through OnLayerResumeFrom, which then calls OnAnswerSkip, NextTutorialFlow or
 * PushTutorialInputName.
 */
using Korvane.Tutorial;
using Pellox.SceneLoaders;

namespace Pellox.Title;

// From the terms into the first day, or past it for whoever has had one in another world.
public sealed partial class TitleTopLayer
{
    /// <summary>
    /// Marks the answer of this dialog, since other common dialogs come back with the same type of
    /// properties.
    /// </summary>
    const string TutorialSkipConfirmViewName = nameof(TutorialSkipConfirmViewName);

    static TutorialManager Tutorial => TutorialManager.Current;

    static void CheckTutorialSkipConfirm()
    {
        if (!Tutorial.CanTutorialSkip)
        {
            CheckDlcForTutorial();
            return;
        }

        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            ViewName = TutorialSkipConfirmViewName,
            Title = LocalizationText.Get("ConfirmSkip"),
            Message = LocalizationText.Get("TutorialSkipConfirm-Message"),
            Icon = "suitcase",
            // Whoever is in this harbour by mistake must be able to stay on the title.
            BackButton = LocalizationText.Get("dialog_button_cancel"),
            SecondaryButton = LocalizationText.Get("dialog_button_no"),
            PrimaryButton = LocalizationText.Get("dialog_button_yes"),
        });
    }

    static void OnAnswerSkip(bool isSkip)
    {
        // No plays the tutorial. Yes fetches what is missing, if anything, before the name is
        // asked. Back does not get here, because OnLayerResumeFrom filters it out.
        if (!isSkip)
            CheckDlcForTutorial();
        else if (TutorialDownloadProperties.ForWhatIsMissing(isSkip: true, TitleDownloads.GetOtherDownloadInformation()) is { } download)
            ViewDirector.Push(TutorialDownloadProperties.ViewName, download);
        else
            PushTutorialInputName();
    }

    static void CheckDlcForTutorial()
    {
        // With 0 bytes there is nothing to ask about, and IsSkipDownloadConfirm can let other
        // sizes through without a question.
        var bytes = DlcUtility.CheckDlc(DlcRequiredTimingType.Tutorial).Files.GetTotalSizeInBytes();
        if (bytes == 0 || DlcUtility.IsSkipDownloadConfirm(bytes))
            NextTutorialFlow();
        else
            ViewDirector.Push("TutorialDownloadConfirmDialog", new TutorialDownloadConfirmProperties { DownloadBytes = bytes });
    }

    static void NextTutorialFlow()
    {
        // Queued ahead of the scene change, and the order must stay so.
        new TutorialInitializeTask().AddToTaskQueue();
        new SceneTransitionTask(new TutorialLoader()).AddToTaskQueue();
        UISounds.Play(SeType.MoveTitle);
    }

    static void PushTutorialInputName() =>
        ViewDirector.Push(TutorialInputNameProperties.ViewName, new TutorialInputNameProperties { IsSelectedSkipTutorial = true });
}
