using System.Globalization;
using Korvane.Tutorial.Sequences;

namespace Korvane.Town.Live.Pvp;

/// <summary>Hands the player's casts in to a contest. It rests after each use, and speaks up when it was not used for days.</summary>
public sealed class PvpDeckSyncButton : Component
{
    const int CoolTimeSeconds = 30;
    const int DeckSyncNotificationIntervalDays = 5;
    const string SuggestionKey = "TownPvpTopLayer-DeckSyncNotificationDialog";

    public CommonPushButton button = null!;
    public Text label = null!;
    public CommonBadge badge = null!;
    public float suggestionDelaySeconds = .5f;

    readonly SerialDisposable countdown = new();
    DateTimeOffset lastSyncAt;
    bool isWorthwhile;

    static DateTimeOffset DismissedAt => DateTimeOffset.TryParse(
        Settings.GetString(PlayerPrefsKeys.PvpDateTimeOfLastDeckSyncNotification), CultureInfo.InvariantCulture, out var at) ? at : default;

    public void Setup(DateTimeOffset syncedAt, bool wouldGain)
    {
        (lastSyncAt, isWorthwhile) = (syncedAt, wouldGain);
        badge.SetActive(IsDue(lastSyncAt));
        countdown.Disposable = Timers.Every(1, ShowCoolTime, Clock.Unscaled);
        ShowCoolTime();
    }

    /// <summary>A routine: asks whether to hand the casts in, if that is due, once no tips are shown.</summary>
    public IEnumerator Suggest(Action sync)
    {
        var (tutorial, director) = (ComponentLocator.Get<TutorialSequenceManager>(), ViewDirector.Current);
        // The screen is seen first, and is whole in the picture behind the question.
        yield return Wait.Until(() => director.IsIdle);
        yield return Wait.Seconds(suggestionDelaySeconds);
        yield return Wait.Until(() => !tutorial.IsPlaying && director.IsIdle && Node.ActiveInHierarchy);
        if (!IsDue(lastSyncAt) || !IsDue(DismissedAt))
            yield break;
        var question = Questions.Of(
            "DeckSyncNotificationViewName", $"{SuggestionKey}-Title", $"{SuggestionKey}-Message", $"{SuggestionKey}-SyncButton", "party");
        question.BackButton = LocalizationText.Get("dialog_button_close");
        question.BackButtonAction = () => Settings.SetString(
            PlayerPrefsKeys.PvpDateTimeOfLastDeckSyncNotification, ServerDateTime.Now.ToString(CultureInfo.InvariantCulture));
        this.Ask(question, sync);
    }

    protected override void OnDestroyed() => countdown.Dispose();

    bool IsDue(DateTimeOffset lastAt) => isWorthwhile && (ServerDateTime.Now - lastAt).TotalDays >= DeckSyncNotificationIntervalDays;

    void ShowCoolTime()
    {
        var left = (int)Math.Ceiling(Math.Max(0, CoolTimeSeconds - (ServerDateTime.Now - lastSyncAt).TotalSeconds));
        button.IsInteractable = left == 0;
        label.SetLive(LiveFormat.Write(LocalizationText.Get(left == 0 ? "pvp.sync" : "pvp.sync.wait"), left));
        if (left == 0)
            countdown.Disposable = null;
    }
}
