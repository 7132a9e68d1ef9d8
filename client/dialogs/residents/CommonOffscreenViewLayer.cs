namespace Pellox.Common;

/// <summary>The offscreen camera has a new texture.</summary>
public readonly record struct OffscreenRenderTextureRebuildMessage;

/// <summary>
/// Shows behind the Town's screens what the offscreen camera sees of a stage. It starts covered, and while it is covered neither the
/// camera nor its picture costs anything.
/// </summary>
public sealed class CommonOffscreenViewLayer : ViewLayer
{
    const float SettleSeconds = .2f;

    public int maxTextureSize = 4096;
    public float faderDuration = .2f;

    /// <summary>Camera, picture and cover.</summary>
    public Node display = null!;

    public LayerCamera offscreenCamera = null!;
    public RawImage rawImage = null!;
    public Node fader = null!;

    Tweener? faderTweener;
    RenderTexture? renderTexture;
    float sizeChangedTimer;
    bool isRequireRebuildRT;

    public float RenderScale => ComponentLocator.Get<GraphicsSettings>().RenderScale;
    public bool IsCanvasOn => display.ActiveSelf;
    public int ActualWidth => Scaled(ReferenceResolution.X);
    public int ActualHeight => Scaled(ReferenceResolution.Y);

    public void RequireRebuildRT() => isRequireRebuildRT = true;

    /// <summary>Uncovers the picture.</summary>
    public void FadeIn(bool isAnimated)
    {
        display.SetActive(true);
        FadeCover(0, isAnimated);
    }

    /// <summary>Covers the picture.</summary>
    public void FadeOut(bool isAnimated) => FadeCover(1, isAnimated);

    protected override void OnUpdate()
    {
        if (IsCanvasOn && fader.Alpha >= 1 && faderTweener is not { IsPlaying: true })
            display.SetActive(false);
        if (!IsCanvasOn || View is { State: not ViewState.Active })
            return;
        if (!isRequireRebuildRT && renderTexture?.Size == new SkiaSharp.SKSizeI(ActualWidth, ActualHeight))
            return;
        // A burst of changes rebuilds once.
        if (renderTexture is null || (sizeChangedTimer += Time.Delta) >= SettleSeconds)
            SetupTexture();
    }

    protected override void OnDestroyed()
    {
        faderTweener?.Kill();
        renderTexture?.Release();
    }

    int Scaled(float side) => (int)MathF.Round(Math.Min(side * RenderScale, maxTextureSize));

    void FadeCover(float alpha, bool isAnimated)
    {
        faderTweener?.Kill();
        faderTweener = isAnimated ? fader.FadeTo(alpha, faderDuration) : null;
        if (!isAnimated)
            fader.Alpha = alpha;
    }

    void SetupTexture()
    {
        (sizeChangedTimer, isRequireRebuildRT) = (0, false);
        renderTexture?.Release();
        rawImage.RenderTexture = offscreenCamera.Target = renderTexture = RenderTexture.GetTemporary(ActualWidth, ActualHeight);
        Broker.Default.Publish(new OffscreenRenderTextureRebuildMessage());
    }
}
