/*
 * Shows another player's card with the block button and the guild actions open to the viewer. The
 * first appearance wires the buttons and calls Refresh(), which sets them from Menu and
 * IsGuildDetailActive. A role change, a purge or a target who turns out to have left is written
 * straight into the guild data in Properties, and Refresh() follows, so the card is right without
 * being fetched again. AnnounceMembers() also tells the listeners on TownBroker, after a role
 * change or a refusal because the target has left.
 */
using Korvane.Town.Guild;
using Korvane.Town.OtherPlayer.Party;

namespace Korvane.Town.Profile;

/// <summary>
/// Somebody else's card, with what the viewer may do about them: see their casts, block them, or manage them in the guild.
/// </summary>
public sealed class TownOtherPlayerProfileLayer : ViewLayer<OtherPlayerProfileProperties>
{
    const string RoleChangeAdminConfirmViewName = "RoleChangeAdminConfirm";

    public CommonPlayerProfile playerProfile = null!;
    public CommonPushButton partyButton = null!;
    public PlayerBlockButton blockButton = null!;
    public CommonPushButton assignSubLeaderButton = null!;
    public CommonPushButton rejectSubLeaderButton = null!;
    public CommonPushButton changeLeaderButton = null!;
    public CommonPushButton guildPurgeButton = null!;

    /// <summary>Above these the guild cannot be opened, or guilds and cards would pile up without end.</summary>
    public List<string> hideGuildDetailButtonViewNames = [];

    public enum MenuType { Default, ToGuildUser, ToGuildSubCaptain }

    PlayerPlayerForProfile Target => Properties.PlayerDetail!.target_player.profile;
    GuildGuildBasicWithRole TargetGuild => Properties.PlayerDetail!.target_player.guild;

    static GuildEntity Guilds => EntityRepository.Get<GuildEntity>();

    /// <summary>
    /// The first match wins, and only an admin in the target's own guild gets past Default. For the
    /// admin of guild 12, a sub admin of 12 gives ToGuildSubCaptain, another member of 12
    /// ToGuildUser, and anybody from guild 15 Default. The test for 0 keeps a target without a
    /// guild from matching a viewer whose guild id is 0 as well.
    /// </summary>
    MenuType Menu => TargetGuild.guild_id == 0 || TargetGuild.guild_id != Guilds.Guild.guild_id || !Guilds.Guild.IsAdmin ? MenuType.Default
        : TargetGuild.IsSubAdmin ? MenuType.ToGuildSubCaptain
        : MenuType.ToGuildUser;

    /// <summary>
    /// The guild can be opened only if guilds are unlocked, the target is in one other than the
    /// viewer's, and no listed view is open.
    /// </summary>
    bool IsGuildDetailActive => !PlayerRankBonusType.unlock_guild.IsLocked()
        && TargetGuild.guild_id != 0 && TargetGuild.guild_id != Guilds.Guild.guild_id
        && !ViewDirector.Views.Any(view => hideGuildDetailButtonViewNames.Contains(view.Name));

    protected override void OnLayerAppearOnce()
    {
        // Must come before the wiring and Refresh(), since Target and TargetGuild both need the
        // detail.
        if (Properties.PlayerDetail is null)
        {
            CloseViewWhenOnTop();
            return;
        }
        playerProfile.closeButton!.OnClickUp.AddListener(() =>
            CloseView(new PopOtherPlayerProfileProperties { PlayerId = Target.PlayerId }));
        partyButton.OnClickUp.AddListener(() => TownOtherPlayerPartyLayer.RequestAndPush(this, Properties.GameMode, Target));
        assignSubLeaderButton.OnClickUp.AddListener(() => ChangeRole(GuildMemberRoleType.sub_admin));
        rejectSubLeaderButton.OnClickUp.AddListener(() => ChangeRole(GuildMemberRoleType.member));
        changeLeaderButton.OnClickUp.AddListener(AskToHandOver);
        guildPurgeButton.OnClickUp.AddListener(() => ViewDirector.Push(
            "TownGuildExpulsion",
            new GuildPurgeProperties { PlayerId = Target.PlayerId, WorldId = Target.WorldId, PlayerName = Target.name }));
        this.WhileOnTop<ClickGuildDetailMessage>(TownBroker.Current, _ => OpenGuild());
        // Offered only on a card opened from the chat, and not on the viewer's own. Setup() runs
        // even if the button is hidden, so the block state is published in either case.
        blockButton.Node.SetActive(Properties.IsFromChat && Target.PlayerId != PlayerEntity.PlayerId);
        blockButton.Setup(Target);
        Refresh();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        if (properties is not PopGuildPurgeProperties { IsPurge: true })
            return;
        // With id 0 Menu falls back to Default and IsGuildDetailActive to false, so Refresh()
        // takes all guild actions away.
        TargetGuild.guild_id = 0;
        Refresh();
    }

