/*
 * Asks before the player leaves the guild. OnLeft only marks the success and closes the dialog;
 * the close listener then goes back to the guild's top layer with the result, or just closes this
 * view.
 */
namespace Korvane.Town.Guild;

public sealed class TownGuildLeaveDialogLayer : MembersOnlyLayer
{
    public Text questionText = null!;

    bool isLeaved;

    protected override void InitializeOnce()
    {
        questionText.Set(GuildUtility.MyGuild.Guild.name);
        dialog.OnAnswer(ButtonType.Normal1, () => this.Send(
            new GuildLeaveRequest(), OnLeft, TellIfPurged("GuildLeave-Error-Title", "GuildLeave-Error-MemberNotFoundError-Message")));
        dialog.OnClosed.AddListener(() =>
        {
            if (isLeaved)
                BackToTheTop(new PopGuildLeaveProperties { IsLeaved = true });
            else
                CloseView();
        });
        dialog.Open();
    }

    void OnLeft(GuildLeaveResponse response)
    {
        // Set before Close, because the listener reads it.
        isLeaved = true;
        dialog.Close();
        TownBroker.Current.Publish(new GuildLeaveResponseMessage());
    }
}
