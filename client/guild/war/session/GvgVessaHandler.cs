/*
 * Runs the realtime line of the festival from server lookup to teardown. Connect ends an earlier
 * session, stores the topics and the view, and asks for a server; OnServerFound then opens the
 * client, and OnConnected adds the player's topic and requests the first information. The client's
 * events come back through Broker.Default and are filtered by client. The ways out meet in End,
 * which releases the client and the shared state before the node is destroyed. A disconnect that
 * was asked for is announced only after that.
 */
using Thandry.Services.Realtime;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

/// <summary>The festival's one realtime session. It ends itself with its line or with the view that it was opened for.</summary>
public sealed partial class GvgVessaHandler : Component
{
    const int KeepAliveMillisecond = 20_000;

    readonly VessapsClientController client = new("gvg_client");
    Topics topics;
    IView? checkExistenceView;
    GvgDisconnectedType disconnectedType;
    IDisposable? connectTimeout;

    /// <summary>None once the session has ended.</summary>
    public static GvgVessaHandler? Current => ComponentLocator.GetOrNull<GvgVessaHandler>();

    /// <summary>Also while it is trying to connect or to disconnect.</summary>
    public bool IsConnect => client.CurrentConnectState != ConnectState.Disconnected;

    /// <summary>
    /// Guards the dialogs and the given-up lookup, so that a session already on its way out opens
    /// no further dialog and closes no view.
    /// </summary>
    bool IsLeaving => client.IsTerminate || client.CurrentConnectState == ConnectState.TryDisconnect;

    /// <summary>Ends what is left of an earlier session.</summary>
    public static void Connect(int battleGroupId, IView checkExistenceView)
    {
        Current?.End();
        var handler = ComponentLocator.Get<GvgVessaHandler>();
        (handler.topics, handler.checkExistenceView) = (new(battleGroupId), checkExistenceView);
        // Must come after End, because Release publishes true for the same button; in the opposite
        // order the button would be active during the new session.
        Broker.Default.Publish(new GlobalHeaderChatButtonActiveMessage(false));
        handler.Send(new GvgGetServerRequest { battle_group_id = battleGroupId },
            handler.OnServerFound, handler.OnLookupRefused, handler.OnLookupGivenUp);
    }

    /// <summary>A <see cref="VessaSuccessDisconnectedMessage"/> follows with the next frame, however the line itself ends.</summary>
    public void Disconnect(GvgDisconnectedType reason)
    {
        // Stored before the client is told to disconnect, because OnDisconnected reads it later
        // for the announcement.
        disconnectedType = reason;
        War.DisconnectedVessa();
        client.Disconnect(DisconnectedType.Success);
        StopTimers();
    }

    protected override void OnCreated()
    {
        // The filters read the fields when a message arrives, so they can be set up before Connect
        // has assigned the view.
        On<ViewExit>(message => message.View == checkExistenceView, _ => End());
        On<ViewTerminate>(message => message.View == checkExistenceView, _ => End());
        On<VessapsConnected>(message => message.Client == client, _ => OnConnected());
        On<VessapsDisconnected>(message => message.Client == client, message => OnDisconnected(message.DisconnectedType));
        On<VessapsSessionError>(message => message.Client == client, _ => OpenSessionErrorDialog());
        On<VessapsReceivedPayload>(message => message.Client == client,
            message => OnReceived((GvgSectionType)message.SectionType, message.Payload));

        void On<T>(Func<T, bool> isMine, Action<T> handle) => Broker.Default.Receive<T>().Where(isMine).Subscribe(handle).AddTo(this);
    }

    protected override void OnUpdate() => client.Update();

    protected override void OnDestroyed() => Release();

