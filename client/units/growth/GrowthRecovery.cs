namespace Korvane.Town.Member;

static class GrowthRecovery
{
    /// <summary>After a request was given up: the player has been told, and neither a dialog nor a change of scene is under way.</summary>
    public static WaitCondition UntilCalm(this ViewLayer layer) => Wait.Until(() =>
        layer.View is { IsTopView: true } && ViewDirector.Current.IsIdle && !TaskQueue.Current.HasTasks());
}
