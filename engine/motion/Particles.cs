using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// Small pictures that are born within its rectangle, fly and fade. Pairs of numbers are ranges; angles run with the clock from
/// straight up.
/// </summary>
public sealed class Particles : Graphic
{
    const float FadeInShare = 0.15f;

    Particle[] particles = [];
    int count;
    float age;
    float owed;
    SKRect extent;

    [Main]
    public Sprite? Picture { get; set; }

    /// <summary>Births a second.</summary>
    public float Rate { get; set; }

    /// <summary>Births at the start.</summary>
    public int Burst { get; set; }

    /// <summary>How long it emits; 0 for ever.</summary>
    public float Seconds { get; set; }

    public int Most { get; set; } = 64;
    public Vector2 Life { get; set; } = new(0.6f, 1);
    public Vector2 Speed { get; set; } = new(40, 120);
    public Vector2 Angle { get; set; } = new(0, 360);
    public Vector2 Span { get; set; } = new(12, 24);

    /// <summary>Degrees a second.</summary>
    public Vector2 Spin { get; set; }

    /// <summary>The factor on a particle's size at the end of its life.</summary>
    public float EndScale { get; set; } = 1;

    public float Gravity { get; set; }

    /// <summary>The share of its speed that a particle loses in a second.</summary>
    public float Drag { get; set; }

    /// <summary>Each particle takes one of them; without any, the graphic's colour.</summary>
    public SKColor[] Tints { get; set; } = [];

    public SKBlendMode Blend { get; set; } = SKBlendMode.SrcOver;
    public bool PlayOnActivation { get; set; } = true;
    public bool IsEmissionEnabled { get; set; } = true;

    public bool IsEmitting { get; private set; }

    /// <summary>Whether it still emits, or particles still fly.</summary>
    public bool HasLife => IsEmitting || count > 0;

    // The same in every run, so that pictures can be compared, but not the same as that of the system beside it.
    Random Dice => field ??= new(Node.SiblingIndex + 1);

    public void Play()
    {
        (IsEmitting, age, owed) = (true, 0, MathF.Ceiling(Burst * Ornaments.Particles));
        if (particles.Length != Most)
            (particles, count) = (new Particle[Most], 0);
    }

    /// <summary>What flies runs out.</summary>
    public void StopEmitting() => IsEmitting = false;

    public void Clear()
    {
        (count, extent) = (0, SKRect.Empty);
        Repaint();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlayOnActivation)
            Play();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        StopEmitting();
        Clear();
    }

    protected override void OnLateUpdate()
    {
        if (!HasLife)
            return;
        if (IsEmitting)
            Emit(Time.Delta);
        Fly(Time.Delta);
        Repaint();
    }

    protected internal override SKRect Extent(SKRect area) => extent;

    protected internal override void Draw(Brush brush)
    {
        if (Picture is null)
            return;
        var canvas = brush.Canvas;
        brush.Blend = Blend;
        foreach (ref readonly var particle in particles.AsSpan(0, count))
        {
            var share = particle.Age / particle.Life;
            var opacity = Math.Min(share / FadeInShare, Math.Min(1, 2 - 2 * share));
            var half = HalfSpan(particle);
            canvas.Save();
            canvas.Translate(particle.Position.X, particle.Position.Y);
            canvas.RotateDegrees(particle.Spin * particle.Age);
            canvas.Scale(half);
            brush.DrawSprite(Picture, new SKRect(-1, -1, 1, 1), particle.Tint.WithAlpha((byte)(particle.Tint.Alpha * opacity)));
            canvas.Restore();
        }
    }

    void Emit(float seconds)
    {
        age += seconds;
        for (owed += Rate * Ornaments.Particles * seconds; owed >= 1; owed--)
        {
            if (!IsEmissionEnabled || count == particles.Length)
                continue;
            var (across, up) = MathF.SinCos(float.DegreesToRadians(Within(Angle)));
            particles[count++] = new Particle
            {
                Position = Rect.Size * new Vector2(Dice.NextSingle(), Dice.NextSingle()),
                Velocity = new Vector2(across, -up) * Within(Speed),
                Life = Within(Life),
                Span = Within(Span),
                Spin = Within(Spin),
                Tint = Tints.Length > 0 ? Tints[Dice.Next(Tints.Length)] : Color,
            };
        }
        IsEmitting = Rate > 0 && (Seconds <= 0 || age < Seconds);
    }

    void Fly(float seconds)
    {
        var kept = MathF.Pow(1 - Drag, seconds);
        extent = SKRect.Empty;
        for (var i = count - 1; i >= 0; i--)
        {
            ref var particle = ref particles[i];
            if ((particle.Age += seconds) >= particle.Life)
            {
                particle = particles[--count];
                continue;
            }
            particle.Velocity = particle.Velocity * kept + new Vector2(0, Gravity * seconds);
            particle.Position += particle.Velocity * seconds;
            var reach = HalfSpan(particle) * MathF.Sqrt(2);
            var box = SKRect.Create(particle.Position.X - reach, particle.Position.Y - reach, 2 * reach, 2 * reach);
            extent = extent.IsEmpty ? box : SKRect.Union(extent, box);
        }
    }

    float HalfSpan(in Particle particle) => particle.Span / 2 * float.Lerp(1, EndScale, particle.Age / particle.Life);

    float Within(Vector2 range) => float.Lerp(range.X, range.Y, Dice.NextSingle());

    struct Particle
    {
        public Vector2 Position, Velocity;
        public float Age, Life, Span, Spin;
        public SKColor Tint;
    }
}
