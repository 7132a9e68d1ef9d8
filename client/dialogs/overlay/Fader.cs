namespace Pellox.Common;

/// <summary>Something that covers the screen by degrees.</summary>
public interface IFade
{
    /// <summary>From 0, nothing covered, to 1.</summary>
    float Range { get; set; }
}

/// <summary>Covers and uncovers the screen in real time. A fade goes on from wherever the last one stands.</summary>
public sealed class Fader : Component
{
    public FadeImage? fadeImage;

    /// <summary>Serves where there is no image.</summary>
    public FadeUI? fadeUI;

    /// <summary>If there is one, it is used unless the image has been given a mask of its own.</summary>
    public FadeCurtain? curtain;

    readonly RoutineSlot ramp = new();

    public IFade FadeWorker => curtain is not null && Cutout.Mask is null ? curtain : (IFade?)fadeImage ?? fadeUI!;

    FadeImage Cutout => fadeImage ?? fadeUI!.cutout;

    public void FadeOut(float time, Action? onDone = null) => ramp.Start(this, Ramp(1, time, onDone));

    public void FadeIn(float time, Action? onDone = null) => ramp.Start(this, Ramp(0, time, onDone));

    /// <summary>A mask that cannot be loaded leaves the present one in place.</summary>
    public void Apply(FadeParameters parameters)
    {
        var (worker, range) = (FadeWorker, FadeWorker.Range);
        Cutout.Color = parameters.CurtainColor;
        Cutout.Mask = string.IsNullOrEmpty(parameters.TextureName)
            ? null
            : BuiltIn.Load<Sprite>($"{FadeImage.MaskFolder}/{parameters.TextureName}") ?? Cutout.Mask;
        if (FadeWorker != worker)
            (worker.Range, FadeWorker.Range) = (0, range);
    }

    IEnumerator Ramp(float target, float time, Action? onDone)
    {
        var start = FadeWorker.Range;
        var end = Time.Real + time * Math.Abs(target - start);
        while (Time.Real < end)
        {
            FadeWorker.Range = target - Math.Sign(target - start) * (float)(end - Time.Real) / time;
            yield return null;
        }
        FadeWorker.Range = target;
        onDone?.Invoke();
    }
}
