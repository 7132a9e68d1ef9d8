namespace Korvane.Town.Live.GameEvent;

/// <summary>
/// An opponent's HP, drained lap by lap: a lap is 100%, and the next one shows behind it. At the end it is in the state "complete" if
/// all laps are gone, and "fantastic" if at least one is.
/// </summary>
public sealed class GameEventLapGauge : Component
{
    const int GaugeMaxPercentage = 100;
    const int GaugeFewPercentage = 20;

    public Gauge gauge = null!;
    public Text gaugeText = null!;

    /// <summary>The laps take turns with them.</summary>
    public List<SkiaSharp.SKColor> lapColors = [];

    public SkiaSharp.SKColor gaugeFewColor;
    public SkiaSharp.SKColor emptyColor;
    public SeType loopSound = SeType.GameEventRaidBossResultGaugeLoop;
    public SeType completeSound = SeType.GameEventRaidBossResultGaugeComplete;

    /// <summary>The seconds of one lap.</summary>
    public float duration = 0.7f;

    int damagePercentage;
    int hpMaxPercentage;
    int lapsGone;
    int gaugeSeChannel = -1;

    /// <summary>With the number of the laps that are gone.</summary>
    public event Action<int>? LapEnded;

    /// <summary>With the damage shown so far.</summary>
    public event Action<int>? Drained;

    public event Action? Ended;

    public bool IsDone { get; private set; }
    public bool IsCompleteTag => damagePercentage >= hpMaxPercentage;
    public bool IsFantasticTag => !IsCompleteTag && damagePercentage >= GaugeMaxPercentage;

    int Laps => Math.Max(1, hpMaxPercentage / GaugeMaxPercentage);

    public void Setup(int damageRate, int hpMaxRate)
    {
        (damagePercentage, hpMaxPercentage) = (damageRate, hpMaxRate);
        Show(0);
    }

    public void Play()
    {
        if (IsDone)
            return;
        gaugeSeChannel = damagePercentage > 0 ? loopSound.Play(isLoop: true) : -1;
        var seconds = duration * Math.Clamp(damagePercentage / (float)GaugeMaxPercentage, 1, Laps);
        Tweens.FromTo(this, 0, damagePercentage, seconds, Show).SetEase(Ease.Linear).OnComplete(Complete);
    }

    public void Complete()
    {
        if (IsDone)
            return;
        IsDone = true;
        Tweens.Kill(this);
        Show(damagePercentage);
        StopSound();
        Node.SetState("complete", IsCompleteTag);
        Node.SetState("fantastic", IsFantasticTag);
        if (IsCompleteTag)
            completeSound.Play();
        Ended?.Invoke();
    }

    protected override void OnDisabled() => StopSound();

    // Damage beyond the last lap is told in the text, while the bar stays empty.
    void Show(float damage)
    {
        var lap = Math.Min((int)damage / GaugeMaxPercentage, Laps - 1);
        var left = Math.Max(0, GaugeMaxPercentage * (lap + 1) - damage);
        gaugeText.Set((int)damage);
        gauge.Value = left / GaugeMaxPercentage;
        gauge.Fill = Laps == 1 && left <= GaugeFewPercentage ? gaugeFewColor : lapColors[lap % lapColors.Count];
        gauge.Track = lap < Laps - 1 ? lapColors[(lap + 1) % lapColors.Count] : emptyColor;
        if (Math.Min((int)damage / GaugeMaxPercentage, Laps) is var gone && gone > lapsGone)
            LapEnded?.Invoke(lapsGone = gone);
        Drained?.Invoke((int)damage);
    }

    void StopSound()
    {
        if (gaugeSeChannel >= 0)
            loopSound.Stop(gaugeSeChannel);
        gaugeSeChannel = -1;
    }
}
