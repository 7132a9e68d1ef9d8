/*
 * Takes in the war server's messages, brings the war state up to date and tells the rest of the
 * game. OnReceived ends the wait for an answer, then hands the payload to Dispatch, or to
 * DispatchBattleInfo for the four battle sections. Cases that carry war data go through Take,
 * while refusals and kicks are handled by OnGeneralError and OnKick, which choose between a retry,
 * a toast and a dialog. The timers, the watched site and the battle switch are shared with the
 * requesting side of the class.
 */
using Google.Protobuf;
using Korvane.Network.Protobufs;
using static MasterData.GvgSectionType;
using static Pellox.Town.Live.Gvg.GvgUtility;

namespace Pellox.Town.Live.Gvg;

// What comes in reaches the entity first, and is then announced.
public sealed partial class GvgVessaHandler
{
    static void Announce<T>(T message) => GvgVessaMessageBroker.Current.Publish(message);

    /// <summary>
    /// The update must run before the announcement, because subscribers such as
    /// GvgAnnouncementHandler look up details in War and would otherwise see the old state. A null
    /// apply, as for the two point notices, leaves War alone. If parsing throws, nothing is applied
    /// or announced.
    /// </summary>
    static void Take<TPayload, TMessage>(byte[] payload, Action<TPayload>? apply, Func<TPayload, TMessage> tell)
        where TPayload : IMessage, new()
    {
        var parsed = new TPayload();
        parsed.MergeFrom(payload);
        apply?.Invoke(parsed);
        Announce(tell(parsed));
    }

    /// <summary>
    /// For messages without data: the struct constraint makes default a usable value, and
    /// subscribers learn only that something has come in.
    /// </summary>
    static void Take<TPayload, TMessage>(byte[] payload, Action<TPayload> apply) where TPayload : IMessage, new() where TMessage : struct =>
        Take(payload, apply, _ => default(TMessage));

    void OnReceived(GvgSectionType section, byte[] payload)
    {
        // This must be read before StopWaitingFor, which removes the entry. The wait ends even if
        // the payload is then dropped or unreadable.
        var wasAwaited = timeouts.ContainsKey(section);
        StopWaitingFor(section);
        try
        {
            // The battle sections are dropped without a log while enableReceiveBattleInfo is off.
            // Otherwise they are handled with the site watched at the moment of arrival.
            if (section is not (notice_defender_stack or notice_attacker_stack or notice_attack or response_get_site_info))
                Dispatch(section, payload);
            else if (enableReceiveBattleInfo)
                DispatchBattleInfo(section, payload, topicSiteId);
        }
        catch (Exception error) when (error is InvalidProtocolBufferException or InvalidOperationException)
        {
            Log.Warning($"A {section} of {payload.Length} bytes cannot be read.");
            // An unreadable notice costs only a log line, but an unreadable answer leaves a
            // request unfulfilled with its timer already stopped, so the player has to be told.
            if (wasAwaited)
                OpenSessionErrorDialog();
        }
    }

    static void DispatchBattleInfo(GvgSectionType section, byte[] payload, int siteId)
    {
        switch (section)
        {
            case notice_defender_stack:
                Take<GvgNoticeDefenderStack, VessaReceivedNoticeDefenderStackMessage>(payload, notice => War.Update(notice, siteId));
                break;
            case notice_attacker_stack:
                Take<GvgNoticeAttackerStack, VessaReceivedNoticeAttackerStackMessage>(payload, notice => War.Update(notice, siteId));
                break;
            case notice_attack:
                Take<GvgNoticeAttack, VessaReceivedNoticeAttackMessage>(payload, War.Update);
                break;
            case response_get_site_info:
                Take<GvgResponseGetSiteInfo, VessaReceivedSiteInfoMessage>(payload, info => War.Update(info, siteId));
                break;
        }
    }

