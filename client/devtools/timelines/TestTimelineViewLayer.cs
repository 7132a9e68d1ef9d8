/*
 * Offers methods that start timelines, skip them, leave their loops and spawn effects, and shows
 * what is heard back. Commands go to TimelinePlayer, the overlay or the message broker; the
 * listeners set up in InitializeOnce pass messages and the showcase's stop to Hear, which keeps
 * the latest lines. The playhead follows the showcase in OnLateUpdate.
 */
namespace Pellox.Development;

/// <summary>Plays, skips and mutes timelines, spawns effects, and lists the messages that come of it.</summary>
public sealed class TestTimelineViewLayer : ViewLayer
{
    const int MostLines = 5;

    public Timeline showcase = null!;
    public Timeline groups = null!;
    public Gauge playhead = null!;
    public Text heardText = null!;
    public CommonPushButton backButton = null!;

    readonly Queue<string> heard = [];

    public void PlayShowcase()
    {
        // Stop comes first, so that a showcase still running is ended before it is played again.
        showcase.Stop();
        TimelinePlayer.PlayEffect(showcase);
    }

    public void Skip() => Broker.Default.Publish(new SkipTimelineMessage());

    public void ExitLoop() => Broker.Default.Publish(new TimeMachineExitMessage(true));

    /// <param name="names">With a plus between them.</param>
    public void PlayGroups(string names) => TimelinePlayer.PlayWithMute(groups, names.Split('+'));

    public void Spawn(string name) =>
        CommonOverlayObjects.Create().SpawnEffect(ResourcePaths.Format(PathType.Effects, "Common", name, name));

    /// <summary>
    /// Looks the overlay up instead of creating one, since OnLayerExit also comes here when no
    /// effect was spawned.
    /// </summary>
    public void ClearEffects() => ComponentLocator.GetOrNull<CommonOverlayObjects>()?.ClearSpawnEffects();

    protected override void InitializeOnce()
    {
        backButton.OnClickUp.AddListener(() => CloseView());
        showcase.Stopped.AddListener(() => Hear(nameof(showcase.Stopped)));
        Broker.Default.Subscribe<UITimelineMessage>(message => Hear($"{message.MessageType} {message.MessageId}")).AddTo(this);
        Broker.Default.Subscribe<TimeMachineCountMessage>(message => Hear($"Loop {message.Count}")).AddTo(this);
    }

    protected override void OnLayerExit() => ClearEffects();

    protected override void OnLateUpdate() => playhead.Value = (float)showcase.Time / showcase.Duration;

    void Hear(string line)
    {
        heard.Enqueue(line);
        // One line comes in at a time, so dropping one is enough: the sixth pushes out the first.
        if (heard.Count > MostLines)
            heard.Dequeue();
        heardText.Value = string.Join('\n', heard);
    }
}
