/*
 * Lists the player's guild and its members, and opens the dialog for leaving. RequestMembers asks
 * for the list, and Refresh redraws from MyGuild after the reply. Messages about changes only set
 * a flag, and the redraw waits until the layer is resumed.
 */
using Korvane.Town.Profile;
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

/// <summary>The player's own guild and its Mates, and the way out of it.</summary>
public sealed class TownGuildMemberInformationDialogLayer : MembersOnlyLayer
{
    public GuildInformationParts informationParts = null!;
    public InfiniteGridScroll gridScroll = null!;
    public string leaderLeaveToastLocalization = "guild.leave.leader";

    GuildGuildMemberDetail[] members = [];
    bool isUpdateGuildMembers;

    /// <summary>
    /// An admin who is the last member may leave: one member gives false, two give true.
    /// </summary>
    bool MustHandOverFirst => MyGuild.Guild.IsAdmin && members.Length > 1;

    protected override void InitializeOnce()
    {
        informationParts.SetupMyGuild();
        gridScroll.Fill<ProfileThumbnailDetailCell>(cell => cell.Setup(members[cell.Index]));
        // Off until the first Refresh, since an empty list would make MustHandOverFirst false for
        // an admin too.
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.IsInteractable = false;
        dialog.OnAnswer(ButtonType.Normal1, Leave);
        TownBroker.Current.Subscribe<UpdateGuildMembersMessage>(_ => isUpdateGuildMembers = true).AddTo(this);
        Broker.Default.Subscribe<UpdateGuildEntityMessage>(_ => isUpdateGuildMembers = true).AddTo(this);
        this.OpenUntilClosed(dialog);
        RequestMembers();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        base.OnLayerResumeFrom(viewName, properties);
        // A changed profile calls for a new request, while a flagged change is redrawn from the
        // members MyGuild already has.
        if (properties is PopMyProfileProperties { IsChanged: true })
            RequestMembers();
        else if (isUpdateGuildMembers && MyGuild.HasMembers)
            Refresh();
    }

    void RequestMembers() => this.Send(
        new GuildMembersRequest(), _ => Refresh(), TellIfPurged("GuildMembers-Error-Title", "GuildMembers-MemberNotFoundError-Message"));

    void Refresh()
    {
        isUpdateGuildMembers = false;
        informationParts.SetupMyGuild();
        members = [.. MyGuild.Members.OrderBy(member => member.role)];
        gridScroll.Setup(members.Length);
        dialog.GetCommonDialogButton(ButtonType.Normal1)?.IsInteractable = true;
        // The colour only hints at the refusal; Leave tests the condition again and says why.
        dialog.SetButtonInteractableColorByType(ButtonType.Normal1, !MustHandOverFirst);
    }

    void Leave()
    {
        if (MustHandOverFirst)
            this.ShowLocalizedToast(leaderLeaveToastLocalization);
        else
            ViewDirector.Push("TownGuildLeaveDialog");
    }
}
