namespace Korvane.Engine;

/// <summary>Shows what its <see cref="Player"/> plays. While it is hidden the movie stands still.</summary>
public sealed class MovieImage : RawImage
{
    public Projector Player { get; } = new();

    /// <summary>Shows the picture that is due, however long it takes to decode.</summary>
    public void CatchUp()
    {
        Player.CatchUp();
        Texture = Player.Picture;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Player.SetSeen(true);
    }

    protected override void OnUpdate() => Player.Update(Time.UnscaledDelta);

    // Last in the frame, because whoever starts or disposes the player frees the picture that was shown.
    protected override void OnLateUpdate() => Texture = Player.Picture;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Player.SetSeen(false);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Player.Dispose();
    }
}
