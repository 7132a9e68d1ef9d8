/*
 * Offers the last message the player sent, or a default text, posts it with the room's id and key
 * to the raid event chat tab, and closes once the request succeeds.
 */
using Pellox.Common.Chat;

namespace Korvane.Town.Live.GameEvent;

/// <summary>Posts the player's room against a raid boss in the chat.</summary>
public sealed class TownGameEventInviteInputLayer : ViewLayer<GameEventInviteProperties>
{
    public CommonUniqueDialog dialog = null!;
    public TextField messageField = null!;

    static string SettingsKey => string.Format(PlayerPrefsKeys.GameEventInviteMessageValue, RaidType.raid_boss);

    protected override void InitializeOnce()
    {
        messageField.SetSilently(Settings.GetString(SettingsKey, LocalizationText.Get("GameEventInviteInputDialog-MessageDefault")));
        dialog.OnAnswer(ButtonType.Normal1, Post);
        this.OpenUntilClosed(dialog);
    }

    void Post()
    {
        var (room, text) = (Properties.Room, messageField.Value);
        // A blank message is not stored, so the next opening offers the last one with text in it,
        // or the default.
        if (!string.IsNullOrWhiteSpace(text))
            Settings.SetString(SettingsKey, text);
        var request =
            new ChatInviteGameEventRoomRequest(ChatTabType.RaidEventUniversal, RaidType.raid_boss, room.RoomId, room.RoomKey, text);
        // Only success switches the invite button off and closes the dialog here; errors go to the
        // handler.
        this.Send(request, _ =>
        {
            TownBroker.Current.Publish(new UpdateRaidBossRoomInviteButton(IsEnabled: false));
            dialog.Close();
        }, new GameEventErrorHandler { IsToastRoomDissolutionOnTop = true }.Handle);
    }
}
