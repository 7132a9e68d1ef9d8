namespace Korvane.Town.Member;

/// <summary>A click, or the back key, cuts short the part of a show that is running.</summary>
public sealed class SkipTimelineButton : BackKeyButton
{
    protected override void OnCreated()
    {
        base.OnCreated();
        button.OnClickUp.AddListener(() => Broker.Default.Publish(new SkipTimelineMessage()));
    }
}
