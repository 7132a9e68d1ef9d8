namespace Korvane;

/// <summary>
/// The local services run in the client's process and share its records. A rule of a record that asks the client's clock or entities
/// would work there by accident, and answer for the wrong side.
/// </summary>
public static class ClientState
{
    [ThreadStatic]
    static bool isClosed;

    /// <summary>Until disposed, the client's clock and entities throw on the calling thread. Never await inside.</summary>
    public static IDisposable CloseToThisThread()
    {
        isClosed = true;
        return Disposable.Create(static () => isClosed = false);
    }

    internal static T Guarded<T>(T state, string name) => isClosed
        ? throw new InvalidOperationException($"{name} belongs to the client. A handler goes by its call: call.Now, call.Player.")
        : state;
}
