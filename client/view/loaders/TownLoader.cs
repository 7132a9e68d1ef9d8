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

    protected override bool HasPreloadedImpl() => ComponentLocator.Get<NorsaSession>().IsDone;

    protected override void OnPostloadStartImpl()
    {
        ViewDirector.HomeViewName = HomeViewName;
        ViewDirector.Push(ResidentViewNames);
        ViewDirector.Push(HomeViewName);
    }

    protected override bool HasPostloadedImpl() => IsTopViewActive;
}
