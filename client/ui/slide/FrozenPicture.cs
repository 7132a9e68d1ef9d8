namespace Pellox.Common;

/// <summary>Holds what the screen showed within its rectangle while things change beneath, and then wipes it away.</summary>
public sealed class FrozenPicture : Component
{
    public RawImage image = null!;
    public TextureAutoRelease texture = null!;
    public SeparationTransition wipe = null!;
    public UITextureLoader rule = null!;

    public void Freeze(CameraCaptureType type)
    {
        var shot = CameraCapture.ScreenShot(1, type);
        var area = Node.Rect.CanvasBounds;
        texture.Release();
        (image.RenderTexture, image.UvSize) = (shot, area.Size / Display.Size);
        image.UvOffset = (area.Center - area.Size / 2) / Display.Size + new Vector2(0.5f);
        wipe.Play(isSkip: true);
    }

    public void Thaw(bool isSkip) => wipe.Reverse(isSkip);

    public void Release() => texture.Release();
}
