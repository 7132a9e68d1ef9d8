namespace Korvane.UI;

/// <summary>Plays, watches, places and sorts the moving figure of a unit's template.</summary>
public sealed class SkeletonAnimationController : Component
{
    public MovingFigure? skeletonAnimation;
    public Parameter memberTopParameter = new();

    /// <summary>All figures are painted to one measure, so one placement makes a boss of any.</summary>
    public Parameter raidBossParameter = new() { Scale = 230, Position = new(0, 118) };

    public readonly LayoutEvent onCompleteEvent = new();

    bool isHooked;

    /// <summary>Raised when the animation last started through <see cref="Play(string, bool, int)"/> completes.</summary>
    public LayoutEvent OnCompleteEvent => onCompleteEvent;

    public Parameter CurrentParameter => new() { Scale = Node.Rect.Scale.X * Parameter.NaturalScale, Position = Node.Rect.Offset };
    public string AnimationName { get; set; } = "";

    public void Play() => Play(MovingFigure.FirstAnimation, isLoop: false, trackIndex: 0);

    public void Play(string animationName, bool isLoop, int trackIndex)
    {
        if (skeletonAnimation is null)
            return;
        if (!isHooked)
            skeletonAnimation.Completed += OnCompleted;
        (isHooked, AnimationName) = (true, animationName);
        skeletonAnimation.Play(animationName, isLoop, trackIndex);
    }

    public void Stop(int trackIndex) => skeletonAnimation?.Stop(trackIndex);

    public bool ContainsAnimation(string animationName) => skeletonAnimation is not null && MovingFigure.Contains(animationName);

    /// <param name="overrideSortingLayerName">Empty leaves it on the layer of the canvas that it stands in.</param>
    public void SetSortingOrder(int sortingOrder, string overrideSortingLayerName)
    {
        if (skeletonAnimation?.Node is not { } figure)
            return;
        var layer = Enum.TryParse<SortingLayer>(overrideSortingLayerName, out var named) ? named : figure.GetAbove<Canvas>()?.Layer;
        var canvas = figure.GetOrAdd<Canvas>();
        (canvas.OverrideSorting, canvas.Order, canvas.Layer) = (true, sortingOrder, layer ?? SortingLayer.Default);
    }

    public void Apply(Parameter parameter) =>
        (Node.Rect.Scale, Node.Rect.Offset) = (new Vector2(parameter.Scale / Parameter.NaturalScale), parameter.Position);

    /// <summary>Its placement, as a layout writes it.</summary>
    public string GetParameterString() => string.Create(System.Globalization.CultureInfo.InvariantCulture,
        $"memberTopParameter.scale={CurrentParameter.Scale:0.#} "
        + $"memberTopParameter.position={Node.Rect.Offset.X:0.#},{Node.Rect.Offset.Y:0.#}");

    public void LoadMemberTopParameter() => Apply(memberTopParameter);

    public void LoadRaidBossParameter()
    {
        if (raidBossParameter.Position != Vector2.Zero && raidBossParameter.Scale != Parameter.NaturalScale)
            Apply(raidBossParameter);
        else
            Log.Error($"Load Failed: raidBossParameter is Zero → {Node.Name}");
    }

    protected override void OnDestroyed()
    {
        if (isHooked)
            skeletonAnimation!.Completed -= OnCompleted;
    }

    void OnCompleted(string animationName)
    {
        if (animationName == AnimationName)
            onCompleteEvent.Invoke();
    }

    /// <summary>How a screen places the figure; the scale is in percent.</summary>
    public sealed class Parameter
    {
        public const float NaturalScale = 100;

        public float Scale { get; set; } = NaturalScale;
        public Vector2 Position { get; set; }
    }
}
