namespace Korvane.Engine;

/// <summary>Calls foreign code so that its failure is logged and the frame goes on.</summary>
public static class Guard
{
    public static void Run(Action? action, object? culprit)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Error($"A callback of {culprit} failed.", exception);
        }
    }

    public static void Run<T>(Action<T>? action, T argument, object? culprit)
    {
        try
        {
            action?.Invoke(argument);
        }
        catch (Exception exception)
        {
            Log.Error($"A callback of {culprit} failed.", exception);
        }
    }
}
