namespace Korvane.Engine;

/// <summary>For its length the <see cref="CameraBrain"/> on its target looks through this camera.</summary>
public sealed class Shot : Clip
{
    public VirtualCamera? Camera { get; set; }

    CameraBrain? Brain => Target.OrNull()?.Get<CameraBrain>();

    protected override void OnTick(float localTime) => Brain?.Live = Camera;

    protected override void OnLeave()
    {
        if (Brain is { } brain && brain.Live == Camera)
            brain.Live = null;
    }
}
