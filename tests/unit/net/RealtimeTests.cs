/*
 * Tests the realtime connection from the client's side: who may connect, which topics may be heard
 * or spoken on, and how leaving and malformed messages are handled. The constructor signs a player
 * in, since the address and token of the server come from an ordinary request. Tests then connect
 * a RealtimeCaller and compare its recorded events and payloads.
 */
using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Google.Protobuf;
using Korvane.Network.Protobufs;
using Korvane.Services;
using MQTTnet.Server;
using Thandry.Services.Realtime;
using static MasterData.GvgSectionType;

namespace Korvane.Tests;

public sealed class RealtimeTests : PlayerTest
{
    /// <summary>
    /// The first word is the caller's own label for the message, the last the client's state when
    /// it arrived.
    /// </summary>
    const string Connected = "Connected as Connected";

    readonly RealtimeCaller caller;

    public RealtimeTests()
    {
        SignIn(Preset.Mid);
        caller = new();
    }

    /// <summary>
    /// Sends a new request at each read, so a test that needs the same token twice keeps the answer
    /// in a variable.
    /// </summary>
    GvgGetServerResponse Server => Ask(new GvgGetServerRequest { battle_group_id = 1 });
    static GvgRequestGetInfo Hello => new() { PlayerId = PlayerEntity.PlayerId };

    /// <summary>
    /// The last row is a host name that merely begins like a loopback address, so comparing the
    /// start of the text would not be enough.
    /// </summary>
    [Theory]
    [InlineData("127.0.0.1", false)]
    [InlineData("::1", false)]
    [InlineData("192.0.2.7", true)]
    [InlineData("127.0.0.1.example", true)]
    public void OnlyLoopbackIsSpokenToInTheClear(string address, bool needsTls) => Assert.Equal(needsTls, MqttTransport.NeedsTls(address));

    [Fact]
    public void ABrokerThatNobodyVouchesForNeverSeesTheToken()
    {
        using var key = RSA.Create(2048);
        using var certificate = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        var options = new MqttServerOptionsBuilder()
            .WithoutDefaultEndpoint()
            .WithEncryptedEndpoint()
            .WithEncryptedEndpointBoundIPAddress(IPAddress.Loopback)
            .WithEncryptedEndpointBoundIPV6Address(IPAddress.None)
            .WithEncryptedEndpointPort(0)
            .WithEncryptionCertificate(certificate)
            .Build();
        using var impostor = new MqttServerFactory().CreateMqttServer(options);
        List<string> heard = [];
        // Raised when a connect packet has arrived, which is after the TLS handshake. An empty
        // list thus shows that the client broke off before sending its token.
        impostor.ValidatingConnectionAsync += visitor =>
        {
            heard.Add(visitor.Password);
            visitor.AssignedClientIdentifier = "1";
            return Task.CompletedTask;
        };
        // Started on the thread pool because the next line blocks this thread, and a continuation
        // posted back to it could not run.
        var starting = Task.Run(impostor.StartAsync);
        Assert.True(SpinWait.SpinUntil(() => starting.IsCompletedSuccessfully, TimeSpan.FromSeconds(30)));

        // The name matches the certificate's subject, which leaves the self-signed issuer as the
        // ground for refusal.
        caller.Connect(new() { ipv4_address = "localhost", tcp_port = options.TlsEndpointOptions.Port, token = "secret" });
        Assert.Equal(["RetryLimit as Disconnected"], caller.Events);
        Assert.Empty(heard);
    }

    [Fact]
    public void ATokenOpensOneConnection()
    {
        var server = Server;
        Assert.Equal([Connected], caller.Connect(server).Events);
        // The same token a second time, from another client, while the first caller has not
        // disconnected.
        Assert.Equal(["RetryLimit as Disconnected"], new RealtimeCaller().Connect(server).Events);
        server.token = "guessed";
        Assert.Equal(["RetryLimit as Disconnected"], new RealtimeCaller().Connect(server).Events);
    }

