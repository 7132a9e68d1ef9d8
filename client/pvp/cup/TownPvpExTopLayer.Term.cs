/*
 * Keeps the Cup's top screen in step with the clock. termErrorHandler and wasOpen hold the state
 * as of the last snapshot; clicks check it against the present and either go on or request the top
 * data again. OnTopResponse tells the player what has changed, takes a new snapshot and calls
 * Refresh, which in turn sets the timer for the next change. UpdateTermAndEntry therefore has to
 * run before the first Refresh.
 */
using Korvane.Common;
using Korvane.Town.Live.Pvp;

namespace Korvane.Town.Live.PvpEx;

// Whatever depends on the hour: the term may end, and the tries may be refilled, while the screen is open.
public sealed partial class TownPvpExTopLayer
{
    readonly SerialDisposable nextChange = new();
    PvpExTermErrorHandler termErrorHandler = null!;
    DateTimeOffset askedFor;
    bool wasOpen;

    /// <summary>Why there is nobody to challenge, or null.</summary>
    static string? Obstacle =>
        !Cup.IsInTerm ? OutOfTermMessage : !Cup.Challenge.is_entry ? LocalizationText.Get("cup.not_entered") : null;

    static string OutOfTermMessage => LocalizationText.Format(
        "cup.closed", CommonSettingType.pvp_ex_term_start_hour.ToValue(), CommonSettingType.pvp_ex_term_end_hour.ToValue());

    protected override void OnDestroyed() => nextChange.Dispose();

    protected override void OnBattleRequestMessage(BattleRequestMessage message)
    {
        var hasTries = Cup.Challenge.remaining_challenge_count > 0;
        // After a term error the top data is requested only if no tries are left; otherwise the
        // fight is sent, and the errors that OnErrorBattle knows lead to a new request. Without a
        // term error, a passed refill time is enough.
        if (termErrorHandler.HasTermError() ? !hasTries : termErrorHandler.HasChallengeCountResetError())
            RequestPvpExTop();
        else if (!hasTries)
            OnClickPlus();
        else if (Array.Find(Cup.OpponentPlayers, message.Names) is { } rival)
            this.Send(
                new PvpExBattleRequest { target_player_id = message.PlayerId, target_world_id = message.WorldId },
                response => BeginFight(new(response, rival, IsAttack: true), PlayResult),
                OnErrorBattle);
    }

    protected override void OnClickPlus()
    {
        if (!Cup.IsEnabledAddChallengeCount)
            this.ShowLocalizedToast("cup.no_sale");
        else if (termErrorHandler.HasChallengeCountResetError())
            RequestPvpExTop();
        else
            ViewDirector.Push("CommonAddCountUsingBankDialog", new CommonAddCountUsingBankDialogProperties
            {
                DialogType = CommonAddCountUsingBankDialogLayer.DialogType.PvpExBattle,
                IsDisableUseButton = !Cup.IsInTerm,
                OpenedAt = termErrorHandler.OpenedAt,
            });
    }

    protected override void OnClickReload()
    {
        // The two differ when the stored state agrees with the clock, and then the reason is told
        // without a request. If the Cup is stored as closed but its term has begun, both are false
        // and the request goes out.
        if (Obstacle is { } reason && Cup.IsInTerm != PvpExUtility.IsOutOfTerm())
        {
            this.ShowToast(reason);
            return;
        }
        LockReload();
        RequestPvpExTop();
    }

    void OnErrorBattle(ErrorData error)
    {
        if (error.NameType is not (ErrorNameType.KorvanePvpExNotEntryError or ErrorNameType.KorvanePvpExOutOfTermError
            or ErrorNameType.KorvanePvpExNotOpponentPlayerError))
            return;
        this.ShowToast(error.Message);
        RequestPvpExTop();
    }

    void RequestPvpExTop() => this.Send(new PvpExRequest(), OnTopResponse);

    void OnTopResponse(PvpExResponse response)
    {
        // Obstacle already speaks of the new answer, wasOpen and termErrorHandler still of the
        // time before it, so UpdateTermAndEntry must stay below these checks.
        if (wasOpen && Obstacle is { } reason)
            this.ShowToast(reason);
        else if ((termErrorHandler.IsNextTermError || !wasOpen) && Obstacle is null)
            this.ShowLocalizedToast("cup.new_term");
        else if (termErrorHandler.HasChallengeCountSpanningTimeError())
            this.ShowLocalizedToast("cup.refilled");
        UpdateTermAndEntry();
        Refresh();
    }

    void UpdateTermAndEntry()
    {
        wasOpen = Obstacle is null;
        termErrorHandler = PvpExTermErrorHandler.Create(ServerDateTime.Now, Cup.NextChallengeCountResetAt);
    }

    /// <summary>Asks once when the tries are refilled or the term ends. A covered screen catches up when it is shown again.</summary>
    void AwaitNextChange()
    {
        var (resetAt, endAt) = (Cup.NextChallengeCountResetAt, PvpExTermErrorHandler.CurrentTermEndAt(termErrorHandler.OpenedAt));
        // If the term ends at 22:00 and the refill is due at 24:00, the wait is for 22:00; outside
        // the term it is for the refill.
        var moment = Cup.IsInTerm && endAt < resetAt ? endAt : resetAt;
        // Assigning disposes the former timer, so repeated calls of Refresh leave one running.
        nextChange.Disposable = ServerTimer.At(moment + TimeSpan.FromSeconds(1), () =>
        {
            // An answer that still names the same moment sets the timer again; without askedFor it
            // could go on asking.
            if (View is not { IsTopView: true } || Properties.Fight is not null || moment <= askedFor)
                return;
            askedFor = moment;
            RequestPvpExTop();
        });
    }
}
