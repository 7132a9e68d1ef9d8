namespace Korvane.Common.GlobalMenu;

/// <summary>A tag on the Contests door wants to be shown, or no longer.</summary>
public readonly record struct FooterLiveButtonTagActiveMessage;

public abstract class BaseLiveButtonTag : MenuComponent
{
    public bool IsActive
    {
        get;
        protected set
        {
            field = value;
            Publish(new FooterLiveButtonTagActiveMessage());
        }
    }
}

/// <summary>Shows the active tags of the Contests door, one at a time.</summary>
public sealed class LiveButton : MenuComponent
{
    [Below] public List<BaseLiveButtonTag> tags = [];
    public float tagSwitchIntervalSeconds = 3;

    IDisposable? rotation;

    protected override void OnCreated()
    {
        On<FooterLiveButtonTagActiveMessage>(UpdateTags);
        UpdateTags();
    }

    void UpdateTags()
    {
        rotation?.Dispose();
        var active = tags.FindAll(tag => tag.IsActive);
        var turn = 0;
        ShowNext();
        if (active.Count > 1)
            rotation = Timers.Every(tagSwitchIntervalSeconds, ShowNext, Clock.Unscaled).AddTo(this);

        void ShowNext()
        {
            var shown = active.Count > 0 ? active[turn++ % active.Count] : null;
            foreach (var tag in tags)
                tag.Node.SetActive(tag == shown);
        }
    }
}
