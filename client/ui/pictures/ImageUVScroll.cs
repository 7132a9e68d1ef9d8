namespace Pellox.Common;

/// <summary>Lets a picture flow through its rectangle, beginning again at its edges.</summary>
public sealed class ImageUVScroll : Component
{
    public RawImage image = null!;

    /// <summary>Put into the image, unless code does that.</summary>
    [Main] public Sprite? picture;

    public float scrollU;
    public float scrollV = -0.5f;
    public float duration = 15;
    public int setLoop = Tweener.Endless;
    public Ease ease = Ease.Linear;

    Tweener? flow;

    protected override void OnCreated()
    {
        (image.Texture, image.Repeats) = (picture?.Image ?? image.Texture, true);
        flow = Tweens.To(this, () => image.UvOffset, offset => image.UvOffset = offset, new Vector2(scrollU, scrollV), duration)
            .SetEase(ease).SetLoops(setLoop);
    }

    protected override void OnEnabled() => flow?.Play();

    protected override void OnDisabled() => flow?.Pause();
}
