using Korvane.Common;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Keeps a new rank from being celebrated in the middle of an event. It has its moment when a result closes.</summary>
public sealed class GameEventRankupSuppressor : Component
{
    static readonly string[] SuppressViewNames = [GameEventTopProperties.ViewName, "TownGameEventQuestList", "TownGameEventCorpsChoice"];

    Hold? hold;

    public void Suppress() => hold ??= this.SuppressRankUp();

    public void Unsuppress()
    {
        hold?.Dispose();
        hold = null;
    }

    /// <summary>Suppresses on the event screens, unless a rank that was let through is still to be shown.</summary>
    public void SuppressIfNeeds()
    {
        if (!ViewDirector.Current.Views.Any(view => SuppressViewNames.Contains(view.Name)))
            Unsuppress();
        else if (ComponentLocator.GetOrNull<RankUp>() is not { IsStandbyShow: true })
            Suppress();
    }

    protected override void OnCreated()
    {
        Broker.Default.Subscribe<LayerEnter>(_ => SuppressIfNeeds()).AddTo(this);
        Broker.Default.Subscribe<LayerResume>(_ => SuppressIfNeeds()).AddTo(this);
        Broker.Default.Subscribe<HidePlayerRankUpMessage>(_ => SuppressIfNeeds()).AddTo(this);
    }
}
