namespace Pellox.Views;

/// <summary>Stands in for the layers of a view that cannot show its own, says so, and leads back.</summary>
public sealed class ViewNoticeLayer : ViewLayer
{
    public const string SceneName = nameof(ViewNoticeLayer);

    public CommonUniqueDialog dialog = null!;

    // Only a popup over another view has something behind it; anywhere else the notice brings a backdrop.
    protected override void InitializeOnce()
    {
        Node.SetState("alone", View is not PopupView { Order: > 1 });
        dialog.OnClosed.Subscribe(_ => Leave()).AddTo(this);
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    // Where there is nothing to go back to, the view is tried again.
    void Leave()
    {
        if (View is { Order: 1, IsTopView: true } && ViewDirector.HomeViewName is null)
            ViewDirector.Replace(View.Name, Properties);
        else
            CloseView();
    }
}
