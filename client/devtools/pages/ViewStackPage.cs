/*
 * Gathers on one live page the states that can keep the player waiting: scene, view stack, running
 * transition, task queue and tap blocker. Below them come the views, from the last in the
 * director's list to the first. The director, the queue and the blocker may all be missing, and a
 * dash stands for what is absent or idle.
 */
using System.Text;

namespace Pellox.Development;

/// <summary>Whatever can hold the game up. Most hangs show here as a state that never changes.</summary>
public static class ViewStackPage
{
    public const string Name = "Views and tasks";

    const string Nothing = "–";

    public static PageInfo Page => PageInfo.Live(Name, Write);

    static void Write(StringBuilder text)
    {
        var director = ComponentLocator.GetOrNull<ViewDirector>();
        text.AppendLine($"Scene: {Scenes.Active}{(SceneTransition.IsCurrentLoading() ? " (moving)" : "")}");
        text.AppendLine($"Stack: {director?.Url ?? Nothing}");
        text.AppendLine($"Transition: {director?.RunningTransition?.ToString() ?? Nothing}");
        text.AppendLine($"Task: {DescribeQueue()}");
        text.AppendLine($"Taps blocked by: {DescribeBlockers()}");
        text.AppendLine();
        foreach (var view in (director?.AllViews ?? []).OfType<View>().Reverse())
        {
            var place = view.IsResident ? "resident" : $"{view.Order}";
            // "layers 1/3" means that one layer is present against three layer names.
            text.AppendLine($"{view.Name} ({place}): {view.State}, layers {view.Layers.Count}/{view.LayerNames.Count} {view.Failure}");
        }
    }

    /// <summary>
    /// A queue without an executed task gives the dash too, so the waiting count appears only
    /// beside a task.
    /// </summary>
    static string DescribeQueue() => ComponentLocator.GetOrNull<TaskQueue>() is { ExecutedTask: { } head } queue
        ? $"{head.TaskName()}{(queue.HasFailureTask() ? " (failed)" : "")}, {queue.WaitingCount} waiting"
        : Nothing;

    static string DescribeBlockers() => ComponentLocator.GetOrNull<TapBlocker>() is { IsBlocking: true } blocker
        ? string.Join(", ", blocker.Holders.Select(holder => holder.GetType().Name))
        : Nothing;
}
