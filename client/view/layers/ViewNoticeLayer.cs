namespace Pellox.Views;

/// <summary>Stands in for the layers of a view that cannot show its own, says why, and leads back.</summary>
public sealed class ViewNoticeLayer : ViewLayer
{
    public const string SceneName = nameof(ViewNoticeLayer);

    public CommonUniqueDialog dialog = null!;

    // The layout knows a state for each kind of failure. A screen, unlike a popup, has nothing behind it and needs a backdrop.
    protected override void InitializeOnce()
    {
        Node.SetState("failed", View?.Failure is ViewFailure.LoadFailed or ViewFailure.Broken);
        Node.SetState("alone", View is not PopupView);
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
    }

    protected override void OnLayerAppearOnce() => dialog.Open();
}
