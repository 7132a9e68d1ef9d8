/*
 * Expels the member named in Properties and reports the result to the opener. The same
 * popProperties object is handed over at opening and changed later by Finish, so it holds false
 * unless Finish has run.
 */
namespace Korvane.Town.Guild;

/// <summary>Expels a Mate. One who has left meanwhile counts as expelled.</summary>
public sealed class TownGuildPurgeDialogLayer : ViewLayer<GuildPurgeProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text userNameText = null!;

    readonly PopGuildPurgeProperties popProperties = new();

    protected override void InitializeOnce()
    {
        userNameText.Set(Properties.PlayerName);
        var request = new GuildPurgeRequest { target_player_id = Properties.PlayerId, target_world_id = Properties.WorldId };
        dialog.OnAnswer(ButtonType.Normal1, () => this.Send(request, _ => Finish(), OnError));
        this.OpenUntilClosed(dialog, popProperties);
    }

    void OnError(ErrorData error)
    {
        if (error.NameType != ErrorNameType.KorvaneGuildTargetNotInGuildError)
            return;
        // No successful reply came, so the member is removed here, before Finish tells listeners
        // of the change.
        GuildUtility.MyGuild.PurgeMember(Properties.PlayerId, Properties.WorldId);
        Finish();
    }

    void Finish()
    {
        popProperties.IsPurge = true;
        TownBroker.Current.Publish(new UpdateGuildMembersMessage());
        dialog.Close();
    }
}
