namespace Korvane.Town.Battle;

/// <summary>Something that shows for as long as its timeline plays. Its layout stores it hidden.</summary>
public abstract class TimedEffect : Component
{
    public Timeline playableDirector = null!;

    /// <summary>What has to be read follows the battle's speed only this far.</summary>
    public float mostSpeed = float.PositiveInfinity;

    public void Stop() => Node.SetActive(false);

    /// <summary>Shows it from the beginning, also if it is under way.</summary>
    protected void Begin()
    {
        Stop();
        Node.SetActive(true);
        playableDirector.Speed = Math.Min(1, mostSpeed / Time.Scale);
        playableDirector.Replay();
    }

    protected virtual void OnFinished() => Stop();

    protected override void OnCreated() => playableDirector.Stopped.AddListener(OnFinished);

    protected override void OnDisabled() => Stop();
}