    /// <summary>
    /// Has to follow each change to TargetGuild: Menu is worked out at every read, but the buttons
    /// change only here.
    /// </summary>
    void Refresh()
    {
        playerProfile.Setup(Properties.PlayerDetail!, IsGuildDetailActive);
        assignSubLeaderButton.Node.SetActive(Menu == MenuType.ToGuildUser);
        rejectSubLeaderButton.Node.SetActive(Menu == MenuType.ToGuildSubCaptain);
        changeLeaderButton.Node.SetActive(Menu != MenuType.Default);
        guildPurgeButton.Node.SetActive(Menu != MenuType.Default);
    }

    void OpenGuild() => this.Send(
        new GuildDetailRequest { guild_id = TargetGuild.guild_id },
        detail => ViewDirector.Push("TownGuildInformationDialog", new GuildInformationProperties { GuildDetail = detail }));

    /// <summary>
    /// Only the handover asks first; the two sub leader buttons call ChangeRole() at once.
    /// </summary>
    void AskToHandOver()
    {
        const string MessageKey = "TownOtherPlayerProfileLayer-GuildMemberRoleChangeAdminDialog-Message";
        var question = Questions.Of(RoleChangeAdminConfirmViewName, "card.other.lead", MessageKey, "dialog_button_yes", "guild");
        (question.Message, question.BackButton) =
            (LocalizationText.Format(MessageKey, Target.name), LocalizationText.Get("dialog_button_no"));
        this.Ask(question, () => ChangeRole(GuildMemberRoleType.admin));
    }

    void ChangeRole(GuildMemberRoleType role) => this.Send(
        new GuildMemberRoleChangeRequest { target_player_id = Target.PlayerId, target_world_id = Target.WorldId, target_role = (int)role },
        response =>
        {
            // Taken from the response and not from the request, so the buttons follow the role
            // that the server reports.
            TargetGuild.role = response.target_role;
            AnnounceMembers();
        },
        OnRoleRefused);

    void OnRoleRefused(ErrorData error)
    {
        // Only a target who is no longer in the guild is dealt with here. Other errors leave the
        // card and the member list as they are.
        if (error.NameType != ErrorNameType.KorvaneGuildTargetNotInGuildError)
            return;
        ViewDirector.Push("CommonDialog", new CommonDialogProperties
        {
            Title = error.Title,
            Message = error.Message,
            BackButton = LocalizationText.Get("dialog_button_close"),
        });
        // Removed before AnnounceMembers(), so that whoever reads the guild on that message no
        // longer finds the player.
        Guilds.PurgeMember(Target.PlayerId, Target.WorldId);
        TargetGuild.guild_id = 0;
        AnnounceMembers();
    }

    void AnnounceMembers()
    {
        TownBroker.Current.Publish(new UpdateGuildMembersMessage());
        Refresh();
    }
}

public sealed class PopOtherPlayerProfileProperties : Properties
{
    public string? PlayerId { get => Get<string>("KeyPlayerId"); set => Set("KeyPlayerId", value); }
}
