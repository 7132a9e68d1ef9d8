/*
 * Runs an MQTT broker in this process and keeps one Line for each admitted connection, under the
 * client id that the broker uses. Issue hands out a token, Admit trades it for a line, Subscribe
 * checks topics against that line, and the disconnect handler removes it. Announce and Direct
 * reach whoever is connected by walking the lines. Broker events and calls from the services can
 * overlap, hence the concurrent dictionaries.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Security.Cryptography;
using Google.Protobuf;
using MQTTnet.Protocol;
using MQTTnet.Server;

namespace Korvane.Services;

/// <summary>The MQTT broker of the Square Festival, on a free loopback port. Here: who may connect and hear what.</summary>
public sealed partial class RealtimeServer : IDisposable
{
    const int MostWaitingMessages = 20_000;

    static readonly TimeSpan TokenLife = TimeSpan.FromMinutes(2), Pulse = TimeSpan.FromSeconds(.25);

    readonly LocalServices services;
    /// <summary>
    /// Port 0 has the system pick a free port; the options stay in a field because Port reads the
    /// number from them.
    /// </summary>
    readonly MqttServerOptions options = new MqttServerOptionsBuilder()
        .WithDefaultEndpoint()
        .WithDefaultEndpointBoundIPAddress(IPAddress.Loopback)
        .WithDefaultEndpointBoundIPV6Address(IPAddress.None)
        .WithDefaultEndpointPort(0)
        .WithMaxPendingMessagesPerClient(MostWaitingMessages)
        .Build();

    readonly MqttServer broker;
    readonly ConcurrentDictionary<string, Admission> tokens = [];
    readonly ConcurrentDictionary<string, Line> lines = [];
    ITimer? pulse;
    int lastClientId;

    internal RealtimeServer(LocalServices services)
    {
        this.services = services;
        broker = new MqttServerFactory().CreateMqttServer(options);
        broker.ValidatingConnectionAsync += Synchronously<ValidatingConnectionEventArgs>(Admit);
        broker.InterceptingSubscriptionAsync += Subscribe;
        broker.InterceptingUnsubscriptionAsync += Synchronously<InterceptingUnsubscriptionEventArgs>(left =>
            LineOf(left.ClientId)?.Subscriptions.TryRemove(left.Topic, out _));
        broker.InterceptingPublishAsync += Synchronously<InterceptingPublishEventArgs>(Hear);
        broker.ClientAcknowledgedPublishPacketAsync += Synchronously<ClientAcknowledgedPublishPacketEventArgs>(heard =>
            LineOf(heard.ClientId)?.Acknowledge());
        broker.ClientDisconnectedAsync += Synchronously<ClientDisconnectedEventArgs>(gone => lines.TryRemove(gone.ClientId, out _));
        // Started last, so that no client arrives before the handlers are attached. Task.Run keeps
        // the start off the caller's synchronization context, which Wait blocks.
        Task.Run(broker.StartAsync).Wait();
    }

    public string Address => $"{IPAddress.Loopback}";
    public int Port => options.DefaultEndpointOptions.Port;

    /// <summary>Tells everybody who is connected, on their own topic.</summary>
    public void Announce(GvgSectionType section, IMessage message) => Announce(new(null, section, message));

    public void Dispose()
    {
        pulse?.Dispose();
        lines.Clear();
        Task.Run(() => broker.StopAsync()).Wait();
        broker.Dispose();
    }

    internal bool HasAudience => !lines.IsEmpty;

    internal void Announce(Notice notice)
    {
        foreach (var line in lines.Values)
            line.Tell(notice);
    }

    /// <summary>Changes the evening of everybody who is connected, and tells them what follows from it.</summary>
    internal void Direct(Action<Evening> act)
    {
        foreach (var line in lines.Values)
            Play(line, (_, evening) => act(evening));
    }

    internal void DropLines()
    {
        // Keys is a snapshot, so the disconnect handler can remove lines while this loop runs.
        foreach (var clientId in lines.Keys)
            Task.Run(() => broker.DisconnectClientAsync(clientId)).Wait();
    }

    /// <summary>A token that opens one connection.</summary>
    internal string Issue(Admission admission)
    {
        // Admit removes only tokens that somebody presents, so those never used are swept out
        // here.
        foreach (var (stale, _) in tokens.Where(issued => IsExpired(issued.Value)))
            tokens.TryRemove(stale, out _);
        var token = RandomNumberGenerator.GetHexString(48);
        tokens[token] = admission;
        return token;
    }

    internal bool IsConnected(Player player) => LinesOf(player.Id).Any();

    static Func<T, Task> Synchronously<T>(Action<T> handle) => happening =>
    {
        handle(happening);
        return Task.CompletedTask;
    };

    /// <summary>
    /// Exactly two minutes old still passes; anything beyond is expired.
    /// </summary>
    bool IsExpired(Admission admission) => services.Clock.Now - admission.IssuedAt > TokenLife;

    Line? LineOf(string clientId) => lines.GetValueOrDefault(clientId);

    IEnumerable<Line> LinesOf(string playerId) => lines.Values.Where(line => line.Admission.PlayerId == playerId);

    // A client that named itself could take over somebody else's session.
    void Admit(ValidatingConnectionEventArgs caller)
    {
        // The order counts: a caller that names itself is refused before its token is touched,
        // while TryRemove spends the token even if it proves expired. A missing password becomes
        // an empty string, since a null key would throw.
        if (!string.IsNullOrEmpty(caller.ClientId) || !tokens.TryRemove(caller.Password ?? "", out var admission) || IsExpired(admission))
        {
            caller.ReasonCode = MqttConnectReasonCode.NotAuthorized;
            return;
        }
        var line = new Line(Interlocked.Increment(ref lastClientId), admission);
        // The broker's id and the key must be the same string, "1" for the first client, or LineOf
        // finds nothing in later events.
        lines[caller.AssignedClientIdentifier = $"{line.Id}"] = line;
        // Each admission swaps in a new timer and disposes the previous one, so a single pulse
        // remains and its next beat comes a quarter second after the latest admission.
        Interlocked.Exchange(ref pulse, services.Clock.Source.CreateTimer(_ => Advance(), null, Pulse, Pulse))?.Dispose();
    }

    async Task Subscribe(InterceptingSubscriptionEventArgs wish)
    {
        if (LineOf(wish.ClientId) is { } line && line.MayHear(wish.TopicFilter.Topic))
        {
            // Fetched at the first permitted topic and then reused.
            line.Session ??= await broker.GetSessionAsync(wish.ClientId);
            line.Subscriptions[wish.TopicFilter.Topic] = true;
        }
        else
            (wish.ProcessSubscription, wish.Response.ReasonCode) = (false, MqttSubscribeReasonCode.NotAuthorized);
    }
}
