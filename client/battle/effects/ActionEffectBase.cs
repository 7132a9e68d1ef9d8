namespace Korvane.Town.Battle;

/// <summary>An effect that comes from a pool, plays its timeline once where it is put, and goes back.</summary>
public abstract class ActionEffectBase : TimedEffect
{
    /// <summary>Whom it is about, for as long as it plays.</summary>
    public BattleAvatarThumbnail? Target { get; set; }

    public void Leave() => Broker.Default.Publish(new ActionEffectComplete(this));

    /// <param name="position">A canvas point.</param>
    protected void Begin(Vector2 position)
    {
        Node.Rect.Offset = default;
        Node.Rect.Offset = Node.Rect.ToLocal(position) * Node.Rect.Scale;
        Begin();
    }

    protected override void OnFinished() => Leave();
}
