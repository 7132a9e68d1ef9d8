namespace Pellox.Development;

/// <summary>The developers' own canvas. It stands on no stack, so that the game below it stays as it is.</summary>
public sealed class DebugPanel : Component
{
    const string TemplatePath = "Development/DebugPanel";

    public Node menu = null!;
    public Node buttonOpen = null!;
    public DebugMenu debugMenu = null!;

    public DebugMenu DebugMenu => debugMenu;

    /// <summary>The first call fetches the panel, which needs the catalogue.</summary>
    public static void Toggle()
    {
        if (ComponentLocator.GetOrNull<DebugPanel>() is { } panel)
            panel.ShowMenu(!panel.menu.ActiveSelf);
        else if (Indexer.IsReady)
            AssetBundleSpawner.SpawnAsync(TemplatePath, null, can: () => ComponentLocator.GetOrNull<DebugPanel>() is null);
    }

    public void OnClickOpen() => ShowMenu(true);

    public void Close() => ShowMenu(false);

    protected override void OnCreated() => Node.SurviveSceneLoads();

    void ShowMenu(bool isShown)
    {
        if (isShown)
            debugMenu.redisplay.SetVisible(true);
        menu.SetActive(isShown);
        buttonOpen.SetActive(!isShown);
    }
}
