/*
 * Enters the tutorial scene in two stages. The postload start pushes the resident views, and the
 * postload check then waits until they are all active, restarts the tutorial step once and from
 * then on goes by the top view.
 */
using Korvane.Tutorial;

namespace Pellox.SceneLoaders;

/// <summary>Into the first-run tutorial. Its first screen waits for the resident views, because it sends them messages.</summary>
public sealed class TutorialLoader : BaseLoader
{
    const string HomeViewName = "TutorialHome";

    static readonly string[] ResidentViewNames =
    [
        "CommonOffscreenView", "CommonBgMovie", "CommonScreenTransition", "CommonMinimumFrontTop", "TutorialGlobalMenu",
        "TutorialBackgroundDownload", "TutorialBackground",
    ];

    bool isRestartStepOnce;

    public override string SceneName => Names.Scenes.Tutorial;

    /// <summary>
    /// A listed name that has no active view keeps this false, and with it the postload unfinished.
    /// </summary>
    static bool AreResidentsActive =>
        ResidentViewNames.All(name => ViewDirector.Current.AllViews.Any(view => view.Name == name && view.State == ViewState.Active));

    protected override void OnPostloadStartImpl()
    {
        // Left true from an earlier run, it would skip both the wait and the restart.
        isRestartStepOnce = false;
        ViewDirector.Current.HomeViewName = HomeViewName;
        ViewDirector.Current.Push(ResidentViewNames);
    }

    protected override bool HasPostloadedImpl()
    {
        if (isRestartStepOnce)
            return IsTopViewActive;
        // Even the call that restarts the step answers false, so the top view counts only from the
        // next one.
        isRestartStepOnce = AreResidentsActive;
        if (isRestartStepOnce)
            TutorialManager.Current.RestartStep();
        return false;
    }

    protected override void OnFinishedImpl() => TutorialManager.Current.UpdateResidentView();
}
