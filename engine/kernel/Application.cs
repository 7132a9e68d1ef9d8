namespace Korvane.Engine;

/// <summary>The program as a whole: paused while its window is minimised, and quitting.</summary>
public static class Application
{
    public static bool IsPaused { get; private set; }
    public static bool IsQuitRequested { get; private set; }

    /// <summary>For services that are no components; raised after the components' hooks.</summary>
    public static event Action<bool>? PauseChanged;

    /// <summary>The last chance to save, raised after the pause that quitting brings.</summary>
    public static event Action? Quitting;

    /// <summary>Asks the host to close after this frame.</summary>
    public static void Quit() => IsQuitRequested = true;

    /// <summary>Focus is lost before the pause and regained after it. Merely losing the keyboard is neither.</summary>
    public static void SetPaused(bool isPaused)
    {
        if (IsPaused == isPaused)
            return;
        IsPaused = isPaused;
        if (isPaused)
            Tell(Hook.ApplicationFocus, false);
        Tell(Hook.ApplicationPause, isPaused);
        foreach (var listener in Delegate.EnumerateInvocationList(PauseChanged))
            Guard.Run(listener, isPaused, "the pause");
        if (!isPaused)
            Tell(Hook.ApplicationFocus, true);
    }

    /// <summary>Called by the host once its loop has ended.</summary>
    public static void Shutdown()
    {
        SetPaused(true);
        foreach (var listener in Delegate.EnumerateInvocationList(Quitting))
            Guard.Run(listener, "quitting");
    }

    internal static void Reset() => (IsPaused, IsQuitRequested) = (false, false);

    static void Tell(Hook hook, bool flag)
    {
        foreach (var component in Scenes.FindAll<Component>())
        {
            if (component.IsCreated && component.Node.ActiveInHierarchy)
                component.Call(hook, flag);
        }
    }
}
