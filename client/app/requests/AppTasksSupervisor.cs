using Pellox.SceneLoaders;

namespace Pellox.Common;

/// <summary>
/// The one place where a failed task becomes something that the player sees: a retry, a dialog, a toast, a move or a reboot. No failure
/// is left holding the queue without a way out.
/// </summary>
public sealed partial class AppTasksSupervisor : Component
{
    public const string RetryDialogViewName = nameof(RetryDialogViewName);
    public const int RetryMaxCount = 2;

    const int MaxSessionRenewals = 2;

    // These run beside the queue, so their answers say nothing about the request that is being retried.
    static readonly Type[] PollingResponses =
    [
        typeof(GameEventRoomCheckStatusResponse), typeof(GameEventRaidBossRoomCheckStatusResponse), typeof(ProduceStageStartResponse),
        typeof(ProduceStageEndResponse), typeof(ChatCheckNewMessageResponse),
    ];

    readonly RoutineSlot handling = new();

    (int Attempt, ITaskProperty? Step) handledFailure;
    int retryCount;

    /// <summary>A dialog is up or the session is being renewed. Further failures wait.</summary>
    public bool HasErrorHandling { get; set; }

    static bool IsStandbyView => ViewDirector.Current is { AreViewsLoading: false, IsTransitionRunning: false };

    // The attempt tells a quick second failure from the first, and the property one step of a waterfall from the next.
    static (int, ITaskProperty?) CurrentFailure => (TaskQueue.Current.Attempt, TaskQueue.Current.ExecutedTask?.TaskProperty);

    bool IsFailureUnresolved => TaskQueue.Current.HasFailureTask() && CurrentFailure == handledFailure;

    /// <summary>For requests that run beside the queue. The result is the code's row, by which the caller decides the rest.</summary>
    public Operation<ErrorData> AsyncApiErrorHandle(string? errorCode) =>
        RoutineRunner.Run<ErrorData>(HandleUnqueuedError(errorCode ?? ""));

    /// <summary>Ends the handling of an error.</summary>
    public void Clear(bool isClearTasks)
    {
        StopAllRoutines();
        if (isClearTasks)
            TaskQueue.Current.Clear();
        (retryCount, HasErrorHandling, ViewLayer.IsBlockResume) = (0, false, false);
    }

    public void DoBack() => Clear(isClearTasks: true);

    public void Reboot()
    {
        Clear(isClearTasks: true);
        BootstrapDirector.ResetApplication();
    }

    /// <summary>Loads the Town anew.</summary>
    public void GoHome()
    {
        Clear(isClearTasks: true);
        new SceneTransitionTask(new TownLoader()).AddToTaskQueue();
    }

    /// <summary>Closes every view and menu. Where there is no home, as on the title, the screen stays.</summary>
    public void GoHomeFast()
    {
        Clear(isClearTasks: true);
        if (ViewDirector.Current is { HomeViewName: not null, IsCurrentHome: false })
            ViewDirector.Current.PopAll();
        Broker.Default.Publish(new ActiveWalletBar(false));
        Broker.Default.Publish(new GlobalMenuActiveMessage(true));
        Broker.Default.Publish(new GlobalMenuButtonActiveMessage(true));
        Broker.Default.Publish(new ForceSwitchGlobalMenuMessage(IsOpen: false, IsHome: true));
        Broker.Default.Publish(new OpenBattleListMessage(false));
        Broker.Default.Publish(new OpenPreparationListMessage(false));
        Broker.Default.Publish(new OpenChatMessage(false));
        Broker.Default.Publish(new ApiErrorHandlingGoHomeMessage());
    }

    public void GoHomeAndLeaveGuild()
    {
        GoHomeFast();
        EntityRepository.GetOrNull<GuildEntity>()?.LeaveGuild();
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<PreparationRebootMessage>(_ => handling.Stop()).AddTo(this);
        Broker.Default.Subscribe<ResponseApiMessage>(message =>
        {
            if (!PollingResponses.Contains(message.ResponseType))
                retryCount = 0;
        }).AddTo(this);
    }

    protected override void OnUpdate()
    {
        if (HasErrorHandling || !TaskQueue.Current.HasFailureTask() || CurrentFailure == handledFailure || !IsStandbyView)
            return;
        handledFailure = CurrentFailure;
        FailureTaskHandler(TaskQueue.Current.ExecutedTask!);
    }

    void FailureTaskHandler(ITask task)
    {
        if (TaskQueue.Current.ExecutedTaskError is null && task.TaskProperty is ApiRequestTaskProperty request)
        {
            // Every first sign-in is refused, and every session runs out.
            var isExpected = request.ResultType == WebApiResult.ExpiredSessionError
                || (MasterDataHelper.IsLoaded && FindError(request.InquireMessage) is { Logic: ErrorLogicType.Signup });
            if (!isExpected)
                Log.Warning($"[{task.TaskName()}] failed: {request.ResultType} {request.InquireMessage}");
            OnFailedApiRequestTask(request);
            return;
        }
        Log.Warning($"[{task.TaskName()}] failed. \nMessage: {task.TaskProperty?.InquireMessage}");
        OpenRebootDialog(LocalizationText.Format("dialog_message_unknown_error", task.TaskName()), task.TaskName());
    }

