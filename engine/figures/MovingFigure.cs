using SkiaSharp;

namespace Korvane.Engine;

/// <summary>
/// A jointed figure that stands on the lower edge of its rectangle and is scaled by its height, exactly as its large portrait would be.
/// It knows the movements of <see cref="FigureAnimation"/>, and blinks by itself. The movements of its two tracks add up.
/// </summary>
public sealed class MovingFigure : Graphic
{
    public const string HeadBone = "head";

    const float NaturalHeight = 800,
        Footroom = 20;
    const float MixSeconds = .2f,
        BlinkSeconds = .13f,
        BreathStep = .03f;

    readonly Track[] tracks = new Track[2];
    FigurePose pose,
        leftOver;
    float mixing,
        sinceBreath,
        untilBlink = 2;
    int blinks;

    /// <summary>
    /// Raised with its name whenever an animation reaches its end, a looping one in every round. It comes without art too.
    /// </summary>
    public event Action<string>? Completed;

    [Main]
    public FigureArt? Art
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Whether it starts to "wait" by itself.</summary>
    public bool Waits { get; set; } = true;

    public static IEnumerable<string> Animations => FigureAnimation.All.Select(animation => animation.Name);

    public static string FirstAnimation => FigureAnimation.All[0].Name;

    /// <summary>The face that it shows; empty for its usual one.</summary>
    public string Face { get; private set; } = "";

    public static bool Contains(string animation) => FigureAnimation.Named(animation) is not null;

    /// <summary>Replaces what the track played.</summary>
    public void Play(string animation, bool loop = false, int track = 0)
    {
        if (FigureAnimation.Named(animation) is { } found)
            Replace(track, new Track { Animation = found, Loops = loop });
        else
            Log.Error($"{this} has no animation {animation}.");
    }

    public void Stop(int track = 0) => Replace(track, default);

    /// <summary>Where a bone is now, from the middle of the rectangle with y up; null for one that it does not have.</summary>
    public Vector2? BonePosition(string bone)
    {
        if (bone != HeadBone || Find(Bone.Head) is not { } head)
            return null;
        var point = Vector2.Transform(Art!.Head, pose.Place(head, Hip) * Standing(SKRect.Create(Rect.Size.X, Rect.Size.Y)));
        return new(point.X - Rect.Size.X / 2, Rect.Size.Y / 2 - point.Y);
    }

    protected override void OnStart()
    {
        if (Waits && tracks[0].Animation is null)
            Play(FirstAnimation, loop: true);
    }

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < tracks.Length; i++)
        {
            if (tracks[i].Advance(Time.Delta) is { } ended)
                Completed?.Invoke(ended);
        }
        mixing = Math.Max(0, mixing - Time.Delta / MixSeconds);
        // Breathing is slow enough for every other frame, which halves its cost where there is no GPU.
        if (Renderer.Gpu is not null || !tracks[0].Loops || tracks[1].IsPlaying || mixing > 0 || (sinceBreath += Time.Delta) >= BreathStep)
        {
            sinceBreath = 0;
            Set(ref pose, Intended + leftOver * mixing);
        }

        if ((untilBlink -= Time.Delta) < -BlinkSeconds)
            untilBlink = ++blinks % 4 == 0 ? .15f : 2.2f + blinks * 7 % 5 * .5f;
        var face = tracks[1].Face ?? tracks[0].Face ?? (untilBlink < 0 ? "blink" : "");
        if (face == Face)
            return;
        Face = face;
        Repaint();
    }

    protected internal override SKRect Extent(SKRect area)
    {
        var (extent, standing, hip) = (SKRect.Empty, Standing(area), Hip);
        foreach (var piece in Art?.Pieces ?? [])
        {
            var box = Brush.ToSkia(pose.Place(piece, hip) * standing).MapRect(piece.Place);
            extent = extent.IsEmpty ? box : SKRect.Union(extent, box);
        }
        return extent;
    }

    protected internal override void Draw(Brush brush)
    {
        if (Art!.Sheet.Image is not { } sheet)
            return;
        var (standing, hip) = (Standing(brush.Area), Hip);
        var reduced = FigureReductions.For(Art, brush.PixelsPerUnit * brush.Area.Height / NaturalHeight);
        for (var i = 0; i < Art.Pieces.Length; i++)
        {
            var piece = Art.Pieces[i];
            if (piece.Face != "" && piece.Face != Face)
                continue;
            var (image, source) = reduced is null ? (sheet, SKRectI.Round(piece.Source)) : (reduced[i], reduced[i].Info.Rect);
            brush.Canvas.Save();
            brush.Canvas.Concat(Brush.ToSkia(pose.Place(piece, hip) * standing));
            brush.DrawPart(image, source, piece.Place, Color);
            brush.Canvas.Restore();
        }
    }

    FigurePose Intended => tracks[0].Pose + tracks[1].Pose;

    Vector2 Hip => Find(Bone.Body)?.Joint ?? Vector2.Zero;

    static Matrix3x2 Standing(SKRect area) =>
        Matrix3x2.CreateTranslation(0, -Footroom)
        * Matrix3x2.CreateScale(area.Height / NaturalHeight)
        * Matrix3x2.CreateTranslation(area.MidX, area.Bottom);

    FigurePiece? Find(Bone bone)
    {
        foreach (var piece in Art?.Pieces ?? [])
        {
            if (piece.Bone == bone)
                return piece;
        }
        return null;
    }

    // What the old movement leaves over fades out, so that nothing jerks.
    void Replace(int track, Track with)
    {
        tracks[track] = with;
        (leftOver, mixing) = (pose + Intended * -1, 1);
    }

    struct Track
    {
        public FigureAnimation? Animation;
        public bool Loops;
        float share;

        public readonly bool IsPlaying => Animation is not null && share < 1;
        public readonly FigurePose Pose => Animation?.PoseAt(share) ?? default;
        public readonly string? Face => Animation is { Face: not "" } && (share < 1 || Animation.KeepsFace) ? Animation.Face : null;

        /// <summary>Answers the animation's name if it has just reached its end.</summary>
        public string? Advance(float seconds)
        {
            if (Animation is null || share >= 1 || (share += seconds / Animation.Seconds) < 1)
                return null;
            share = Loops ? share % 1 : 1;
            return Animation.Name;
        }
    }
}
