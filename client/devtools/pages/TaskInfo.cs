/*
 * Shows the task that the queue is executing, whether it is done and its result, as a live page
 * that stays blank without a queue.
 */
using System.Text;

namespace Pellox.Development;

public static class TaskInfo
{
    public static PageInfo Page => PageInfo.Live(nameof(TaskInfo), Write);

    static void Write(StringBuilder text)
    {
        if (ComponentLocator.GetOrNull<TaskQueue>() is not { } queue)
            return;
        text.Append("TaskQueue\nExecutedTask : ").Append(queue.ExecutedTask is { } head
            ? $"{head.TaskName()}\nIsDone : {head.IsDone}\nTaskResult : {head.TaskResult}"
            : "None");
    }
}
