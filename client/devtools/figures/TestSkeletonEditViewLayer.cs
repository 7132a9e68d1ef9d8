/*
 * Sets a loaded figure against its performer's large portrait, so that the placement can be
 * adjusted and copied out as text. After each load the layer applies the figure's own
 * `memberTopParameter` and brings the portrait up to date.
 */
using SkiaSharp;

namespace Pellox.Development;

/// <summary>A figure over its portrait, to find the placement in which they agree.</summary>
public sealed class TestSkeletonEditViewLayer : TestScreen
{
    public SkeletonViewer skeletonViewer = null!;
    public AvatarLargeMask avatarLarge = null!;
    public CommonPushButton avatarLargeToggle = null!;

    public void SetAvatarLarge()
    {
        avatarLarge.Node.SetActive(avatarLargeToggle.IsOn);
        // The portrait is set up only while it is shown, so this method has to run again when the
        // toggle is turned on.
        if (avatarLargeToggle.IsOn)
            avatarLarge.Setup(skeletonViewer.unitIdDropdown.Current.Id);
    }

    public void Tint(SKColor color) => avatarLarge.textureLoader.Node.Get<Image>()!.Color = color;

    public void OnClickStop() => skeletonViewer.Controller?.Stop(0);

    public void OnClickClipboard()
    {
        if (skeletonViewer.Controller is not { } figure)
            return;
        Device.Current.Clipboard = figure.GetParameterString();
        this.ShowLocalizedToast("dev.figure.copied");
    }

    protected override void OnLayerAppearOnce()
    {
        // Attached before `InitializeViewer`, so that the first load is not missed.
        skeletonViewer.OnLoaded.AddListener(_ =>
        {
            skeletonViewer.Placement = skeletonViewer.Controller?.memberTopParameter ?? new();
            SetAvatarLarge();
        });
        skeletonViewer.InitializeViewer();
    }
}
