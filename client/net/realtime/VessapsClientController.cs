using Google.Protobuf;

namespace Thandry.Services.Realtime;

/// <summary>
/// A client of the realtime service. Its owner calls <see cref="Update"/> every frame, and all its messages come from there.
/// </summary>
public sealed class VessapsClientController(string name, IRealtimeTransport? transport = null)
{
    public const int DisconnectedClientId = -1;
    public const int ConnectRetryLimit = 3;

    readonly IRealtimeTransport transport = transport ?? new LoopbackTransport();
    readonly List<string> topics = [];
    ConnectSettings settings = new();
    DisconnectedType reason;
    int connectRetryCount;
    int[] knownPeers = [];

    public string Name { get; } = name;
    public int ClientId { get; private set; } = DisconnectedClientId;
    public ConnectState CurrentConnectState { get; private set; }
    public IReadOnlyList<string> Topics => topics;
    public bool IsTerminate => CurrentConnectState == ConnectState.Closed;

    /// <summary>The other clients of the session by id; true while connected.</summary>
    public OrderedDictionary<int, bool> Members { get; } = [];

    public IEnumerable<KeyValuePair<int, bool>> ConnectedMembers => Members.Where(member => member.Value);
    public int MemberCount => ConnectedMembers.Count();

    public void Connect(ConnectSettings connectSettings)
    {
        if (CurrentConnectState != ConnectState.Disconnected)
            throw new InvalidOperationException($"{Name} cannot connect while it is {CurrentConnectState}.");
        (settings, connectRetryCount, CurrentConnectState) = (connectSettings, 0, ConnectState.TryConnect);
        AddTopics(settings.topics);
    }

    public void Disconnect(DisconnectedType disconnectedType)
    {
        if (CurrentConnectState is ConnectState.Connected or ConnectState.TryConnect)
            (reason, CurrentConnectState) = (disconnectedType, ConnectState.TryDisconnect);
    }

    /// <summary>For an owner that goes away: at once, for good, and without a message.</summary>
    public void ForceDisconnect() => Drop(ConnectState.Closed);

    public void AddTopic(string topic) => AddTopics([topic]);

    public void AddTopics(IEnumerable<string> added)
    {
        topics.AddRange([.. added.Except(topics)]);
        transport.SetTopics(topics);
    }

    public void RemoveTopic(string topic) => RemoveTopics([topic]);

    public void RemoveTopics(IEnumerable<string> removed)
    {
        topics.RemoveAll(removed.ToHashSet().Contains);
        transport.SetTopics(topics);
    }

    /// <summary>Bytes go as they are, and a record goes as JSON.</summary>
    public void Publish(string topic, int sectionType, object data)
    {
        if (CurrentConnectState == ConnectState.Connected)
            transport.Send(new(topic, sectionType, data as byte[] ?? RecordJson.Wire.WriteBytes(data)));
    }

    public void PublishProtocolBuffers(string topic, int sectionType, IMessage? message) =>
        Publish(topic, sectionType, message?.ToByteArray() ?? []);

    public void DebugLog(string message) => Log.Info($"{Name}: {message}");

    public void Update()
    {
        try
        {
            if (CurrentConnectState == ConnectState.TryConnect)
                TryConnect();
            else if (CurrentConnectState == ConnectState.TryDisconnect)
                End(reason);
            else if (CurrentConnectState == ConnectState.Connected)
                Receive();
        }
        catch (IOException error)
        {
            Broker.Default.Publish(new VessapsSessionError(this, error));
            End(DisconnectedType.SessionError);
        }
    }

    void TryConnect()
    {
        if (transport.TryConnect(settings) is { } id)
        {
            (ClientId, CurrentConnectState) = (id, ConnectState.Connected);
            Broker.Default.Publish(new VessapsConnected(this));
        }
        else if (++connectRetryCount >= ConnectRetryLimit)
            End(DisconnectedType.RetryLimit);
    }

    void Receive()
    {
        if (transport.Peers.Count != knownPeers.Length || !HasAllKnownPeers())
        {
            knownPeers = [.. transport.Peers];
            foreach (var id in Members.Keys.Union(knownPeers).ToList())
                Members[id] = knownPeers.Contains(id);
            Broker.Default.Publish(new VessapsUpdateSubscriberInfo(this));
        }
        while (CurrentConnectState == ConnectState.Connected && transport.TryReceive(out var message))
            Broker.Default.Publish(new VessapsReceivedPayload(this, message.SectionType, message.Payload));
    }

    bool HasAllKnownPeers()
    {
        foreach (var id in knownPeers)
        {
            if (!transport.Peers.Contains(id))
                return false;
        }
        return true;
    }

    void End(DisconnectedType type)
    {
        Drop(ConnectState.Disconnected);
        Broker.Default.Publish(new VessapsDisconnected(this, type));
    }

    void Drop(ConnectState state)
    {
        transport.Disconnect();
        topics.Clear();
        Members.Clear();
        (ClientId, CurrentConnectState, knownPeers) = (DisconnectedClientId, state, []);
    }
}
