/*
 * Shows the bonus offer or the running bonus of one event and counts its time down. Setup picks
 * the event and draws it, and a timer redraws it each second. Messages put a newer state of the
 * event in place; it is drawn at once, or held back by DisableImmediateSetup until Refresh. Hide
 * forgets the event, so ticks and messages pass it by until the next Setup.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>An event's Fair Wind and how long it lasts. Its states are "offered" and "blowing"; with neither there is no wind.</summary>
public sealed class GameEventPresentChanceTag : Component
{
    public Text timeText = null!;
    public Text dropUpText = null!;
    public Text remainingCountText = null!;
    public CommonPushButton button = null!;

    GameEventRaidInfo? gameEvent;
    bool hideWhenNotAppear;
    IDisposable? timer;

    /// <summary>News of the wind waits for <see cref="Refresh"/>, so as not to give a battle's outcome away.</summary>
    public bool DisableImmediateSetup { get; set; }

    public bool IsUpdated { get; private set; }

    public void Setup(GameEventRaidInfo gameEvent, bool hideWhenNotAppear)
    {
        (this.gameEvent, this.hideWhenNotAppear, IsUpdated) = (gameEvent, hideWhenNotAppear, false);
        if (gameEvent.GameEvent?.PresentChanceApplicable != true)
        {
            Hide();
            return;
        }
        // Made once and kept, as Refresh comes through here again.
        timer ??= Timers.Every(1, Tick).AddTo(this);
        Show();
    }

    public void Hide()
    {
        gameEvent = null;
        Node.SetActive(false);
    }

    public void Refresh()
    {
        if (gameEvent is not null && IsUpdated)
            Setup(gameEvent, hideWhenNotAppear);
    }

    protected override void OnCreated()
    {
        button.OnClickUp.AddListener(() => GameEventUtility.OpenPresentChanceSelector(gameEvent!));
        Broker.Default.Subscribe<UpdateGameEventPresentChanceMessage>(message =>
        {
            if (gameEvent?.IsMatch(message.GameEvent.raid_id, message.GameEvent.RaidType) != true)
                return;
            (gameEvent, IsUpdated) = (message.GameEvent, true);
            if (!DisableImmediateSetup)
                Refresh();
        }).AddTo(this);
    }

    void Tick()
    {
        // While news is held back the ticking stops too, for Show would draw it.
        if (gameEvent is { present_chance.expire_at: not "" } && !IsUpdated && Node.ActiveInHierarchy)
            Show();
    }

    void Show()
    {
        var chance = gameEvent!.present_chance;
        // An expired wind is reset before anything is drawn from it, so the time, flags and rate
        // below are those after the reset.
        if (chance.IsExpire())
        {
            chance.ResetForExpire();
            gameEvent.UpdateBadge();
        }
        var left = chance.ExpireAt - ServerDateTime.Now;
        Node.SetActive(chance.IsActiveBonusOrAppearanceChance || !hideWhenNotAppear);
        Node.SetState("offered", chance.is_appearance_present_chance);
        // An offer hides a running bonus: with both flags up only "offered" is set.
        Node.SetState("blowing", chance is { is_active_bonus: true, is_appearance_present_chance: false });
        timeText.Format(left.Minutes, left.Seconds);
        dropUpText.Set(chance.ActivePresentBonus?.DropUpRatePercentage ?? 0);
        remainingCountText.Set(chance.remaining_count);
    }
}
