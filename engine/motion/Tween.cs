namespace Korvane.Engine;

/// <summary>
/// A tween placed in a layout: from a displacement to where the object stands (<c>fromY=24 fromAlpha=0</c>), or away from there
/// (<c>toScale=1.1</c>). Tags act on this object alone.
/// </summary>
public sealed class Tween : Component, IUIAnimation
{
    const string NotWaitedFor = "wait-ignore";

    Tweener? tweener;

    /// <summary>Its tags, with commas between them.</summary>
    [Main]
    public string Id
    {
        get;
        set => (field, AnimationTags) = (value, value.Split(',', StringSplitOptions.TrimEntries));
    } = "";

    public float? FromX { get; set; }
    public float? FromY { get; set; }
    public float? FromAlpha { get; set; }
    public float? FromScale { get; set; }
    public float? FromTurn { get; set; }
    public float? ToX { get; set; }
    public float? ToY { get; set; }
    public float? ToAlpha { get; set; }
    public float? ToScale { get; set; }
    public float? ToTurn { get; set; }

    public float Seconds { get; set; } = 0.25f;
    public float Delay { get; set; }
    public Ease Ease { get; set; }

    /// <summary>Swaps start and end, which makes an exit of an entrance.</summary>
    public bool Reverse { get; set; }

    /// <summary>Never ends; it starts by itself unless it has tags.</summary>
    public bool Endless { get; set; }

    /// <summary>Every second pass goes back.</summary>
    public bool Yoyo { get; set; }

    public int Loops { get; set; } = 1;

    /// <summary>Starts whenever its object is shown.</summary>
    public bool Auto { get; set; }

    public bool Unscaled { get; set; }

    public LayoutEvent Done { get; } = new();

    /// <summary>Playing backward has reached the start.</summary>
    public LayoutEvent Rewound { get; } = new();

    /// <summary>The player's wish for lighter motion: what fades in or out does not slide as well.</summary>
    public static bool FadesOnly { get; set; }

    public string[] AnimationTags { get; private set; } = [""];
    public string[] SkipAnimationTags => [];
    public bool ActsInInactive => false;

    /// <summary>Whether a screen must wait for it: never for an endless one or one without tags.</summary>
    public bool IsPlaying => IsMoving && !Endless && Id.Length > 0 && !Id.Contains(NotWaitedFor, StringComparison.Ordinal);

    public bool IsMoving => tweener is { IsPlaying: true };

    public Tweener Tweener => tweener ??= Tweens.Progress(this, Seconds, Show)
        .SetDelay(Delay).SetEase(share => Ease.At(share)).SetUnscaled(Unscaled)
        .SetLoops(Endless ? Tweener.Endless : Loops, Yoyo ? LoopType.Yoyo : LoopType.Restart)
        .OnComplete(Done.Invoke).OnRewound(Rewound.Invoke).Keep().Pause();

    /// <summary>Restarts, delay included.</summary>
    public void PlayAnimation()
    {
        Tweener.SetDelay(Delay).Restart();
        Show(0);
    }

    public void StopAnimation() => tweener?.Pause();

    public void SkipAnimation() => Tweener.Complete();

    /// <summary>Restarts the tweens of this object that carry the tag.</summary>
    public void Play(string tag)
    {
        foreach (var component in Node.ComponentSpan)
        {
            if (component is Tween tween && tween.AnimationTags.Contains(tag))
                tween.PlayAnimation();
        }
    }

    /// <summary>Goes on toward the end from where it stands.</summary>
    public void PlayForward() => Tweener.Play();

    /// <summary>Goes back toward the start from where it stands.</summary>
    public void PlayBackward() => Tweener.PlayBackward();

    /// <summary>Jumps to the start and stays there.</summary>
    public void Rewind()
    {
        Tweener.Rewind();
        Show(0);
    }

    protected override void OnEnabled()
    {
        if (Auto || (Endless && Id.Length == 0))
            PlayAnimation();
    }

    // Others finish unseen, as their callers expect; this one would cost every frame for nothing.
    protected override void OnDisabled()
    {
        if (Endless && (Auto || Id.Length == 0))
            StopAnimation();
    }

    void Show(float share)
    {
        var slides = FadesOnly && (FromAlpha ?? ToAlpha) < 1 ? 0 : 1;
        var from = new Pose(FromX * slides, FromY * slides, FromAlpha, FromScale, FromTurn);
        var to = new Pose(ToX * slides, ToY * slides, ToAlpha, ToScale, ToTurn);
        Pose.Show(Node, from, to, Reverse ? 1 - share : share);
    }
}
