namespace Pellox.Common.Chat;

// The check for new messages runs beside the task queue, so that a slow or silent server never holds the player up.
public sealed partial class CommonChatLayer
{
    public const int CheckNewMessageOpenedTimeSpanSeconds = 5;
    public const int PeakTimeMaxSkipCount = 1;

    static readonly TimeSpan StartPeakTimeDefault = new(20, 0, 0);
    static readonly TimeSpan EndPeakTimeDefault = new(20, 30, 0);

    Routine check = Routine.Ended;
    bool isPauseRegularlyApiRequest;
    bool isMaintenance;
    int skipCount;

    public static bool IsPeakTime => ServerDateTime.Now.TimeOfDay is var time
        && time >= Or(LaunchInformation.ChatStartPeakTime, StartPeakTimeDefault)
        && time <= Or(LaunchInformation.ChatEndPeakTime, EndPeakTimeDefault);

    /// <summary>At peak time only some of the calls say yes, and each call counts.</summary>
    public bool CanCheckNewMessageRequest() => IsOpen && !isPauseRegularlyApiRequest && !isMaintenance && !IsSkipRequestInterval();

    /// <summary>A check that is still under way is left to end, or none ever would on a slow line.</summary>
    public void CheckNewMassages()
    {
        if (!check.IsRunning)
            check = StartRoutine(Check());
    }

    void StartPolling()
    {
        Broker.Default.Subscribe<ToggleRegularlyApiRequest>(message => isPauseRegularlyApiRequest = message.IsPause).AddTo(this);
        Timers.Every(Or(LaunchInformation.ChatOpenedPollingSpanSeconds, CheckNewMessageOpenedTimeSpanSeconds), () =>
        {
            if (CanCheckNewMessageRequest())
                CheckNewMassages();
        }, Clock.Unscaled).AddTo(this);
        StartRoutine(CheckOnceAtHome());
    }

    bool IsSkipRequestInterval()
    {
        var limit = Or(LaunchInformation.ChatOpenedPeakTimeSkipPollingCount, PeakTimeMaxSkipCount);
        skipCount = IsPeakTime && skipCount < limit ? skipCount + 1 : 0;
        return skipCount != 0;
    }

    IEnumerator CheckOnceAtHome()
    {
        yield return Wait.Until(() => ViewDirector is { IsTransitionRunning: false, TopView.Name: "TownHome" });
        CheckNewMassages();
    }

    IEnumerator Check()
    {
        var order = WebRoutine.Create(new ChatCheckNewMessageRequest().ToActiveTypes(), AppService.GetDeviceId());
        yield return order;
        if (order.Result == WebApiResult.Success)
        {
            // The answer announces only unread talk. A list that was never loaded, and the notice board, have to look for themselves.
            RefreshList(currentChatTabType, isApiRequest: true);
            yield break;
        }
        var handling = ComponentLocator.Get<AppTasksSupervisor>().AsyncApiErrorHandle(order.ErrorResponse?.ErrorCode);
        yield return Wait.Until(() => handling.IsDone || handling.IsError);
        if (handling.Result?.NameType == ErrorNameType.KorvaneGuildMemberNotFoundError)
            EntityRepository.GetOrNull<GuildEntity>()?.LeaveGuild();
        else if (handling.Result?.NameType == ErrorNameType.KorvaneMaintenanceChatMaintenanceError)
            isMaintenance = true;
    }

    // Through the queue, which tells the player if the chat is still closed.
    void OpenIfMaintenanceIsOver() => this.Send(new ChatCheckNewMessageRequest().ToActiveTypes(), _ =>
    {
        isMaintenance = false;
        OnOpen(true);
    });

    static T Or<T>(T setting, T fallback) where T : struct, IEquatable<T> => setting.Equals(default) ? fallback : setting;
}
