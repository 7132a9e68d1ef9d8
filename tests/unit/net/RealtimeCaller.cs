/*
 * Wraps one realtime client for the tests and records what the message broker reports about it:
 * changes of connection as text in Events, received messages as section and bytes in Payloads.
 * Nothing arrives by itself. Run has to drive the frames, which Connect and Ask do after their own
 * step, while a direct call on Client needs a Run afterwards.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using Thandry.Services.Realtime;

namespace Korvane.Tests;

/// <summary>A bare client of the broker, which takes down all that it is told.</summary>
sealed class RealtimeCaller
{
    public RealtimeCaller(int battleGroupId = 1)
    {
        Topics = new(battleGroupId);
        Hear<VessapsConnected>(message => message.Client, _ => Events.Add($"Connected as {Client.CurrentConnectState}"));
        Hear<VessapsSessionError>(message => message.Client, _ => Events.Add("Error"));
        Hear<VessapsDisconnected>(message => message.Client, message =>
            Events.Add($"{message.DisconnectedType} as {Client.CurrentConnectState}"));
        Hear<VessapsReceivedPayload>(message => message.Client, message =>
            Payloads.Add(((GvgSectionType)message.SectionType, message.Payload)));

        // The broker is shared by the callers of a test, so a message counts only if its sender is
        // this caller's own client.
        void Hear<T>(Func<T, VessapsClientController> sender, Action<T> note) =>
            Broker.Default.Subscribe<T>(message => (sender(message) == Client ? note : null)?.Invoke(message));
    }

    public VessapsClientController Client { get; } = new("test");
    public Topics Topics { get; }
    public List<string> Events { get; } = [];
    public List<(GvgSectionType Section, byte[] Bytes)> Payloads { get; } = [];

    public RealtimeCaller Connect(GvgGetServerResponse server, params string[] topics)
    {
        Client.Connect(new() { vessapsAddr = server.ipv4_address, vessapsPort = server.tcp_port, token = server.token, topics = topics });
        Run();
        // The topic is built from ClientId, so it is added only after the connection has had its
        // frames. No frames follow here; the subscription moves on with the next Run or Ask.
        Client.AddTopic(Topics.ServerPlayer(Client.ClientId));
        return this;
    }

    public void Run()
    {
        // A fixed number of frames rather than a wait for some event, so a test can also assert
        // that nothing happened.
        for (var frame = 0; frame < 40; frame++)
        {
            Headless.Step();
            Client.Update();
        }
    }

    /// <summary>The code with which it is refused, or 0.</summary>
    public GvgErrorCodeType Ask(string topic, GvgSectionType section, IMessage? message = null)
    {
        // Afterwards Payloads holds only what arrived during this call.
        Payloads.Clear();
        Client.PublishProtocolBuffers(topic, (int)section, message);
        Run();
        return (GvgErrorCodeType)(All<GvgResponseGeneralError>(GvgSectionType.response_general_error).FirstOrDefault()?.ErrorCode ?? 0);
    }

    /// <summary>
    /// Parses lazily and from the live list, so the result has to be read before the next Ask
    /// clears it.
    /// </summary>
    public IEnumerable<T> All<T>(GvgSectionType section) where T : IMessage<T>, new() =>
        Payloads.Where(payload => payload.Section == section).Select(payload => new MessageParser<T>(() => new()).ParseFrom(payload.Bytes));
}
