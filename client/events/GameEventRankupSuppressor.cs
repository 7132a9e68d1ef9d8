namespace Korvane.Town.Live.GameEvent;

/// <summary>Keeps a new rank from being celebrated in the middle of an event. It has its moment when a result closes.</summary>
public sealed class GameEventRankupSuppressor : Component
{
    static readonly string[] SuppressViewNames = [GameEventTopProperties.ViewName, "TownGameEventQuestList", "TownGameEventCorpsChoice"];

    Hold? hold;

    static ViewDirector Views => ComponentLocator.Get<ViewDirector>();

    public void Suppress() => hold ??= this.SuppressRankUp();

    public void Unsuppress()
    {
        hold?.Dispose();
        hold = null;
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<LayerEnter>(_ => Follow()).AddTo(this);
        Broker.Default.Subscribe<LayerResume>(_ => Follow()).AddTo(this);
        Broker.Default.Subscribe<HidePlayerRankUpMessage>(_ => Follow()).AddTo(this);
    }

    void Follow()
    {
        if (SuppressViewNames.Contains(Views.TopView?.Name))
            Suppress();
        else if (!Views.Views.Any(view => SuppressViewNames.Contains(view.Name)))
            Unsuppress();
    }
}
