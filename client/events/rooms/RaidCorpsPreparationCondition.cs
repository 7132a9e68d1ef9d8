/*
 * Shows a room's entry conditions, where a non-null password marks the viewer as the owner and
 * brings out the room number and the settings button.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Who may come into the room.</summary>
public sealed class RaidCorpsPreparationCondition : Component
{
    public Text minimumTotalBattlePointText = null!;
    public Text passwordText = null!;
    public Node roomNumberRoot = null!;
    public Text roomNumberText = null!;
    public CommonPushButton settingsButton = null!;

    /// <summary>
    /// Anything below 1 counts as no minimum: 0 gives the "None" text, 1 the formatted one. The
    /// cells of the room list use it too, so both places word it alike.
    /// </summary>
    public static string MinimumText(GameEventRoomViewCondition condition) => condition.required_minimum_deck_total_battle_point < 1
        ? LocalizationText.Get("None")
        : LocalizationText.Format("GameEventCorpsChoiceCell-TotalBattlePointCondition", condition.required_minimum_deck_total_battle_point);

    /// <param name="password">Null for a member, who is shown neither it nor the number, and can change nothing.</param>
    public void Setup(long roomId, GameEventRoomViewCondition condition, string? password)
    {
        Node.SetActive(true);
        minimumTotalBattlePointText.Value = MinimumText(condition);
        passwordText.Value = condition.is_password_required
            ? password ?? LocalizationText.Get("events.room.secret")
            : LocalizationText.Get("None");
        roomNumberText.Value = $"{roomId}";
        // Depends on the password being non-null, not on the room requiring one, so an owner
        // without a password can still open the settings.
        roomNumberRoot.SetActive(password is not null);
        settingsButton.Node.SetActive(password is not null);
    }
}