    void Dispatch(GvgSectionType section, byte[] payload)
    {
        switch (section)
        {
            case response_get_info:
                Take<GvgResponseGetInfo, VessaReceivedGetInfoMessage>(payload, War.Update);
                break;
            case notice_success_declare_war:
                Take(payload, War.Update, (GvgNoticeSuccessDeclareWar notice) => new VessaReceivedSuccessDeclareWarMessage(notice.SiteId));
                break;
            case notice_owner_change:
                Take(payload, War.Update, (GvgNoticeOwnerChange notice) => new VessaReceivedChangeOwnerMessage(
                    notice.SiteId, notice.DefenseGuildId, notice.AttackGuildId, notice.AttackerPlayerName));
                break;
            case notice_owner_confirmation:
                Take(payload, War.Update, (GvgNoticeOwnerConfirmation notice) =>
                    new VessaReceivedFixedOwnerMessage(notice.SiteId, notice.DefenseGuildId, notice.AttackerPlayerName));
                break;
            case update_player_units:
                Take<GvgUpdatePlayerUnits, VessaReceivedUpdatePlayerUnitsMessage>(payload, War.Update);
                break;
            case update_site_units:
                Take(payload, War.Update, (GvgUpdateSiteUnits update) => new VessaReceivedUpdateSiteUnitsMessage(update.SiteId));
                break;
            case response_battle_log:
                Take<GvgResponseBattleLog, VessaReceivedResponseBattleLogMessage>(payload, War.Update);
                break;
            case notice_change_internal_status:
                Take<GvgNoticeChangeInternalStatus, VessaReceivedChangeInternalStatusMessage>(payload, War.Update);
                break;
            case notice_guild_chat:
                Take<GvgNoticeGuildChat, UpdateChatMessage>(payload, War.Update);
                break;
            case notice_preoccupied_point:
                Take(payload, null, (GvgNoticePreoccupiedPoint notice) => new VessaReceivedNoticePreoccupiedPointMessage(notice.Point));
                break;
            case notice_occupied_point:
                Take(payload, null, (GvgNoticeOccupiedPoint notice) => new VessaReceivedNoticeOccupiedPointMessage(notice.Point));
                break;
            case notice_declarable_war_time:
                Take<GvgNoticeDeclarableWarTime, VessaReceivedNoticeDeclarableWarTimeMessage>(payload, War.Update);
                break;
            case response_get_chat_messages:
                Take<GvgResponseGetChatMessages, VessaReceivedResponseGetChatMessages>(payload, War.Update);
                break;
            case response_get_site_overview:
                // A reply without SiteInfo is announced with 0, the same value that topicSiteId
                // has when no site is watched.
                Take(payload, War.Update, (GvgResponseGetSiteOverview overview) =>
                    new VessaReceivedResponseGetSiteOverviewMessage(overview.SiteInfo?.Id ?? 0));
                break;
            case response_general_error:
                OnGeneralError(GvgResponseGeneralError.Parser.ParseFrom(payload));
                break;
            case notice_kick:
                OnKick((GvgKickType)GvgNoticeKick.Parser.ParseFrom(payload).KickType);
                break;
            // The retryable requests fail the guard and request_get_site_overview fails the
            // pattern, so these pass silently. Any other section without a case is logged.
            case not request_get_site_overview when !RetrySectionTypes.Contains(section):
                Log.Warning($"未対応のSectionType[{section}]です");
                break;
        }
    }

    /// <summary>
    /// The cast that feeds this accepts numbers the enum does not define, and they end in the last
    /// branch.
    /// </summary>
    void OnKick(GvgKickType type)
    {
        if (type == GvgKickType.scaling)
            OpenScalingDialog();
        else if (type == GvgKickType.maintenance)
            OpenGoHomeDialog("GvgMaintenanceDialog");
        else
            OpenSessionErrorDialog();
    }

    void OnGeneralError(GvgResponseGeneralError error)
    {
        var request = (GvgSectionType)error.RetrySectionType;
        // The refusal comes in place of the answer, so its timer has to stop or the timeout dialog
        // would still open. A request without an awaited answer gives the enum's default, and
        // StopWaitingFor does nothing if no timer is kept under it.
        StopWaitingFor(AwaitedAnswers.GetValueOrDefault(request));
        var row = MasterDataManager.Current.GvgErrorCode.FirstOrDefault(error.ErrorCode);
        if (row is null)
            Log.Error($"{GvgErrorCodeData.TableName}に存在しないerror_code[{error.ErrorCode}]です");
        // A request that will be repeated is still open, so it is not announced as refused.
        if (row?.Logic == GvgErrorLogicType.Retry)
        {
            Retry(request);
            return;
        }
        // The first test below also catches a null row, which is why the later branches can read
        // it. A ShowToast row gives a toast for request_declare_war, but the session error dialog
        // for request_get_info.
        Announce(new VessaRequestRefusedMessage(request));

        // Without the first answer there is no map on which to go on.
        if (row is not { Logic: GvgErrorLogicType.ShowToast or GvgErrorLogicType.UniqueHandle } || request == request_get_info)
            OpenSessionErrorDialog();
        else if (row.Logic == GvgErrorLogicType.ShowToast)
            this.ShowToast(row.Message);
        else if (row.ErrorCode == GvgErrorCodeType.invalid_unit_stack_type)
            OnWrongSide(row.Message);
        else
            Log.Error($"error_code[{row.ErrorCode}]の固有ハンドリング");
    }

    /// <summary>
    /// Asks for the overview of the watched site again, and the answer updates War through
    /// Dispatch. This request is neither awaited nor cached, so it has no timeout and cannot be
    /// repeated by Retry.
    /// </summary>
    void OnWrongSide(string message)
    {
        this.ShowToast(message);
        if (topicSiteId != 0)
            Publish(SiteTopic, request_get_site_overview, null);
    }
}
