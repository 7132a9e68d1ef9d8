namespace Thandry.Services.Core;

public static class TaskExtension
{
    public static T AddToTaskQueue<T>(this T task, TaskAttributes attribute = TaskAttributes.Default) where T : ITask =>
        TaskQueue.Current.Add(task, attribute);

    /// <summary>A short name for logs: the last word of the task's type, which for a generic task is its last type argument.</summary>
    public static string TaskName(this ITask? task)
    {
        var text = task?.ToString() ?? "";
        return text.Split(['.', '[', ']'], StringSplitOptions.RemoveEmptyEntries).LastOrDefault() ?? text;
    }
}
