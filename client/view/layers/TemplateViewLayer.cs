namespace Pellox.Views;

/// <summary>The smallest screen: it logs its hooks, to show their order.</summary>
public sealed class TemplateViewLayer : ViewLayer
{
    public CommonPushButton backButton = null!;
    public Text urlText = null!;

    protected override void InitializeOnce() => backButton.OnClickUp.AddListener(() => CloseView());

    protected override void OnFinishAppearAnimation() => urlText.Set(ViewDirector.Url);

    protected override void OnLayerEnter() => Log.Info($"OnLayerEnter: {this}");
    protected override void OnLayerResume() => Log.Info($"OnLayerResume: {this}");
    protected override void OnLayerAppearOnce() => Log.Info($"OnLayerAppearOnce: {this}");
    protected override void OnLayerAppear() => Log.Info($"OnLayerAppear: {this}");
    protected override void OnLayerExit() => Log.Info($"OnLayerExit: {this}");
    protected override void OnLayerPause() => Log.Info($"OnLayerPause: {this}");
    protected override void OnLayerDisappear() => Log.Info($"OnLayerDisappear: {this}");
    protected override void OnLayerResumeFrom(string viewName, Properties? properties) =>
        Log.Info($"OnLayerResumeFrom: {this}, {viewName}");
}
