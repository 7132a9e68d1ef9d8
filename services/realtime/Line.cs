using System.Collections.Concurrent;
using Google.Protobuf;
using Korvane.Network.Protobufs;
using MQTTnet;
using MQTTnet.Protocol;
using MQTTnet.Server;
using Thandry.Services.Realtime;

namespace Korvane.Services;

/// <summary>What a token stands for.</summary>
/// <param name="GuildId">0 for somebody who only watches.</param>
sealed record Admission(string AccountId, int WorldId, string PlayerId, int GroupId, int GuildId, DateTimeOffset IssuedAt);

/// <param name="Topic">None for the player's own.</param>
sealed record Notice(string? Topic, GvgSectionType Section, IMessage Message)
{
    public static Notice Kick(GvgKickType reason) => new(null, GvgSectionType.notice_kick, new GvgNoticeKick { KickType = (int)reason });
}

/// <summary>One client of the broker. Every player has a town of their own, so nothing is passed from one line to another.</summary>
sealed class Line(int id, Admission admission)
{
    int unacknowledged;

    public int Id => id;
    public Admission Admission => admission;
    public Topics Topics { get; } = new(admission.GroupId);
    public ConcurrentDictionary<string, bool> Subscriptions { get; } = [];
    public MqttSessionStatus? Session { get; set; }

    /// <summary>When the festival next has something to tell; never before the client has asked how things stand.</summary>
    public DateTimeOffset DueAt { get; set; } = DateTimeOffset.MaxValue;

    /// <summary>Requests that a fault holds back until then.</summary>
    public ConcurrentQueue<(DateTimeOffset At, RealtimeMessage Request)> Late { get; } = [];

    public bool IsBehind => Volatile.Read(ref unacknowledged) > 0;

    public bool MayHear(string topic) => topic == Topics.ServerLobby || topic == Topics.ServerPlayer(id)
        || topic == Topics.ServerSite(Topics.IdIn(topic)) || (admission.GuildId != 0 && topic == Topics.ServerGuild(admission.GuildId));

    public bool MaySpeak(string topic) => topic == Topics.ClientLobby || topic == Topics.ClientDeclareWar || topic == Topics.ClientChat
        || topic == Topics.ClientSite(Topics.IdIn(topic));

    public void Tell(Notice notice) => Tell(notice.Topic, notice.Section, notice.Message.ToByteArray());

    public void Tell(string? topic, GvgSectionType section, byte[] payload)
    {
        topic ??= Topics.ServerPlayer(id);
        if (Session is null || !Subscriptions.ContainsKey(topic))
            return;
        Interlocked.Increment(ref unacknowledged);
        var message = new MqttApplicationMessageBuilder()
            .WithTopic(topic)
            .WithPayload(new RealtimeMessage(topic, (int)section, payload).ToFrame())
            .WithQualityOfServiceLevel(MqttQualityOfServiceLevel.AtLeastOnce);
        try
        {
            Session.TryEnqueueApplicationMessage(message.Build(), out _);
        }
        catch (ObjectDisposedException)
        {
            // The client has left this very moment.
            Acknowledge();
        }
    }

    public void Acknowledge() => Interlocked.Decrement(ref unacknowledged);
}
