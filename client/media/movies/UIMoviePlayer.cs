namespace Pellox.Movies;

/// <summary>A movie that can be faded in and out.</summary>
public class UIMoviePlayer : MoviePlayerBase
{
    /// <summary>What fades; by default this object.</summary>
    public Node? fader;

    public float fadeDuration = .3f;

    bool isFading;

    Node Fader => fader ?? Node;

    public void SetAlpha(bool isShow) => Fader.Alpha = isShow ? 1 : 0;

    /// <summary>Ignored, and without its callback, while a fade runs.</summary>
    public void DoAlphaFade(bool isShow, Action<bool>? onCompleted = null)
    {
        if (isFading)
            return;
        isFading = true;
        Fader.FadeTo(isShow ? 1 : 0, fadeDuration)
            .OnComplete(() =>
            {
                isFading = false;
                onCompleted?.Invoke(isShow);
            })
            .AddTo(this);
    }
}
