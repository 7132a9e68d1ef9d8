/*
 * Shows the guild's requests, terms, messages, name, policies and crest, and leads to the dialogs
 * that change them. Edits pass through Edit, which lets only the guild's admin on; invitations to
 * the chat have their own check and first ask for a language. The dialogs answer through
 * OnLayerResumeFrom, which redraws everything from MyGuild and sends the invitation if the
 * language question was answered. MyGuild is the shared state: nothing is cached here, so a change
 * must reach it before Refresh runs.
 */
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

/// <summary>The Office: everybody may read it, the Harbourmaster changes it, and a Bosun may invite.</summary>
public sealed class TownGuildAdminDialogLayer : ViewLayer
{
    const string ConfirmChatInviteLanguageViewName = "ConfirmChatInviteLanguage";

    public CommonUniqueDialog dialog = null!;
    public Text requestTipsText = null!;
    public CommonBadge requestListBadge = null!;
    public Text termTipsText = null!;
    public Text inviteMessageText = null!;
    public Text guildMessageText = null!;
    public Text guildNameText = null!;
    public Text guildPolicyText = null!;
    public GuildThumbnail crest = null!;
    public Node goOnlyLeader = null!;
    public CommonPushButton chatInviteButton = null!;
    public List<CommonPushButton> editButtons = [];

    /// <summary>
    /// With no guild info an empty one stands in, so that both policy ids can still be read.
    /// </summary>
    static GuildGuildInfo Info => MyGuild.GuildInfo ?? new();

    /// <summary>
    /// Both the tap in Invite and the button's colour in Refresh rest on this rule, so they can't
    /// disagree about roles.
    /// </summary>
    static bool MayInvite => MyGuild.Guild.IsAdmin || MyGuild.Guild.IsSubAdmin;

    public void OpenRequests() => ViewDirector.Push("TownGuildRequestUserList");

    public void ChooseTerms() => Edit("TownGuildTerms", null);

    public void Write(GuildTextFieldType type) =>
        Edit("TownGuildTextField", new TownGuildTextFieldDialogProperties { TextFieldType = type });

    /// <summary>
    /// The two flags make the dialog offer the crest parts that the guild owns and send the change
    /// itself. Nothing is left to send here when it returns.
    /// </summary>
    public void ChooseIcon() => Edit("TownGuildIconSelectDialog", new GuildIconSelectDialogProperties
    {
        SelectIconId = MyGuild.Guild.icon_id,
        SelectIconBackgroundId = MyGuild.Guild.icon_background_id,
        IsIncludePossession = true,
        IsRequestIconChange = true,
    });

    public void ChoosePolicies() => Edit("TownGuildPolicy", new GuildPolicyProperties
    {
        InteractPolicyId = Info.interaction_policy_id, GuildRaidPolicyId = Info.guild_raid_policy_id, IsRequestChange = true,
    });

    /// <summary>
    /// The button still answers when it is greyed, so each refusal gets its own toast. The role is
    /// checked first: a plain member reads about the role even if the guild is also full. Missing
    /// guild info doesn't count as full.
    /// </summary>
    public void Invite()
    {
        if (!MayInvite)
            this.ShowLocalizedToast("guild.invite.role");
        else if (MyGuild.IsTodayAlreadyChatInvited)
            this.ShowLocalizedToast("guild.invite.already");
        else if (MyGuild.GuildInfo?.IsFullMember == true)
            this.ShowLocalizedToast("guild.invite.full");
        else
            AskForTheLanguage();
    }

    protected override void InitializeOnce()
    {
        Refresh();
        this.OpenUntilClosed(dialog);
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Any dialog opened from here may have changed what is shown, so the redraw comes before
        // the answer is looked at.
        Refresh();
        // The view name tells the language question from other common dialogs, which return the
        // same type. Cancel matches neither button, so nothing is sent then.
        if (properties is PopCommonDialogProperties { ViewName: ConfirmChatInviteLanguageViewName } answer
            && answer.ClickButtonType is ViewButtonType.Primary or ViewButtonType.Secondary)
            SendInvitation(LanguageOf(answer.ClickButtonType));
    }

