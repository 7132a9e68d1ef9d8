/*
 * Runs a routine that waits three to five seconds, lets the game come to rest, and presses one
 * node that RandomPlayer chooses. Play starts it with a new RandomPlayer, so the counts of earlier
 * presses are forgotten.
 */
namespace Pellox.Development;

/// <summary>A patient random player: every few seconds it presses something, holds it, and now and then slips off it.</summary>
public sealed class RandomClickPublisher : Component
{
    const double ReleaseChance = 0.8;

    readonly RoutineSlot runner = new();

    public Random Random { get; set; } = new();
    public bool IsPlaying => runner.IsRunning;

    public void Play() => runner.Start(this, Run(new RandomPlayer(Random)));

    public void Stop()
    {
        // The routine may be stopped between press and release, so the pointer is cancelled lest
        // it stay down.
        if (IsPlaying)
            Input.Cancel();
        runner.Stop();
    }

    static Vector2 CenterOf(Node node) => node.Rect.CanvasBounds.Center;

    IEnumerator Run(RandomPlayer player)
    {
        while (true)
        {
            yield return Wait.Seconds(float.Lerp(3, 5, Random.NextSingle()));
            yield return ReplayPlayer.WaitForRest();
            // A node counts only if the pick at its centre hits the node itself or something below
            // it, which leaves out covered ones. If none is left, the loop just waits again.
            if (player.Choose(RandomPlayer.Pressables(node => PointerEvents.Pick(CenterOf(node))?.IsAtOrBelow(node) == true)) is { } node)
                yield return Press(node.Name, CenterOf(node));
        }
    }

    IEnumerator Press(string name, Vector2 point)
    {
        Log.Info($"ClickDown ---> {name}\n");
        Input.Press(point);
        yield return Wait.Seconds(float.Lerp(0.1f, 3, Random.NextSingle()));
        // About four presses in five end in a release, the others in a cancel.
        var isReleased = Random.NextDouble() < ReleaseChance;
        Log.Info($"{(isReleased ? "ClickUp" : "ClickCancel")} ---> {name}\n");
        if (isReleased)
            Input.Release(point);
        else
            Input.Cancel();
    }
}
