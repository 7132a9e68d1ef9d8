namespace Pellox.Common;

/// <summary>Draws a fade into a texture, which can then be shown like any picture: tinted, cropped or under an effect.</summary>
public sealed class FadeUI : Component, IFade
{
    /// <summary>It stands on the camera's render layer, so that only the camera sees it.</summary>
    public FadeImage cutout = null!;

    public LayerCamera camera = null!;
    public RawImage output = null!;
    public Vector2 textureSize = new(640, 360);

    public float Range { get => cutout.Range; set => cutout.Range = value; }

    protected override void OnEnabled() =>
        output.RenderTexture = camera.Target = RenderTexture.GetTemporary((int)textureSize.X, (int)textureSize.Y);

    protected override void OnDisabled() => camera.Target?.Release();
}
