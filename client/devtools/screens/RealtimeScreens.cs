/*
 * Two test screens that open a broker connection for a battle group and write its events to a
 * short log on the screen. Connect asks the game server for an address and a token, OnServerFound
 * opens the client with them, and the connected message subscribes the player's topic before
 * OnConnected runs. OnUpdate drives the client each frame, and its messages come back through
 * Broker.Default. TestVessaLayer takes the group and keep-alive time from text fields and sends
 * sections by hand in place of the automatic greeting.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using Thandry.Services.Realtime;

namespace Pellox.Development;

/// <summary>A line to the festival's broker beside the game's own, with a log of what happens on it.</summary>
public class TestGvgVessaConnectLayer : TestScreen
{
    const int KeepAliveMillisecond = 20_000;
    const int MostLines = 14;

    public Text infoText = null!;
    public Node quietNote = null!;

    readonly Queue<string> lines = [];

    protected VessapsClientController Client { get; } = new("test_client");
    /// <summary>
    /// Without an entity the id would be 0, which Math.Max raises to 1, so a group is asked for in
    /// any case.
    /// </summary>
    protected virtual int BattleGroupId => Math.Max(1, EntityRepository.GetOrNull<GvgEntity>()?.BattleGroupId ?? 0);
    protected virtual int KeepAlive => KeepAliveMillisecond;
    /// <summary>
    /// Set in Connect before the request goes out, since OnServerFound and the connected handler
    /// both read it.
    /// </summary>
    protected Topics Topics { get; private set; }

    /// <summary>The game server names the broker, and gives the token for one connection.</summary>
    public void Connect()
    {
        if (Client.CurrentConnectState != ConnectState.Disconnected)
            return;
        Topics = new(BattleGroupId);
        this.Send(new GvgGetServerRequest { battle_group_id = BattleGroupId }, OnServerFound, error => Note($"{error.NameType}"));
    }

    public void Disconnect() => Client.Disconnect(DisconnectedType.Success);

    protected virtual void OnConnected() =>
        Client.PublishProtocolBuffers(Topics.ClientLobby, (int)GvgSectionType.request_get_info, Greeting());

    protected static IMessage Greeting() =>
        new GvgRequestGetInfo { PlayerId = PlayerEntity.PlayerId, WorldId = WorldSettings.CurrentWorldId };

    protected void Note(string line)
    {
        quietNote.SetActive(false);
        // The log holds 14 lines; the fifteenth pushes out the first.
        if (lines.Count == MostLines)
            lines.Dequeue();
        lines.Enqueue($"{ServerDateTime.Now:HH:mm:ss}  {line}");
        infoText.Value = string.Join('\n', lines);
    }

    protected override void InitializeOnce()
    {
        infoText.Value = "";
        On<VessapsDisconnected>(message => message.Client, message => Note($"Disconnected: {message.DisconnectedType}"));
        On<VessapsSessionError>(message => message.Client, message => Note(message.Error.Message));
        On<VessapsReceivedPayload>(
            message => message.Client, message => Note($"← {(GvgSectionType)message.SectionType}, {message.Payload.Length} B"));
        // The player's topic is named after the client id and is added before OnConnected, so that
        // it is in place when the greeting goes out.
        On<VessapsConnected>(message => message.Client, _ =>
        {
            Note($"Connected as {Client.ClientId}");
            Client.AddTopic(Topics.ServerPlayer(Client.ClientId));
            OnConnected();
        });

        // Broker.Default is shared by the whole program, so messages of other clients are filtered
        // out. AddTo ends the subscription with this screen.
        void On<T>(Func<T, VessapsClientController> clientOf, Action<T> handle) =>
            Broker.Default.Receive<T>().Where(message => clientOf(message) == Client).Subscribe(handle).AddTo(this);
    }

    protected override void OnUpdate() => Client.Update();

    protected override void OnDestroyed() => Client.ForceDisconnect();

    void OnServerFound(GvgGetServerResponse server)
    {
        Note(server.allowed ? $"{server.ipv4_address}:{server.tcp_port}" : LocalizationText.Get("dev.line.shut"));
        // The state is checked again because the answer comes later: two quick presses on Connect
        // can both get past the first check, and only one may open the client.
        if (!server.allowed || Client.CurrentConnectState != ConnectState.Disconnected)
            return;
        Client.Connect(new()
        {
            vessapsAddr = server.ipv4_address, vessapsPort = server.tcp_port, token = server.token,
            keepAliveMillisecond = KeepAlive, topics = [Topics.ServerLobby],
        });
    }
}

/// <summary>The same line with settings of one's own, on which any section can be sent.</summary>
public sealed class TestVessaLayer : TestGvgVessaConnectLayer
{
    public TextField settingsGroupInput = null!;
    public TextField settingsKeepAliveInput = null!;
    public Dropdown sectionDropdown = null!;

    /// <summary>
    /// Any whole number in the field wins, even 0 or less. Text that is no number falls back to the
    /// base value, whereas the keep-alive time below must also be above 0.
    /// </summary>
    protected override int BattleGroupId => int.TryParse(settingsGroupInput.Value, out var id) ? id : base.BattleGroupId;
    protected override int KeepAlive => int.TryParse(settingsKeepAliveInput.Value, out var time) && time > 0 ? time : base.KeepAlive;

    /// <summary>All but the greeting go empty, which shows how the broker refuses.</summary>
    public void SendSection()
    {
        if (Client.CurrentConnectState != ConnectState.Connected)
            return;
        // Parse throws on an unknown name, so the dropdown has to be filled with the names of this
        // enum, as InitializeOnce does.
        var section = Enum.Parse<GvgSectionType>(sectionDropdown.Caption);
        Note($"→ {section}");
        Client.PublishProtocolBuffers(Topics.ClientLobby, (int)section, section == GvgSectionType.request_get_info ? Greeting() : null);
    }

    /// <summary>
    /// Empty on purpose: nothing is sent on connecting, so the greeting too goes out only through
    /// SendSection.
    /// </summary>
    protected override void OnConnected() { }

    protected override void InitializeOnce()
    {
        // The base call sets up the log and the subscriptions. The fields are then filled from the
        // base properties, because the overrides would read the very fields that are being filled.
        base.InitializeOnce();
        (settingsGroupInput.Value, settingsKeepAliveInput.Value) = ($"{base.BattleGroupId}", $"{base.KeepAlive}");
        sectionDropdown.Setup(Enum.GetNames<GvgSectionType>(), nameof(GvgSectionType.request_get_info));
    }
}
