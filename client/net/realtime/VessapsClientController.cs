/*
 * Keeps one connection to the realtime service as a state machine that moves on only when polled.
 * Connect starts an attempt, and Update then looks at the state: it carries out a requested
 * disconnect, drains the received messages, or deals with a finished attempt. Topics are kept in a
 * list, so they can be added before the connection stands and are subscribed once it does. Both
 * End and ForceDisconnect go through Drop, which clears the transport, the topics and the client
 * id.
 */
using Google.Protobuf;

namespace Thandry.Services.Realtime;

/// <summary>
/// A client of the realtime service. Its owner calls <see cref="Update"/> every frame, and all its messages come from there.
/// </summary>
/// <param name="createTransport">Called for each attempt to connect.</param>
public sealed class VessapsClientController(string name, Func<IRealtimeTransport>? createTransport = null)
{
    public const int DisconnectedClientId = -1;
    /// <summary>
    /// Counts the first attempt too.
    /// </summary>
    public const int ConnectRetryLimit = 3;

    readonly List<string> topics = [];
    IRealtimeTransport? transport;
    Job<int>? attempt;
    ConnectSettings settings = new();
    DisconnectedType reason;
    int connectRetryCount;

    public string Name { get; } = name;
    public int ClientId { get; private set; } = DisconnectedClientId;
    public ConnectState CurrentConnectState { get; private set; }
    public IReadOnlyList<string> Topics => topics;

    /// <summary>Its owner has gone.</summary>
    public bool IsTerminate { get; private set; }

    /// <summary>
    /// Null unless connected, so topic changes in other states only alter the list, and Publish
    /// drops its data without building a message.
    /// </summary>
    IRealtimeTransport? Line => CurrentConnectState == ConnectState.Connected ? transport : null;

    public void Connect(ConnectSettings connectSettings)
    {
        if (IsTerminate || CurrentConnectState != ConnectState.Disconnected)
            throw new InvalidOperationException($"{Name} cannot connect while it is {CurrentConnectState}.");
        (settings, connectRetryCount) = (connectSettings, 0);
        // Runs before the state changes: if creating the transport throws, the state is still
        // Disconnected and Connect can be called again.
        Attempt();
        CurrentConnectState = ConnectState.TryConnect;
        AddTopics(settings.topics);
    }

    /// <summary>The next update reports it once, also if there never was a connection.</summary>
    public void Disconnect(DisconnectedType disconnectedType)
    {
        if (!IsTerminate)
            (reason, CurrentConnectState) = (disconnectedType, ConnectState.TryDisconnect);
    }

    /// <summary>For an owner that goes away: at once, for good, and without a message.</summary>
    public void ForceDisconnect()
    {
        IsTerminate = true;
        Drop();
    }

    public void AddTopic(string topic)
    {
        // A topic stands in the list once, so it is also subscribed once when the connection is
        // made.
        if (topic == "" || topics.Contains(topic))
            return;
        topics.Add(topic);
        Line?.Subscribe(topic);
    }

    public void AddTopics(string[] added) => Array.ForEach(added, AddTopic);

    public void RemoveTopic(string topic)
    {
        if (topics.Remove(topic))
            Line?.Unsubscribe(topic);
    }

    public void RemoveTopics(string[] removed) => Array.ForEach(removed, RemoveTopic);

    /// <summary>Bytes go as they are, and a record goes as JSON.</summary>
    public void Publish(string topic, int sectionType, object data) =>
        Line?.Send(new(topic, sectionType, data as byte[] ?? RecordJson.Wire.WriteBytes(data)));

    /// <summary>
    /// A null message goes out as an empty payload.
    /// </summary>
    public void PublishProtocolBuffers(string topic, int sectionType, IMessage? message) =>
        Publish(topic, sectionType, message?.ToByteArray() ?? []);

    public void Update()
    {
        // Comes before the check of the attempt, so an attempt that finishes after Disconnect was
        // called is ignored.
        if (CurrentConnectState == ConnectState.TryDisconnect)
            End(reason);
        else if (CurrentConnectState == ConnectState.Connected)
            Receive();
        else if (attempt is { IsDone: true })
            OnAttempted(attempt);
    }

    void Attempt()
    {
        transport?.Disconnect();
        transport = createTransport?.Invoke() ?? new MqttTransport();
        attempt = transport.Connect(settings);
    }

    void OnAttempted(Job<int> ended)
    {
        if (ended.Error is null)
        {
            (ClientId, CurrentConnectState, attempt) = (ended.Result, ConnectState.Connected, null);
            // The state is already Connected here, so topics that listeners add on
            // VessapsConnected are subscribed directly by AddTopic.
            topics.ForEach(transport!.Subscribe);
            Broker.Default.Publish(new VessapsConnected(this));
            return;
        }
        Log.Warning($"{Name} could not connect: {ended.Error.Message}");
        // The count goes 1, 2, 3 over three failures: the first two start another attempt, the
        // third ends it. The state stays TryConnect in between.
        if (++connectRetryCount < ConnectRetryLimit)
            Attempt();
        else
            End(DisconnectedType.RetryLimit);
    }

    void Receive()
    {
        try
        {
            // Line is read anew for each message, so the loop stops if a listener disconnects in
            // the middle.
            while (Line?.TryReceive(out var message) == true)
                Broker.Default.Publish(new VessapsReceivedPayload(this, message.SectionType, message.Payload));
        }
        catch (IOException error)
        {
            Broker.Default.Publish(new VessapsSessionError(this, error));
            // A listener to the error may have called ForceDisconnect, after which no
            // VessapsDisconnected may follow.
            if (!IsTerminate)
                End(DisconnectedType.SessionError);
        }
    }

    void End(DisconnectedType type)
    {
        // Drop comes first, so that a listener finds the state Disconnected and can connect again
        // without having the new connection wiped.
        Drop();
        Broker.Default.Publish(new VessapsDisconnected(this, type));
    }

    void Drop()
    {
        transport?.Disconnect();
        // Retries keep the topics, but after a disconnect the next Connect has to bring them
        // again.
        topics.Clear();
        (ClientId, CurrentConnectState, transport, attempt) = (DisconnectedClientId, ConnectState.Disconnected, null, null);
    }
}
