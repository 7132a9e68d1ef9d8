/*
 * Lists the asset names under "Effects/", grouped by the folder below it, and spawns the chosen
 * one in the common overlay. Next, back and a typed name all end in Play, which shows the path and
 * has OnRePlay spawn it. The frame rate belongs to the whole app, so it is saved at the start and
 * put back on exit.
 */
namespace Pellox.Development;

/// <summary>Steps through the effects of the catalogue, at 30 or 60 frames a second.</summary>
public sealed class TestEffectViewLayer : TestScreen
{
    const string Prefix = "Effects/";

    public Dropdown dropDown = null!;
    public TextField inputPath = null!;
    public Text effectPathText = null!;
    public CommonPushButton changeFps = null!;

    ILookup<string, string> effects = null!;
    EffectContainer? effectContainer;
    /// <summary>
    /// -1 means that nothing of this category was shown yet, so the first "next" lands on 0.
    /// </summary>
    int effectIndex = -1;
    int defaultTargetFps;

    /// <summary>
    /// Goes back to 0 after the last: of three effects, index 2 is followed by 0, while
    /// OnBackSelect stops at 0. A category without effects gives an empty path, which OnRePlay
    /// skips.
    /// </summary>
    public void OnNextSelect() => Select(effectIndex + 1 < effects[dropDown.Caption].Count() ? effectIndex + 1 : 0);

    public void OnBackSelect() => Select(Math.Max(0, effectIndex - 1));

    public void OnRePlay()
    {
        if (effectPathText.Value is not "")
            effectContainer = ComponentLocator.Get<CommonOverlayObjects>().SpawnEffect(effectPathText.Value);
    }

    public void OnChangeFpsPush() => UseFps(AppGlobalSettings.TargetFps == 60 ? 30 : 60);

    protected override void InitializeOnce()
    {
        defaultTargetFps = AppGlobalSettings.TargetFps;
        UseFps(30);
        // "Effects/Hit/a" goes under "Hit". Sorting comes before grouping, so both the categories
        // and the effects in them are in order.
        effects = Indexer.GetAllAssetNames.Where(name => name.StartsWith(Prefix, StringComparison.Ordinal)).Order(StringComparer.Ordinal)
            .ToLookup(name => name.Split('/')[1]);
        dropDown.Setup(effects.Select(category => category.Key));
        dropDown.Chosen.AddListener(() => effectIndex = -1);
        inputPath.Submitted.AddListener(() =>
            Play(ResourcePaths.Format(PathType.Effects, dropDown.Caption, inputPath.Value, inputPath.Value)));
    }

    protected override void OnLayerExit()
    {
        AppGlobalSettings.TargetFps = defaultTargetFps;
        effectContainer.OrNull()?.ClearAll();
    }

    void UseFps(int fps) => (AppGlobalSettings.TargetFps, changeFps.LabelText) = (fps, $"{fps}fps");

    void Select(int index) => Play(effects[dropDown.Caption].ElementAtOrDefault(effectIndex = index) ?? "");

    void Play(string path)
    {
        effectPathText.Value = path;
        OnRePlay();
    }
}
