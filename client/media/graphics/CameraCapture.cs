namespace Pellox.Common;

public enum CameraCaptureType { None = 0, Blur = 1, Raw = 2 }

/// <summary>Takes the screen's picture at once. Between its two messages, what must not be in the picture hides.</summary>
public static class CameraCapture
{
    const float Blur = 5;

    /// <summary>The caller releases the texture, or leaves that to a <see cref="TextureAutoRelease"/>.</summary>
    public static RenderTexture? ScreenShot(float renderScale, CameraCaptureType type)
    {
        if (type == CameraCaptureType.None)
            return null;
        var texture = RenderTexture.GetTemporary((int)(Display.PixelWidth * renderScale), (int)(Display.PixelHeight * renderScale));
        Broker.Default.Publish(new PreCaptureMessage());
        Guard.Run(() => texture.TakeScreen(type == CameraCaptureType.Blur ? Blur : 0), nameof(CameraCapture));
        Broker.Default.Publish(new PostCaptureMessage());
        return texture;
    }

    public readonly record struct PreCaptureMessage;

    public readonly record struct PostCaptureMessage;
}

/// <summary>Gives back the render texture of the image beside it when its object is destroyed.</summary>
public sealed class TextureAutoRelease : Component
{
    public RawImage rawImage = null!;

    public void Release()
    {
        rawImage.RenderTexture?.Release();
        rawImage.RenderTexture = null;
    }

    protected override void OnDestroyed() => Release();
}