    void OnServerFound(GvgGetServerResponse server)
    {
        if (!server.allowed)
        {
            Log.Warning("VessapsServerへ接続できません!!");
            OpenSessionErrorDialog();
            return;
        }
        try
        {
            client.Connect(new()
            {
                vessapsAddr = server.ipv4_address,
                vessapsPort = server.tcp_port,
                token = server.token,
                keepAliveMillisecond = KeepAliveMillisecond,
                topics = War.IsOwnTour ? [topics.ServerLobby, topics.ServerGuild(OwnGuildId)] : [topics.ServerLobby],
            });
            // Started only if Connect did not throw. OnConnected disposes it, and AddTo ties it to
            // this component.
            connectTimeout = Timers.After(TimeoutSeconds, OpenTimeoutDialog).AddTo(this);
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException)
        {
            Log.Error("The festival's server cannot be called.", error);
            OpenSessionErrorDialog();
        }
    }

    void OnLookupRefused(ErrorData error)
    {
        if (error.NameType == ErrorNameType.KorvaneGvgDuringScalingPeriodError)
            OpenScalingDialog();
    }

    // Without a server there is no map to show, so its view goes too.
    void OnLookupGivenUp()
    {
        if (IsLeaving)
            return;
        (checkExistenceView as BaseView)?.GetLayerComponentOrNull<TownGvgMapLayer>()?.CloseViewWhenOnTop();
        End();
    }

    void OnConnected()
    {
        connectTimeout?.Dispose();
        // Can't be among the topics given to Connect, as it is built from the ClientId that is
        // read once the line is up.
        client.AddTopic(topics.ServerPlayer(client.ClientId));
        RequestInfo();
    }

    void OnDisconnected(DisconnectedType type)
    {
        // The dialog has to come before End: Release shuts the client down, and OpenGoHomeDialog
        // does nothing for a terminated client.
        if (type == DisconnectedType.RetryLimit)
            OpenSessionErrorDialog();
        End();
        if (type == DisconnectedType.Success)
            Announce(new VessaSuccessDisconnectedMessage(disconnectedType));
    }

    void End()
    {
        Release();
        Node.Destroy();
    }

    void Release()
    {
        // End and OnDestroyed both lead here, so the second pass must do nothing. Otherwise a late
        // OnDestroyed could clear the battle info and the chat button state of a session that has
        // started since.
        if (client.IsTerminate)
            return;
        client.ForceDisconnect();
        StopTimers();
        EntityRepository.GetOrNull<GvgEntity>()?.DisconnectedVessa();
        EntityRepository.GetOrNull<GvgEntity>()?.ClearBattleInfo();
        Broker.Default.Publish(new GlobalHeaderChatButtonActiveMessage(true));
    }

    void OpenSessionErrorDialog() => OpenGoHomeDialog("TownGvgVessaSessionErrorDialog");

    void OpenTimeoutDialog() => OpenGoHomeDialog("TownGvgVessaTimeoutDialog");

    /// <summary>
    /// Both borders belong to the last case: at exactly ConquerStartAt or ConquerEndAt the session
    /// error text is shown.
    /// </summary>
    void OpenScalingDialog() => OpenGoHomeDialog(
        ServerDateTime.Now < War.Schedule.ConquerStartAt ? "GvgConquerStandbyPeriodDialog"
        : ServerDateTime.Now > War.Schedule.ConquerEndAt ? "GvgConquerAggregationPeriodDialog"
        : "TownGvgVessaSessionErrorDialog");

    /// <summary>
    /// The key needs two texts, one ending in -Title and one in -Message. The session is
    /// disconnected at once, without waiting for the dialog to be closed.
    /// </summary>
    void OpenGoHomeDialog(string key)
    {
        if (IsLeaving)
            return;
        ViewDirector.Current.Push("CommonDialog", new CommonDialogProperties
        {
            Icon = "lampout",
            Title = LocalizationText.Get($"{key}-Title"),
            Message = LocalizationText.Get($"{key}-Message"),
            PrimaryButton = LocalizationText.Get("dialog_button_home"),
            IsDisableBgButton = true,
            IsFrontTop = true,
            OnClosed = static () => ComponentLocator.Get<AppTasksSupervisor>().GoHomeFast(),
        });
        Disconnect(GvgDisconnectedType.None);
    }
}
