/*
 * Shows the tries and the rank of a contest that opens for a daily term, or the reason it cannot
 * be entered. Obstacle holds the lasting reasons and serves Show, ShowLocked and OnClick alike;
 * the hours of the term are handled apart from it, in Show. Each Show sets a timer for the next
 * start or end of a term, which refreshes the bill again and so keeps the chain going.
 */
using Korvane.Town.Live.PvpEx;

namespace Korvane.Common.GlobalMenu;

public sealed class BattleButtonPvpEx : BattleButton
{
    const string ViewName = "TownPvpExTop";

    public Text challengeCountText = null!;
    public Text rankingText = null!;

    /// <summary>
    /// Giving it a new timer disposes the one before, so one at most is pending.
    /// </summary>
    readonly SerialDisposable nextChange = new();

    static PvpExEntity? Cup => EntityRepository.GetOrNull<PvpExEntity>();

    /// <summary>Why it cannot be entered, or null.</summary>
    static string? Obstacle => Cup switch
    {
        { Overview: { IsOpen: false } overview } => LocalizationText.Format("menu.cup.opens_at", overview.OpenAt),
        { Overview.is_opened_world: false } => LocalizationText.Get("menu.cup.not_here"),
        { IsMaintenance: true } => LocalizationText.Get("menu.cup.maintenance"),
        _ => null,
    };

    protected override void OnCreated()
    {
        base.OnCreated();
        On<AddChallengeCountMessage>(Refresh);
    }

    protected override void OnDestroyed() => nextChange.Dispose();

    protected override void Show()
    {
        var (now, isClosed) = (ServerDateTime.Now, PvpExUtility.IsOutOfTerm());
        // Outside the term the tries count as 0, whatever the stored cup says, and the badge
        // follows.
        var tries = isClosed ? 0 : Cup?.Challenge.remaining_challenge_count ?? 0;
        commonBadge.SetCount(tries);
        // Set before the cup is checked, so the bill goes on refreshing at each turn of the term
        // even while no cup is stored.
        nextChange.Disposable = ServerTimer.At(
            isClosed ? PvpExTermErrorHandler.NextTermStartAt(now) : PvpExTermErrorHandler.CurrentTermEndAt(now), Refresh);
        if (Cup is not { Overview: not null } cup)
            return;
        button.SetColor(Obstacle is null);
        // The obstacle goes before the hours, and the hours before the tries. Being outside the
        // term is no obstacle, so the button keeps its colour then.
        challengeCountText.Value = Obstacle ?? (isClosed
            ? LocalizationText.Format(
                "menu.cup.hours", CommonSettingType.pvp_ex_term_start_hour.ToValue(), CommonSettingType.pvp_ex_term_end_hour.ToValue())
            : LocalizationText.Format("menu.contest.tries", tries));
        // Ranks begin at 1; a 0 reads as not joined.
        rankingText.Value = Obstacle is not null ? ""
            : cup.Ranking < 1 ? LocalizationText.Get("NotJoined")
            : LocalizationText.Format("CommonGlobalMenuLayer-03", cup.Ranking);
    }

    protected override void ShowLocked()
    {
        // A locked bill still says when the cup opens. "Obstacle!" holds because a cup that is not
        // open matches its first arm.
        base.ShowLocked();
        (challengeCountText.Value, rankingText.Value) = (Cup is { Overview.IsOpen: false } ? Obstacle! : "", "");
    }

    protected override void OnClick()
    {
        if (Obstacle is { } reason)
            this.ShowToast(reason);
        else if (Cup?.Overview is not null && !IsAlreadyAt(ViewName))
            this.Send(new PvpExRequest(), _ => ViewDirector.Current.Replace(ViewName));
    }
}
