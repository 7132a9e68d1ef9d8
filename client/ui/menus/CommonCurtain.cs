namespace Pellox.Common;

/// <summary>Covers a screen on a <see cref="CurtainMessage"/>. Whenever it is switched on, it starts out of sight.</summary>
public sealed class CommonCurtain : Component
{
    public Tween animation = null!;

    public void FadeIn(bool isAnimation)
    {
        if (isAnimation)
            animation.PlayForward();
        else
            animation.SkipAnimation();
    }

    public void FadeOut(bool isAnimation)
    {
        if (isAnimation)
            animation.PlayBackward();
        else
            animation.Rewind();
    }

    protected override void OnCreated() => Broker.Default.Subscribe<CurtainMessage>(message =>
    {
        if (message.IsFadeIn)
            FadeIn(message.IsAnimation);
        else
            FadeOut(message.IsAnimation);
    }).AddTo(this);

    protected override void OnEnabled() => animation.Rewind();
}
