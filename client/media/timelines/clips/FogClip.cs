using SkiaSharp;

namespace Pellox.Timelines;

/// <summary>Sets the scene's fog for its length. The first clip of a track says what fog lies there otherwise.</summary>
public sealed class FogClip : Clip
{
    public SKColor FogColor { get; set; }
    public float StartDistance { get; set; }
    public float EndDistance { get; set; }
    public SKColor OriginalFogColor { get; set; }
    public float OriginalStartDistance { get; set; }
    public float OriginalEndDistance { get; set; }

    SceneFog Original => new(OriginalFogColor, OriginalStartDistance, OriginalEndDistance);

    protected override void OnRenewed() => SceneFog.Current = Lead<FogClip>().Original;

    protected override void OnEnter() => SceneFog.Current = new(FogColor, StartDistance, EndDistance);

    protected override void OnLeave()
    {
        if (SceneFog.Current.Color == FogColor)
            SceneFog.Current = Lead<FogClip>().Original;
    }
}