    /// <summary>The primary button offers the language that the player does not use.</summary>
    static LanguageType LanguageOf(ViewButtonType button) => (Locale.Current.Language, button) switch
    {
        (LanguageType.japanese, ViewButtonType.Primary) or (not LanguageType.japanese, ViewButtonType.Secondary) => LanguageType.english,
        _ => LanguageType.japanese,
    };

    /// <summary>
    /// The label comes from the same mapping that picks the language to send, so a button can't
    /// promise one language and send the other.
    /// </summary>
    static string LabelOf(ViewButtonType button) =>
        LocalizationText.Get(LanguageOf(button) == LanguageType.english ? "English" : "Japanese");

    static void AskForTheLanguage() => ViewDirector.Push("CommonDialog", new CommonDialogProperties
    {
        ViewName = ConfirmChatInviteLanguageViewName,
        Title = LocalizationText.Get("dialog_title_confirm"),
        Message = LocalizationText.Get("guild.invite.language"),
        BackButton = LocalizationText.Get("dialog_button_cancel"),
        PrimaryButton = LabelOf(ViewButtonType.Primary),
        SecondaryButton = LabelOf(ViewButtonType.Secondary),
    });

    /// <summary>
    /// Line breaks become spaces to keep the preview on one line: "a", a break and "b" show as "a
    /// b".
    /// </summary>
    static string OrNone(string text) => text is "" ? LocalizationText.Get("guild.message.none") : text.ReplaceLineEndings(" ");

    void Edit(string viewName, Properties? properties)
    {
        if (MyGuild.Guild.IsAdmin)
            ViewDirector.Push(viewName, properties);
        else
            this.ShowLocalizedToast("guild.office.leader");
    }

    void Refresh()
    {
        // Without a guild there is nothing to draw, and the texts keep what they last showed.
        if (!MyGuild.IsGuildJoined)
            return;
        var (guild, terms) = (MyGuild.Guild, MyGuild.JoinSetting);
        requestTipsText.Set(MyGuild.JoinRequestCount);
        requestListBadge.SetCount(KnocksToAnswer);
        termTipsText.Format(
            LocalizationText.Get(GetRequiredLeaderConsentLocalizationKey(terms.is_request_required)),
            GetPresenceText(terms.min_deck_total_battle_point));
        (inviteMessageText.Value, guildMessageText.Value) = (OrNone(terms.invite_message), OrNone(MyGuild.Message));
        guildNameText.Value = guild.name;
        guildPolicyText.Format(GetInteractPolicyText(Info.interaction_policy_id), GetGuildRaidPolicyText(Info.guild_raid_policy_id));
        crest.SetupIcon(guild.icon_id, guild.icon_background_id);
        editButtons.ForEach(button => button.SetColor(guild.IsAdmin));
        goOnlyLeader.SetActive(!guild.IsAdmin);
        chatInviteButton.SetColor(MayInvite && !MyGuild.IsTodayAlreadyChatInvited && MyGuild.GuildInfo?.IsFullMember != true);
    }

    void SendInvitation(LanguageType language) =>
        this.Send(new ChatInviteGuildRequest(language), _ => Invited("guild.invite.done"), OnInviteError);

    /// <summary>
    /// An answer that today's message was already sent means that the local flag was behind, so it
    /// is caught up as after a success. Other errors leave the flag alone, and the player may try
    /// again.
    /// </summary>
    void OnInviteError(ErrorData error)
    {
        if (error.NameType == ErrorNameType.KorvaneChatInviteGuildMessageAlreadySentError)
            Invited("guild.invite.already");
    }

    void Invited(string toastKey)
    {
        // The flag must be set before Refresh, which reads it to grey the invite button.
        MyGuild.IsTodayAlreadyChatInvited = true;
        this.ShowLocalizedToast(toastKey);
        Refresh();
    }
}