    void OnFailedApiRequestTask(ApiRequestTaskProperty request)
    {
        var code = request.InquireMessage;
        if (code.IsMaintenanceError())
            OpenMaintenanceDialog();
        else if (code.IsNotFoundDlcVersionError())
            OpenForceUpdateAppDialog();
        else if (!MasterDataHelper.IsLoaded)
            OpenQuitAppDialog();
        else if (FindError(code) is { NameType: ErrorNameType.NORSAAUTHENTICATIONDEVICE_REVOKED } revoked)
            OpenBackTitleDialog(revoked.Message, title: revoked.Title);
        else if (request.ResultType is WebApiResult.ServerError or WebApiResult.ParseError)
            HandleServerError(code, hasAnswered: request.ResultType == WebApiResult.ServerError);
        else if (request.ResultType == WebApiResult.ExpiredSessionError)
            HandleExpiredSessionError(request);
        else if (FindError(code) is { } error)
            HandleCommonApiError(error, request);
        else
            OpenBackTitleDialog("", code);
    }

    void HandleServerError(string errorInfo, bool hasAnswered)
    {
        // The player can make room and go on.
        if (retryCount < RetryMaxCount || DlcUtility.IsDiskFull)
            OpenRetryDialog(errorInfo, hasAnswered);
        else if (hasAnswered)
            OpenBackTitleDialog(TextOf("server.trouble.lasting"), errorInfo, TextOf("server.trouble.title"));
        else
            OpenBackTitleDialog(TextOf("dialog_message_connection_failed"), errorInfo, TextOf("dialog_title_api_error"));
    }

    void HandleExpiredSessionError(ApiRequestTaskProperty request)
    {
        // A server that takes none of its own tokens would otherwise be asked for new ones for ever.
        if (request.SessionRenewals++ == MaxSessionRenewals)
        {
            OpenBackTitleDialog(TextOf("dialog_message_session_failed"), request.InquireMessage);
            return;
        }
        HasErrorHandling = true;
        StartRoutine(ComponentLocator.Get<NorsaSession>().SessionRoutine(result =>
        {
            if (result.IsSuccess)
            {
                (request.IsResetRequestId, HasErrorHandling) = (true, false);
                TaskQueue.Current.Retry();
            }
            else if (result.ErrorCode.IsMaintenanceError())
                OpenMaintenanceDialog();
            else
            {
                Log.Error($"Session Failed. => {result.ErrorCode}");
                OpenBackTitleDialog(TextOf("dialog_message_session_failed"), result.ErrorCode, TextOf("dialog_title_api_error"));
            }
        }));
    }

    void HandleCommonApiError(ErrorData error, ApiRequestTaskProperty request)
    {
        Broker.Default.Publish(new ErrorMessageApiRequestTask(error));
        switch (error.Logic)
        {
            case ErrorLogicType.UniqueHandle or ErrorLogicType.Signup when !IsFailureUnresolved:
                break;
            // Between two scenes there is no screen to stay on or go back to.
            case ErrorLogicType.ShowToast or ErrorLogicType.Back or ErrorLogicType.BackAndRefresh or ErrorLogicType.Home
                or ErrorLogicType.HomeAndLeaveGuild when Scenes.Active.Name == Names.Scenes.Loading:
                OpenBackTitleDialog(error.Message, title: error.Title);
                break;
            case ErrorLogicType.ShowToast:
                this.ShowToast(error.Message);
                Clear(isClearTasks: true);
                break;
            case ErrorLogicType.RefreshToken:
                HandleExpiredSessionError(request);
                break;
            case ErrorLogicType.Maintenance:
                OpenMaintenanceDialog(error);
                break;
            default:
                OpenLogicTypeDialog(error);
                break;
        }
    }

    IEnumerator HandleUnqueuedError(string errorCode)
    {
        var (isMaintenance, error) = (errorCode.IsMaintenanceError(), FindError(errorCode));
        var leadsToTitle = isMaintenance || error is { Logic: ErrorLogicType.Title or ErrorLogicType.SessionRevoked };
        yield return Wait.Until(() => IsStandbyView && !HasErrorHandling && !(leadsToTitle && ViewDirector.Current.HasPlayback));
        if (isMaintenance)
        {
            OpenMaintenanceDialog();
            yield break;
        }
        if (error is null)
        {
            yield return Wait.Seconds(1);
            yield break;
        }
        if (leadsToTitle)
            OpenBackTitleDialog(error.Message, title: error.Title);
        else if (error.Logic is ErrorLogicType.Back or ErrorLogicType.BackAndRefresh)
            Log.Error($"コルーチン動作のAPIリクエストでは設定されないはずのErrorLogicTypeです。{errorCode}");
        else if (error.Logic == ErrorLogicType.RefreshToken)
        {
            yield return ComponentLocator.Get<NorsaSession>().SessionRoutine(result =>
            {
                if (result.ErrorCode.IsMaintenanceError())
                    OpenMaintenanceDialog();
            });
        }
        yield return error;
    }

    // The screen below comes back first, but is not told, or it would send its request a second time. If it closes right away, as a sheet
    // may have meant to do under the question, the one below it has to hear of that.
    IEnumerator Retry(IView? dialog)
    {
        ViewLayer.IsBlockResume = true;
        yield return Wait.Until(() => HasLeft(dialog));
        ViewLayer.IsBlockResume = false;
        yield return Wait.Until(static () => ViewDirector.Current.IsIdle);
        retryCount++;
        HasErrorHandling = false;
        TaskQueue.Current.Retry();
    }

    // The next transition may have begun by then, but has not touched the screen yet.
    static bool HasLeft(IView? dialog) =>
        ViewDirector.Current is { TopView: null or { State: ViewState.Active }, RunningTransition: null or { HasLeftTop: false } } director
        && director.TopView != dialog;

    static ErrorData? FindError(string code) => Array.Find(MasterDataManager.Current.Error, error => error.Name == code);
}