    /// <summary>
    /// Another guild, another player, another battle group, and the MQTT wildcard that matches
    /// topics of any depth. Asking for one of them ends the whole session, not just that
    /// subscription.
    /// </summary>
    [Theory]
    [InlineData("/server->client/battle_groups/1/guilds/2")]
    [InlineData("/server->client/battle_groups/1/players/99")]
    [InlineData("/server->client/battle_groups/2/lobby")]
    [InlineData("#")]
    public void NobodyListensToOthers(string topic)
    {
        caller.Connect(Server).Client.AddTopic(topic);
        caller.Run();
        Assert.Equal([Connected, "Error", "SessionError as Disconnected"], caller.Events);
    }

    [Fact]
    public void NobodySpeaksForOthersAndGarbageIsDropped()
    {
        caller.Connect(Server, caller.Topics.ServerLobby);
        var lobby = caller.Topics.ClientLobby;
        Assert.Equal(GvgErrorCodeType.unauthorized,
            caller.Ask(lobby, request_get_info, new GvgRequestGetInfo { PlayerId = "townsperson-1" }));
        // A message on the server's own topic, to which this caller listens. Ask has cleared the
        // earlier refusal, so the empty list below shows that the forged notice was not passed on.
        caller.Ask(caller.Topics.ServerLobby, notice_kick, new GvgNoticeKick { KickType = 2 });
        // Both bytes have the continuation bit set, so they are an unfinished varint and cannot be
        // parsed as a message.
        caller.Client.Publish(lobby, (int)request_get_info, new byte[] { 0xFF, 0xFF });
        caller.Run();
        Assert.Empty(caller.Payloads);

        // A proper request still gets its one answer, so the dropped messages have not cost the
        // connection.
        caller.Ask(lobby, request_get_info, Hello);
        Assert.Equal(response_get_info, Assert.Single(caller.Payloads).Section);
    }

    /// <summary>
    /// 0 is a client that never connected, 1 one that has begun but had no frame yet, 2 one that is
    /// connected. In each state two calls give one report, and it comes with the frames, not during
    /// the call.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void LeavingIsReportedOnceFromAnyState(int stepsTaken)
    {
        var server = Server;
        if (stepsTaken == 1)
            caller.Client.Connect(new() { vessapsAddr = server.ipv4_address, vessapsPort = server.tcp_port, token = server.token });
        else if (stepsTaken == 2)
            caller.Connect(server).Events.Clear();
        caller.Client.Disconnect(DisconnectedType.Success);
        caller.Client.Disconnect(DisconnectedType.Success);
        Assert.Empty(caller.Events);
        caller.Run();
        Assert.Equal(["Success as Disconnected"], caller.Events);
    }

    [Fact]
    public void WhatWaitsForASiteGoesWithItsTopic()
    {
        var site = caller.Topics.ServerSite(1);
        caller.Connect(Server, site).Client.PublishProtocolBuffers(caller.Topics.ClientSite(1), (int)request_get_site_info, null);
        // Steps the engine without Client.Update, so an answer that arrives now is not handed out
        // yet.
        Headless.Run(1);
        // Removing the topic has to drop what waits for it. The blank and the unknown name must do
        // no harm.
        caller.Client.RemoveTopics([site, "", "unknown"]);
        // Added twice on purpose: the single payload at the end shows that the topic is still
        // delivered once.
        caller.Client.AddTopics([site, site]);
        caller.Run();
        Assert.Empty(caller.Payloads);

        caller.Ask(caller.Topics.ClientSite(1), request_get_site_info);
        Assert.Single(caller.Payloads);
    }

    /// <summary>
    /// Pins the protobuf encoding. 0A is field 1 with a length, 03 the length, then 3 and 300,
    /// where AC 02 is 44 + 2 * 128. The parser must also take the unpacked form, in which 08
    /// precedes each number. Rank is field 2 in one message (10) and field 4 in the other (20).
    /// </summary>
    [Fact]
    public void KnownBytes()
    {
        var team = new GvgRequestAttackerStack { UnitUids = { 3, 300 } };
        Assert.Equal("0A0303AC02", Convert.ToHexString(team.ToByteArray()));
        Assert.Equal(team, GvgRequestAttackerStack.Parser.ParseFrom(Convert.FromHexString("080308AC02")));
        Assert.Equal("1007", Convert.ToHexString(new GvgNoticeAttackerStack { Rank = 7 }.ToByteArray()));
        Assert.Equal("2007", Convert.ToHexString(new GvgNoticeDefenderStack { Rank = 7 }.ToByteArray()));
    }
}
