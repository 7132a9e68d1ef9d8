/*
 * Fills the room condition dialog from the settings stored for the current raid type and writes
 * each edit straight back to them. On the confirm button, CreateRoomEditCondition is given the
 * raid type alone, not the fields, so the listeners set up in InitializeOnce must have stored each
 * edit by then. The display mode decides whether a room is created or an existing one changed. The
 * answer goes into popProperties, which was handed over when the dialog was opened, and then the
 * dialog closes.
 */
using System.Globalization;
using static Korvane.Town.Live.GameEvent.GameEventBattlePlaySettings;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Opens a room, or changes who may come into it. What is entered is remembered at once, for the next room.</summary>
public sealed class TownGameEventCorpsConditionsLayer : ViewLayer<GameEventCorpsConditionsProperties>
{
    public CommonUniqueDialog dialog = null!;
    public TextField minimumBattlePointField = null!;
    public TextField passwordField = null!;
    public CommonPushButton minimumBattlePointCheckButton = null!;
    public CommonPushButton passwordCheckButton = null!;
    public CommonPushButton showRoomConditionButton = null!;
    public CommonPushButton autoRoomStartButton = null!;

    readonly PopTownRaidCorpsConditionsProperties popProperties = new();

    RaidType Kind => Properties.RaidType;
    /// <summary>
    /// Text that is empty, not a number or too large for an int counts as 0, and so does a negative
    /// figure: "1200" gives 1200, "-5" and "abc" give 0. Zero stands for no minimum in the rest of
    /// the class.
    /// </summary>
    int Minimum => int.TryParse(minimumBattlePointField.Value, CultureInfo.InvariantCulture, out var value) ? Math.Max(0, value) : 0;

    /// <summary>
    /// Length and number are both tested, so letters fail even at the right length. The required
    /// length has to stay below ten, since a longer number can overflow an int and would be
    /// refused.
    /// </summary>
    public static bool ValidatePassword(string text) =>
        text.Length == GameEventConstants.RequiredPasswordLength && int.TryParse(text, CultureInfo.InvariantCulture, out _);

    protected override void InitializeOnce()
    {
        // The setting says "skip" while the button says "show", so the value is negated both on
        // the way in and on the way out: a ticked button stores false.
        Bind(showRoomConditionButton, !IsSkipRoomCondition, isOn => SetSkipRoomCondition(!isOn));
        Bind(autoRoomStartButton, IsAutoRoomStart, SetIsAutoRoomStart);
        BindMinimum();
        BindPassword();
        dialog.OnAnswer(ButtonType.Normal1, OnClickOk);
        this.OpenUntilClosed(dialog, popProperties);
        // The display mode is part of the text key, so CreateRoom looks up
        // events.conditions.CreateRoom. A new mode needs a text of its own.
        dialog.GetCommonDialogButton(ButtonType.Normal1)!.Set(LocalizationText.Get($"events.conditions.{Properties.DisplayMode}"));
    }

    static void Bind(CommonPushButton check, bool isOn, Action<bool> store)
    {
        check.SetStateOn(isOn, isIgnoreEvent: true);
        check.OnClickUp.AddListener(() => store(check.IsOn));
    }

    /// <summary>
    /// A box can be ticked only beside a value that will do. It ticks itself when one is typed, and until then a press begins the entry.
    /// </summary>
    static void Bind(CommonPushButton check, TextField field, Func<bool> isValid, bool isOn, Action<bool> store)
    {
        // A stored tick is shown only if the field already holds a valid value, so callers must
        // fill the field before they bind the box.
        Show(isOn);
        // Each change of text tests the value anew. Show(true) ticks the box only if the value is
        // valid, and that result is stored, so deleting a valid value also stores the box as off.
        field.ValueChanged.AddListener(() =>
        {
            Show(true);
            store(check.IsOn);
        });
        check.OnClickUp.AddListener(() =>
        {
            if (isValid())
            {
                store(check.IsOn);
                return;
            }
            Show(false);
            field.Focus();
        });

        void Show(bool isOn) => check.SetStateOn(isOn && isValid(), isIgnoreEvent: true);
    }

    void BindMinimum()
    {
        // A stored value of zero or less is shown as an empty field, not as "0".
        minimumBattlePointField.SetSilently(MinTotalPowerConditionValue(Kind) is > 0 and var stored ? $"{stored}" : "");
        minimumBattlePointField.ValueChanged.AddListener(() => SetMinTotalPowerConditionValue(Kind, Minimum));
        // Tidies the text once typing is over: "007" becomes "7", and "abc" becomes empty. It is
        // set silently because the stored figure already equals Minimum.
        minimumBattlePointField.EditEnded.AddListener(() => minimumBattlePointField.SetSilently(Minimum > 0 ? $"{Minimum}" : ""));
        Bind(minimumBattlePointCheckButton, minimumBattlePointField, () => Minimum > 0,
            IsEnableMinTotalPowerCondition(Kind), isOn => SetEnableMinTotalPowerCondition(Kind, isOn));
    }

    void BindPassword()
    {
        // Text is stored at each keystroke, so an unfinished password may be what was kept. It
        // fails the test here and the field starts empty.
        passwordField.SetSilently(PasswordConditionValue(Kind) is var stored && ValidatePassword(stored) ? stored : "");
        passwordField.ValueChanged.AddListener(() => SetPasswordConditionValue(Kind, passwordField.Value));
        Bind(passwordCheckButton, passwordField, () => ValidatePassword(passwordField.Value),
            IsEnablePasswordCondition(Kind), isOn => SetEnablePasswordCondition(Kind, isOn));
    }

    void OnClickOk()
    {
        // Half a password must not leave the room open to all without a word.
        if (passwordField.Value != "" && !ValidatePassword(passwordField.Value))
        {
            this.ShowLocalizedToast("TownGameEventCorpsConditionsLayer-PasswordLengthError");
            return;
        }
        var condition = CreateRoomEditCondition(Kind);
        // If the room turns out to be dissolved, the dialog closes as well, and the flag tells the
        // opener why.
        var rooms = new GameEventRoomProxy(this, Properties, Properties.RaidQuestId)
        {
            Errors = new GameEventRoomErrorHandler { OnErrorDissolution = _ => Answer(() => popProperties.IsRoomDissolutionError = true) },
        };
        popProperties.Password = condition.required_password;
        // When changing a room, no request is sent if password and minimum both equal what the
        // room came with; the dialog just closes.
        if (Properties.DisplayMode == GameEventCorpsConditionsDisplayMode.CreateRoom)
            rooms.Create(condition, room => Answer(() => popProperties.RoomCreateResponse = room));
        else if (condition.required_password == Properties.Password
            && condition.required_minimum_deck_total_battle_point == Properties.RequiredMinimumTotalBattlePoint)
            dialog.Close();
        else
            rooms.ChangeCondition(
                Properties.RoomId, Properties.RoomKey, condition,
                change => Answer(() => popProperties.RoomChangeConditionResponse = change));
    }

    /// <summary>
    /// The result must be noted before the dialog closes, because closing is what hands
    /// popProperties back.
    /// </summary>
    void Answer(Action note)
    {
        note();
        dialog.Close();
    }
}
