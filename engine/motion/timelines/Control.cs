namespace Korvane.Engine;

/// <summary>A component whose time a clip sets.</summary>
public interface ITimeControl
{
    void OnControlTimeStart();
    void SetTime(double time);
    void OnControlTimeStop();
}

/// <summary>
/// Shows its target for its length, or else a new object of its template below the target, and drives that object's timeline and
/// its <see cref="ITimeControl"/>s.
/// </summary>
public sealed class Control : Clip
{
    readonly List<ITimeControl> controls = [];
    Node? spawned;
    Timeline? driven;

    public Template? Template { get; set; }

    protected override void OnShow(float share)
    {
        if (Template is null && (share == 1 || Timeline.Time < At))
            Target.OrNull()?.SetActive(false);
    }

    protected override void OnTick(float localTime)
    {
        driven.OrNull()?.Drive(Timeline.PassStart - At, Timeline.Time - At);
        foreach (var control in controls)
            control.OrNull()?.SetTime(localTime);
    }

    protected override void OnEnter()
    {
        Release();
        spawned = Template?.Instantiate(Target.OrNull() ?? Timeline.Node);
        if ((spawned ?? Target.OrNull()) is not { } node)
            return;
        node.SetActive(true);
        driven = node.GetBelow<Timeline>();
        driven?.BeginDriven();
        controls.AddRange(node.GetAllBelow<ITimeControl>());
        controls.ForEach(static control => control.OnControlTimeStart());
    }

    protected override void OnLeave()
    {
        Release();
        if (Template is null)
            Target.OrNull()?.SetActive(false);
        // Also a jump back into its middle has to bring the object back.
        Rearm();
    }

    void Release()
    {
        controls.ForEach(static control => control.OrNull()?.OnControlTimeStop());
        controls.Clear();
        driven.OrNull()?.End();
        spawned.OrNull()?.Destroy();
        (spawned, driven) = (null, null);
    }
}
