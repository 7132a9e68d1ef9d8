/*
 * Sends the player's war requests and keeps what is needed to wait for them or repeat them. The
 * public requests choose a topic and a message and go through Publish, which remembers retryable
 * ones and starts a timeout where an answer is awaited. The receiving side ends those waits with
 * StopWaitingFor and calls Retry when an error calls for it. Requests about a site use SiteTopic,
 * so AddSiteTopic must have chosen the site first.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using Thandry.Services.Realtime;
using static MasterData.GvgSectionType;

namespace Pellox.Town.Live.Gvg;

// What is asked. Whatever answers a bool says whether it was published.
public sealed partial class GvgVessaHandler
{
    const double TimeoutSeconds = 10, RetryWaitSeconds = 1;

    static readonly GvgSectionType[] RetrySectionTypes =
        [request_get_info, request_declare_war, request_attacker_stack, request_defender_stack, request_battle_log, request_get_site_info];

    static readonly Dictionary<GvgSectionType, GvgSectionType> AwaitedAnswers = new()
    {
        [request_get_info] = response_get_info,
        [request_get_site_info] = response_get_site_info,
        [request_battle_log] = response_battle_log,
    };

    /// <summary>
    /// Holds the last published topic and message of each retryable section, so a newer request of
    /// the same kind replaces what Retry would send.
    /// </summary>
    readonly Dictionary<GvgSectionType, (string Topic, IMessage? Message)> publishParameterCaches = [];
    /// <summary>
    /// Keyed by the awaited answer and not by the request, since the arriving section is what ends
    /// the wait.
    /// </summary>
    readonly Dictionary<GvgSectionType, IDisposable> timeouts = [];
    int topicSiteId;
    bool enableReceiveBattleInfo;

    /// <summary>
    /// Without a settings row the limit is 0, and PostChatMessage then sends nothing.
    /// </summary>
    public static int ChatWordLimit =>
        MasterDataManager.Current.ChatSettings.RequiredWith(row => row.ChatType, ChatType.gvg)?.WordLimit ?? 0;

    bool IsConnected => client.CurrentConnectState == ConnectState.Connected;
    string SiteTopic => topics.ClientSite(topicSiteId);

    /// <summary>One site is watched at a time.</summary>
    public void AddSiteTopic(int siteId)
    {
        if (siteId == topicSiteId || !IsConnected)
            return;
        // RemoveSiteTopic sets topicSiteId to 0, so the new id can be stored only after it.
        RemoveSiteTopic();
        client.AddTopic(topics.ServerSite(topicSiteId = siteId));
    }

    /// <summary>What was asked about the site is no longer waited for, since its answer would not be delivered.</summary>
    public void RemoveSiteTopic()
    {
        client.RemoveTopic(topics.ServerSite(topicSiteId));
        topicSiteId = 0;
        StopWaitingFor(response_get_site_info);
        StopWaitingFor(response_battle_log);
    }

    public void ChangeEnableReceiveBattleInfo(bool isEnable)
    {
        enableReceiveBattleInfo = isEnable;
        // Further battle messages are dropped from here on, so what is already held would go stale
        // if it were kept.
        if (!isEnable)
            EntityRepository.GetOrNull<GvgEntity>()?.ClearBattleInfo();
    }

    public bool RequestDeclareWar(int siteId) =>
        Publish(topics.ClientDeclareWar, request_declare_war, new GvgRequestDeclareWar { SiteId = siteId });

    public bool RequestAttackerStack(int[] uids) =>
        Publish(SiteTopic, request_attacker_stack, new GvgRequestAttackerStack { UnitUids = { uids } });

    public bool RequestDefenderStack(int[] uids) =>
        Publish(SiteTopic, request_defender_stack, new GvgRequestDefenderStack { UnitUids = { uids } });

    public bool RequestSiteInfo() => Publish(SiteTopic, request_get_site_info, null);

    public bool RequestBattleLog(string logId) => Publish(SiteTopic, request_battle_log, new GvgRequestBattleLog { LogId = logId });

    public bool RequestGetChatMessages(ulong serialNumber) =>
        Publish(topics.ClientChat, request_get_chat_messages, new GvgRequestGetChatMessages { CurrentSerialNumber = serialNumber });

    public bool PostChatStamp(int stampId) => Publish(topics.ClientChat, post_guild_chat, new GvgPostGuildChat { StampId = stampId });

    /// <summary>
    /// Surrogates are removed before the limit applies, so they do not use it up: with a limit of
    /// 3, an "a", an emoji made of a surrogate pair and "bcd" become "abc". If nothing is left,
    /// nothing is sent and the result is false.
    /// </summary>
    public bool PostChatMessage(string message) =>
        string.Concat(message.Where(unit => !char.IsSurrogate(unit)).Take(ChatWordLimit)) is { Length: > 0 } text
        && Publish(topics.ClientChat, post_guild_chat, new GvgPostGuildChat { Message = text });

    void RequestInfo() => Publish(topics.ClientLobby, request_get_info, new GvgRequestGetInfo
    {
        PlayerId = PlayerEntity.PlayerId,
        WorldId = WorldSettings.CurrentWorldId,
        PossessionSubUnitCounts = EntityRepository.Get<PlayerUnitEntity>().SubUnits.Count,
    });

    bool Publish(string topic, GvgSectionType section, IMessage? message)
    {
        if (!IsConnected)
        {
            Log.Warning("Vessaに接続されていない状態です");
            return false;
        }
        client.PublishProtocolBuffers(topic, (int)section, message);
        if (RetrySectionTypes.Contains(section))
            publishParameterCaches[section] = (topic, message);
        // A running timer is kept, so asking again after 6 seconds still times out 10 seconds
        // after the first request.
        if (AwaitedAnswers.TryGetValue(section, out var answer) && !timeouts.ContainsKey(answer))
            timeouts[answer] = Timers.After(TimeoutSeconds, OpenTimeoutDialog);
        return true;
    }

    void Retry(GvgSectionType section)
    {
        if (!publishParameterCaches.TryGetValue(section, out var cached))
        {
            Log.Error($"{section}をリトライするための情報が存在しません!!");
            OpenSessionErrorDialog();
            return;
        }
        var siteId = topicSiteId;
        Timers.After(RetryWaitSeconds, () =>
        {
            // The player may change sites during the wait. If site 7 was watched at the refusal
            // and 9 is now, a request whose topic holds an id is dropped, while one for which IdIn
            // gives 0 is still sent.
            var isAboutAnotherSite = Topics.IdIn(cached.Topic) != 0 && siteId != topicSiteId;
            if (IsConnected && !isAboutAnotherSite)
                Publish(cached.Topic, section, cached.Message);
        }).AddTo(this);
    }

    void StopWaitingFor(GvgSectionType answer)
    {
        // The entry has to go along with the timer, as Publish starts no new one while the key is
        // present.
        if (timeouts.Remove(answer, out var timer))
            timer.Dispose();
    }

    void StopTimers()
    {
        connectTimeout?.Dispose();
        // The keys of timeouts come only from AwaitedAnswers, so this reaches them all without
        // changing timeouts while enumerating it. Pending retries are not stopped here, as they
        // are bound to the component by AddTo.
        foreach (var answer in AwaitedAnswers.Values)
            StopWaitingFor(answer);
    }
}
