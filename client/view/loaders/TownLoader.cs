using Pellox.Town.Home;

namespace Pellox.SceneLoaders;

/// <summary>Into the Town: its resident views, and the home screen above them.</summary>
public sealed class TownLoader : BaseLoader
{
    const string HomeViewName = "TownHome";

    static readonly string[] ResidentViewNames =
    [
        "CommonOffscreenView", "CommonBgMovie", "CommonScreenTransition", "CommonGlobalMenu", "CommonChat", "CommonFrontTop",
        "TownResidentProduce",
    ];

    public override string SceneName => Names.Scenes.Town;

    // The sign-in would wait behind this very move, so the queue is set aside for it.
    protected override void OnPreloadStartImpl()
    {
        if (PlayerInitializeTask.IsInitialized)
            return;
        var queue = TaskQueue.Current;
        queue.StashQueue();
        queue.Add(new PlayerInitializeTask());
        queue.PopStashedQueue();
    }

    protected override bool HasPreloadedImpl() => ComponentLocator.Get<NorsaSession>().HasAccessToken && PlayerInitializeTask.IsInitialized;

    protected override void OnPostloadStartImpl()
    {
        ViewDirector.Current.HomeViewName = HomeViewName;
        ViewDirector.Current.Push(ResidentViewNames);
        ViewDirector.Current.Push(HomeViewName, new HomeProperties { IsWaitFadeRising = true, CurrentStep = HomeStartStep.Start });
    }

    protected override bool HasPostloadedImpl() => IsTopViewActive;
}
