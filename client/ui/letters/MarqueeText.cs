namespace Pellox.Common;

/// <summary>One line in a window. If it is too wide it rests, runs out to the left and comes back from the right, over and over.</summary>
public sealed class MarqueeText : Component
{
    [Below] public Text messageText = null!;
    public float interval = 2;

    /// <summary>Seconds for each unit that it runs out.</summary>
    public float outDurationOffset = 0.025f;

    public float inDuration = 1;
    public Ease ease = Ease.Linear;

    /// <summary>It starts over whenever the words or its width change.</summary>
    public bool isAutoPlay = true;

    Align? defaultAlignment;
    (string Words, float ViewWidth) measured;
    float textWidth;
    float elapsed;
    bool isPaused;

    public bool IsScrolling { get; private set; }

    (string, float) Current => (messageText.Value, Node.Rect.Size.X);

    public void Set(string message) => messageText.Value = message;

    public void Play()
    {
        defaultAlignment ??= messageText.Align;
        (measured, textWidth, elapsed, isPaused) = (Current, messageText.PreferredWidth, 0, false);
        IsScrolling = textWidth > measured.ViewWidth;
        messageText.Align = IsScrolling ? Align.Left : defaultAlignment.Value;
        messageText.Rect.Offset = Vector2.Zero;
    }

    public void Stop() => IsScrolling = false;

    public void Pause() => isPaused = true;

    public void Resume() => isPaused = false;

    protected override void OnLateUpdate()
    {
        if (isAutoPlay && measured != Current)
            Play();
        if (!IsScrolling || isPaused)
            return;
        var outDuration = textWidth * outDurationOffset;
        elapsed = (elapsed + Time.UnscaledDelta) % (interval + outDuration + inDuration);
        var moving = elapsed - interval;
        var x = moving < outDuration
            ? -textWidth * ease.At(moving / outDuration)
            : measured.ViewWidth * (1 - ease.At((moving - outDuration) / inDuration));
        messageText.Rect.Offset = new(x, 0);
    }
}
