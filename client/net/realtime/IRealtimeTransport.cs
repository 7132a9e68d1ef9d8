namespace Thandry.Services.Realtime;

public readonly record struct RealtimeMessage(string Topic, int SectionType, byte[] Payload);

/// <summary>
/// One client's connection to a publish/subscribe service. It is only polled, and an <see cref="IOException"/> ends the session.
/// </summary>
public interface IRealtimeTransport
{
    /// <summary>The ids of the other connected clients.</summary>
    IReadOnlyCollection<int> Peers { get; }

    /// <summary>One attempt: the id that the service gives this client, or null.</summary>
    int? TryConnect(ConnectSettings settings);

    void Disconnect();

    void SetTopics(IEnumerable<string> topics);

    void Send(RealtimeMessage message);

    bool TryReceive(out RealtimeMessage message);
}
