/*
 * Shows a guild's members and terms and sends the request to join. The button's text and state
 * come from Detail, so OnJoined and OnError change Detail.is_requested first and then call
 * UpdateJoinButton. Closing the dialog closes the view, with a special answer if the player turned
 * out to be in a guild already.
 */
using static Korvane.Town.Guild.GuildUtility;

namespace Korvane.Town.Guild;

/// <summary>Any guild from outside, and the way to join it.</summary>
public sealed class TownGuildInformationDialogLayer : ViewLayer<GuildInformationProperties>
{
    const PlayerRankBonusType GuildLock = PlayerRankBonusType.unlock_guild;

    public CommonUniqueDialog dialog = null!;
    public GuildInformationParts informationParts = null!;
    public GuildTerms terms = null!;
    public InfiniteGridScroll gridScroll = null!;
    public CommonLock commonLock = null!;

    bool isAlreadyJoined;

    /// <summary>
    /// The opener must have set GuildDetail. Writes to is_requested go to the object held in
    /// Properties.
    /// </summary>
    GuildDetailResponse Detail => Properties.GuildDetail!;

    protected override void InitializeOnce()
    {
        var members = Detail.guild_members.OrderBy(member => member.role).ToArray();
        gridScroll.Fill<ProfileThumbnailNamedCell>(cell => cell.Setup(members[cell.Index]));
        gridScroll.Setup(members.Length);
        informationParts.Setup(Detail);
        terms.Setup(Detail.guild, Detail.join_settings.is_request_required, Detail.join_settings.min_deck_total_battle_point);
        commonLock.Node.SetActive(GuildLock.IsLocked());
        commonLock.Setup(GuildLock.GetTargetRank());
        dialog.OnAnswer(ButtonType.Normal1, () => this.Send(new GuildJoinRequest { guild_id = Detail.guild.guild_id }, OnJoined, OnError));
        // The flag is read on closing, not here, so OnError can still change the answer.
        dialog.OnClosed.AddListener(() => CloseView(isAlreadyJoined ? new PopGuildAlreadyJoinedProperties() : null));
        dialog.Open();
        UpdateJoinButton();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // The message told in OnError carries this view name, so dismissing it closes the sheet
        // too if the opener asked for that.
        if (properties is PopCommonDialogProperties { ViewName: GuildJoinDialogView } && Properties.IsAutoCloseWhenJoined)
            dialog.Close();
    }

    void UpdateJoinButton()
    {
        var button = dialog.GetCommonDialogButton(ButtonType.Normal1)!;
        // A request already made goes before the guild's own setting.
        button.NameText = LocalizationText.Get(
            Detail.is_requested ? "guild.asked" : Detail.join_settings.is_request_required ? "guild.ask" : "guild.join");
        button.IsInteractable = !Detail.is_requested && !MyGuild.IsGuildJoined && !GuildLock.IsLocked();
    }

    void OnJoined(GuildJoinResponse response)
    {
        // A reply without joining means that the request now waits: is_join_guild false sets
        // is_requested to true, and the button reads "guild.asked".
        Detail.is_requested = !response.is_join_guild;
        UpdateJoinButton();
        TellOfJoining(Detail.guild.name, response.is_join_guild);
        if (response.is_join_guild)
            TownBroker.Current.Publish(new GuildJoinFromInformationDialogMessage());
    }

    void OnError(ErrorData error)
    {
        if (error.NameType == ErrorNameType.KorvaneGuildGuildNotFoundError)
            this.ShowToast(error.Message);
        // A guild that wasn't found ends here too, after its toast.
        if (error.NameType != ErrorNameType.KorvaneGuildGuildAlreadyJoinedError)
            return;
        // Setting is_requested also shuts the button, whatever MyGuild says at this point.
        Detail.is_requested = isAlreadyJoined = true;
        UpdateJoinButton();
        Tell(
            LocalizationText.Get("GuildJoin-Error-Title"),
            LocalizationText.Get("GuildJoin-GuildAlreadyJoinedError-Message"),
            GuildJoinDialogView);
    }
}
