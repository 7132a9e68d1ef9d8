namespace Pellox.Common;

/// <summary>Wipes graphics in, dark places of a rule picture first, or out again. The picture lies over this object's rectangle.</summary>
public sealed class SeparationTransition() : MaterialEffect(Effects.Separation)
{
    const float MinValue = 0.0001f;
    const float MaxValue = 1;

    /// <summary>It need not be shown. Without a picture the graphics fade.</summary>
    public Image ruleImage = null!;

    public List<Graphic> graphics = [];
    public float brighten;

    /// <summary>How soft the wipe's edge is, as a share of the rule's tones.</summary>
    public float width;

    public float duration = 1;
    public Ease ease = Ease.Linear;
    public Curve? animationCurve;
    public AutoPlayMode autoPlayMode;
    public bool isOnEnabledFirstTake;

    Tweener? tweener;
    bool isFirst = true;

    public enum AutoPlayMode { None = 0, Normal = 1, Reverse = 2 }

    public bool IsPlaying => tweener is { IsPlaying: true };

    public void Play(bool isSkip = false) => Animate(MinValue, MaxValue, isSkip);

    public void Reverse(bool isSkip = false) => Animate(MaxValue, MinValue, isSkip);

    /// <summary>Jumps to where playing by itself would end.</summary>
    public void Complete() => AutoPlay(isSkip: true);

    public void SetGraphics(IEnumerable<Graphic> targets)
    {
        foreach (var graphic in graphics.Where(graphic => graphic.Material == Material))
            graphic.Material = null;
        graphics = [.. targets];
        Dress();
    }

    protected override void OnEnabled()
    {
        if (autoPlayMode != AutoPlayMode.None && (isFirst || !isOnEnabledFirstTake))
            AutoPlay(isSkip: false);
        isFirst = false;
    }

    void AutoPlay(bool isSkip)
    {
        if (autoPlayMode == AutoPlayMode.Reverse)
            Reverse(isSkip);
        else
            Play(isSkip);
    }

    void Dress() => graphics.ForEach(graphic => graphic.Material = Material);

    void Animate(float fromPower, float toPower, bool isSkip)
    {
        tweener?.Kill();
        Dress();
        Material.SetTexture("_SeparationTex", ruleImage.Sprite?.Image);
        Material.SetFloat("_Brighten", brighten);
        Material.SetFloat("_Width", width);
        tweener = Tweens.FromTo(this, fromPower, toPower, duration, SetPower)
            .SetEase(animationCurve is null ? share => ease.At(share) : animationCurve.Evaluate);
        if (isSkip)
            tweener.Complete();
    }

    void SetPower(float power)
    {
        Material.SetMatrix("_WorldToSeparationTexMatrix", Material.MatrixOf(Node.Rect));
        Material.SetFloat("_Power", power >= 1 ? 1 : Math.Max(power, 0) * (width + 1) - width);
    }
}
