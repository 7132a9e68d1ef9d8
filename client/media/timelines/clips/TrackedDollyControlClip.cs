/*
 * Turns the clip's local time into a path position and passes start, time and stop on to the
 * target's time control, if it has one.
 */
namespace Pellox.Timelines;

/// <summary>Moves the virtual camera on its target along its whole path.</summary>
public sealed class TrackedDollyControlClip : Clip
{
    ITimeControl? TimeControl => Target.OrNull()?.Get<ITimeControl>();

    protected override void OnEnter() => TimeControl?.OnControlTimeStart();

    protected override void OnTick(float localTime)
    {
        // After 1 of 4 seconds the position is 0.25; a clip without length goes straight to 1.
        if (Target.OrNull()?.Get<VirtualCamera>() is { Path.Length: > 0 } camera)
            camera.PathPosition = Seconds > 0 ? localTime / Seconds : 1;
        else
            Log.ErrorOnce($"A dolly clip of {Timeline} has no camera with a path.");
        TimeControl?.SetTime(localTime);
    }

    protected override void OnLeave() => TimeControl?.OnControlTimeStop();
}
