/*
 * Carries realtime messages over one MQTT connection without blocking the caller. Connect starts
 * the attempt and puts it in latest; the other requests are chained to that task by InTurn, so
 * each runs after the one before has ended. OnReceived decodes frames into inbox, from which
 * TryReceive takes them; gate guards inbox, topics and failure. An error in a chained step is not
 * given to the caller but kept in failure, which TryReceive throws.
 */
using System.Buffers;
using System.Net;
using MQTTnet;
using MQTTnet.Formatter;
using MQTTnet.Protocol;

namespace Thandry.Services.Realtime;

/// <summary>MQTT 5. The token is the password, and the broker assigns a number as the client's id. It connects once.</summary>
public sealed class MqttTransport : IRealtimeTransport
{
    const string UserName = "player";
    const MqttQualityOfServiceLevel Quality = MqttQualityOfServiceLevel.AtLeastOnce;

    readonly IMqttClient client = new MqttClientFactory().CreateMqttClient();
    readonly CancellationTokenSource leaving = new();
    readonly Lock gate = new();
    readonly HashSet<string> topics = [];
    Queue<RealtimeMessage> inbox = new();
    Task latest = Task.CompletedTask;
    IOException? failure;

    /// <summary>The token travels in the clear only where it never leaves the machine.</summary>
    public static bool NeedsTls(string address) => !(IPAddress.TryParse(address, out var parsed) && IPAddress.IsLoopback(parsed));

    public Job<int> Connect(ConnectSettings settings)
    {
        var options = new MqttClientOptionsBuilder()
            .WithTcpServer(settings.vessapsAddr, settings.vessapsPort)
            .WithTlsOptions(tls => tls.UseTls(NeedsTls(settings.vessapsAddr)))
            .WithProtocolVersion(MqttProtocolVersion.V500)
            .WithClientId("")
            .WithCredentials(UserName, settings.token)
            .WithKeepAlivePeriod(TimeSpan.FromMilliseconds(settings.keepAliveMillisecond))
            .Build();
        client.ApplicationMessageReceivedAsync += OnReceived;
        client.DisconnectedAsync += ended => Fail(new IOException($"The line has dropped: {ended.Reason}", ended.Exception));
        var attempt = Task.Run(() => Open(options));
        // Lets a Subscribe or Send made right after Connect wait for the attempt to end.
        latest = attempt;
        return Job.RunAsync(() => attempt);
    }

    public void Disconnect()
    {
        // Cuts short an attempt or step under way, so that the disconnect behind it in the chain
        // is not held up. Messages still queued may be lost by this.
        leaving.Cancel();
        InTurn(async () =>
        {
            using (client)
                await client.TryDisconnectAsync();
        });
    }

    public void Subscribe(string topic)
    {
        // Comes before the request, because OnReceived drops messages on topics that are not in
        // the set.
        lock (gate)
            topics.Add(topic);
        InTurn(async () =>
        {
            var answer = await client.SubscribeAsync(topic, Quality, leaving.Token);
            // Codes up to GrantedQoS2 name the granted quality; higher ones are refusals, which
            // end up in failure.
            if (answer.Items.Any(item => item.ResultCode > MqttClientSubscribeResultCode.GrantedQoS2))
                throw new IOException($"The topic {topic} was refused.");
        });
    }

    public void Unsubscribe(string topic)
    {
        lock (gate)
        {
            // From here on OnReceived drops what the broker still sends on the topic until it has
            // handled the request.
            topics.Remove(topic);
            inbox = new(inbox.Where(message => message.Topic != topic));
        }
        InTurn(() => client.UnsubscribeAsync(topic, leaving.Token));
    }

    public void Send(RealtimeMessage message) =>
        InTurn(() => client.PublishBinaryAsync(message.Topic, message.ToFrame(), Quality, cancellationToken: leaving.Token));

    public bool TryReceive(out RealtimeMessage message)
    {
        // Waiting messages go first: if the line drops with two in the inbox, two calls return
        // them and the third throws. The failure is not cleared, so later calls on an empty inbox
        // throw as well.
        lock (gate)
            return inbox.TryDequeue(out message) || (failure is null ? false : throw failure);
    }

    async Task<int> Open(MqttClientOptions options)
    {
        var answer = await client.ConnectAsync(options, leaving.Token);
        // The assigned id must be a whole number: "42" gives 42, while "auto-7" fails the attempt.
        return answer.ResultCode == MqttClientConnectResultCode.Success && int.TryParse(answer.AssignedClientIdentifier, out var id)
            ? id
            : throw new IOException($"The broker gave no client id: {answer.ResultCode}");
    }

    void InTurn(Func<Task> step)
    {
        // Unwrap makes latest end with the step itself and not with its mere start; without it
        // steps would overlap. The continuation also runs after a failed attempt.
        var done = latest = latest.ContinueWith(_ => Try(step), TaskScheduler.Default).Unwrap();
        Job.RunAsync(() => done.ContinueWith(_ => true, TaskScheduler.Default));
    }

    async Task Try(Func<Task> step)
    {
        try
        {
            await step();
        }
        catch (Exception error)
        {
            // Other errors, cancellation included, are wrapped, as callers of TryReceive are told
            // to expect an IOException.
            await Fail(error as IOException ?? new IOException(error.Message, error));
        }
    }

    Task Fail(IOException error)
    {
        // Keeps the first error, since later ones may only follow from it.
        lock (gate)
            failure ??= error;
        return Task.CompletedTask;
    }

    Task OnReceived(MqttApplicationMessageReceivedEventArgs received)
    {
        var (topic, frame) = (received.ApplicationMessage.Topic, received.ApplicationMessage.Payload.ToArray());
        if (RealtimeMessage.FromFrame(topic, frame) is not { } message)
        {
            Log.Warning($"A frame of {frame.Length} bytes on {topic} cannot be read.");
            return Task.CompletedTask;
        }
        lock (gate)
        {
            if (topics.Contains(topic))
                inbox.Enqueue(message);
        }
        return Task.CompletedTask;
    }
}
