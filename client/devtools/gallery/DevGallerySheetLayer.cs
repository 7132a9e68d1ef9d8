namespace Pellox.Development;

/// <summary>A sheet with tabs, and all the code that one needs.</summary>
public sealed class DevGallerySheetLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;

    protected override void OnLayerAppearOnce()
    {
        dialog.OnClickButton.AddListener(_ => dialog.Close());
        dialog.OnClosed.AddListener(() => CloseView());
        dialog.Open();
    }
}
