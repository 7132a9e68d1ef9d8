/*
 * Shows one applicant and sends the answer to the request. Both buttons pass through Answer, which
 * sends only for an admin and shows a toast to others. After a reply, Answered publishes a message
 * on which the list loads itself again.
 */
namespace Korvane.Town.Guild;

public sealed class GuildRequestUserCell : InfiniteGridCell
{
    public ProfileThumbnail profileThumbnail = null!;
    public Text nameText = null!;
    public Text totalPowerText = null!;
    public Text rankText = null!;
    public CommonPushButton rejectButton = null!;
    public CommonPushButton acceptButton = null!;

    /// <summary>
    /// Each Setup overwrites it, so Accept and Reject answer the request that the cell shows at
    /// that moment.
    /// </summary>
    int requestId;

    static bool MayAnswer => GuildUtility.MyGuild.Guild.IsAdmin;

    public void Setup(GuildGuildJoinRequest request)
    {
        requestId = request.join_request_id;
        profileThumbnail.SetupProfile(request, GameMode.guild_raid);
        nameText.Value = request.name;
        totalPowerText.Set(request.deck_total_battle_point);
        rankText.Set(request.rank);
        // This only colours the buttons; the refusal itself happens in Answer.
        rejectButton.SetColor(MayAnswer);
        acceptButton.SetColor(MayAnswer);
    }

    public void Accept() => Answer(() => this.Send(new GuildJoinRequestAcceptRequest { join_request_id = requestId }, _ => Answered()));

    public void Reject() => Answer(() => this.Send(new GuildJoinRequestRejectRequest { join_request_id = requestId }, _ => Answered()));

    void Answer(Action send)
    {
        if (MayAnswer)
            send();
        else
            this.ShowLocalizedToast("guild.requests.role");
    }

    static void Answered() => TownBroker.Current.Publish(new UpdateJoinRequestListMessage());
}
