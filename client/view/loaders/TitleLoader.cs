namespace Pellox.SceneLoaders;

/// <summary>To the title screen that the game data schedules for today.</summary>
public sealed class TitleLoader : BaseLoader
{
    static TitleLoader() => MainLoop.Resetting += () => StartCharacterId = 0;

    /// <summary>The character that the download screens show.</summary>
    public static int StartCharacterId { get; set; }

    public override string SceneName => Names.Scenes.Title;

    /// <summary>Of the rows that apply here and now, the one that started last. A row without both dates never applies.</summary>
    public static TitleSwitchScheduleData? GetTitleSwitchSchedule() => MasterDataManager.Current.TitleSwitchSchedule
        .Where(row => ServerDateTime.IsValidWithNotDefault(row.StartAt, row.EndAt) && row.LimitedRegion.IsEnabledRegion())
        .MaxBy(row => row.StartAt);

    /// <summary>The scheduled title layer, or the usual one if there is none or its scene is not delivered.</summary>
    public static string[] GetFlexibleLayerNames(View view) =>
        [GetTitleSwitchSchedule()?.LayerName is { } scheduled && SceneContent.Exists(scheduled) ? scheduled : Names.Scenes.TitleTopLayer];

    protected override void OnPreloadStartImpl() => Curtain?.LoadDlcIndicator(GetTitleSwitchSchedule());

    protected override void OnPostloadStartImpl()
    {
        ViewDirector.Current.Push(["CommonScreenTransition", "CommonMinimumFrontTop"]);
        ViewDirector.Current.Push("TitleTop");
    }

    protected override bool HasPostloadedImpl() => Curtain is not { HasLoading: true } && IsTopViewActive;
}
