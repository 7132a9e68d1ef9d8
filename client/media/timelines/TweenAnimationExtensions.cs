namespace Pellox.Timelines;

public static class TweenAnimationExtensions
{
    /// <summary>Subscribing plays it, with the tweens of the same id beside it; its end completes the stream.</summary>
    public static Observable<Unit> PlayAsObservable(this Tween animation) => Observable.Defer(() =>
    {
        foreach (var tween in animation.Node.Components.OfType<Tween>().Where(tween => tween.Id == animation.Id))
            tween.PlayAnimation();
        return animation.Done.Take(1);
    });

    /// <summary>Subscribing restarts it, each end is emitted, and disposing stops it.</summary>
    public static Observable<Tween> RestartAsObservable(this Tween animation) =>
        animation.Done.Select(_ => animation).Do(onSubscribe: animation.PlayAnimation, onDispose: animation.StopAnimation);
}
