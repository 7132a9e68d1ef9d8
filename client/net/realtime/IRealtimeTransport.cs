namespace Thandry.Services.Realtime;

/// <summary>One connection to a publish/subscribe service. Nothing blocks, and what is asked for is done in that order.</summary>
public interface IRealtimeTransport
{
    /// <summary>One attempt. It ends with the id that the service gives this client.</summary>
    Job<int> Connect(ConnectSettings settings);

    void Disconnect();

    void Subscribe(string topic);

    /// <summary>Also forgets what has come on that topic and is still waiting.</summary>
    void Unsubscribe(string topic);

    void Send(RealtimeMessage message);

    /// <exception cref="IOException">The line has dropped, and all that came before has been taken.</exception>
    bool TryReceive(out RealtimeMessage message);
}
