/*
 * Asks for a room's password and sends the join request, from the button or from submitting the
 * field. The outcome travels back in the answer object, which holds either the joined room or the
 * error that ended the attempt. Join and GiveUp fill it before they close the dialog.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>Joins a room that has a password. A wrong one may be tried again; any other refusal is the room list's to tell.</summary>
public sealed class TownGameEventPasswordInputLayer : ViewLayer<GameEventPasswordProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text roomNameText = null!;
    public TextField passwordField = null!;

    readonly PopGameEventPasswordProperties answer = new();

    protected override void InitializeOnce()
    {
        roomNameText.Set(Properties.RoomToJoin.GetRoomName());
        dialog.OnAnswer(ButtonType.Normal1, Join);
        passwordField.Submitted.AddListener(Join);
        this.OpenUntilClosed(dialog, answer);
    }

    protected override void OnFinishEnterAnimation() => passwordField.Focus();

    void Join()
    {
        // Only the length is tested here; whether the password is right is known from the join
        // request alone.
        if (passwordField.Value.Length != GameEventConstants.RequiredPasswordLength)
        {
            this.ShowLocalizedToast("TownGameEventCorpsConditionsLayer-PasswordLengthError");
            return;
        }
        // These four refusals cannot be cured by another password, so they end the dialog. A wrong
        // password is not among them and leaves it open.
        var errors = new GameEventRoomErrorHandler
        {
            OnErrorDissolution = GiveUp,
            OnErrorBattleExecuted = GiveUp,
            OnErrorReachedRoomCapacity = GiveUp,
            OnErrorDeckTotalBattlePointNotEnough = GiveUp,
        };
        new GameEventRoomProxy(this, new() { RaidType = Properties.RaidType }) { Errors = errors }
            .Join(Properties.RoomToJoin, passwordField.Value, room =>
            {
                answer.RoomJoinResponse = room;
                dialog.Close();
            });
    }

    void GiveUp(ErrorData error)
    {
        answer.ErrorData = error;
        dialog.Close();
    }
}
