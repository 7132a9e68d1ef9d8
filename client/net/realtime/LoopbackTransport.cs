/*
 * Joins the clients of one process through the static list Connected. Send puts a message straight
 * into the inbox of each other client there whose topics contain it, and TryReceive takes from the
 * own inbox in order of arrival. No lock guards this shared state.
 */
namespace Thandry.Services.Realtime;

/// <summary>
/// A service inside the process: what one client publishes reaches the others that subscribe to its topic. Main thread only.
/// </summary>
public sealed class LoopbackTransport : IRealtimeTransport
{
    static readonly List<LoopbackTransport> Connected = [];
    static int lastId;

    readonly Queue<RealtimeMessage> inbox = new();
    readonly HashSet<int> peers = [];
    HashSet<string> topics = [];
    int id;

    static LoopbackTransport() => MainLoop.Resetting += Connected.Clear;

    public IReadOnlyCollection<int> Peers => peers;

    public int? TryConnect(ConnectSettings settings)
    {
        id = ++lastId;
        // Runs before this client joins the list, so that it does not become its own peer. Of two
        // clients with ids 1 and 2, the first then holds 2 and the second 1.
        foreach (var other in Connected)
        {
            other.peers.Add(id);
            peers.Add(other.id);
        }
        Connected.Add(this);
        return id;
    }

    public void Disconnect()
    {
        Connected.Remove(this);
        Connected.ForEach(other => other.peers.Remove(id));
        peers.Clear();
        inbox.Clear();
    }

    public void SetTopics(IEnumerable<string> topics) => this.topics = [.. topics];

    public void Send(RealtimeMessage message)
    {
        foreach (var other in Connected.Where(other => other != this && other.topics.Contains(message.Topic)))
            other.inbox.Enqueue(message);
    }

    public bool TryReceive(out RealtimeMessage message) => inbox.TryDequeue(out message);
}
