namespace Korvane.Town.Guild;

public sealed class GuildRequestUserCell : InfiniteGridCell
{
    public ProfileThumbnail profileThumbnail = null!;
    public Text nameText = null!;
    public Text totalPowerText = null!;
    public Text rankText = null!;
    public CommonPushButton rejectButton = null!;
    public CommonPushButton acceptButton = null!;

    int requestId;

    public void Setup(GuildGuildJoinRequest request, bool mayAnswer)
    {
        requestId = request.join_request_id;
        profileThumbnail.SetupProfile(request, GameMode.guild_raid);
        nameText.Value = request.name;
        totalPowerText.Set(request.deck_total_battle_point);
        rankText.Set(request.rank);
        rejectButton.IsInteractable = acceptButton.IsInteractable = mayAnswer;
    }

    public void Accept() => this.Send(new GuildJoinRequestAcceptRequest { join_request_id = requestId }, _ => Answered());

    public void Reject() => this.Send(new GuildJoinRequestRejectRequest { join_request_id = requestId }, _ => Answered());

    static void Answered() => TownBroker.Current.Publish(new UpdateJoinRequestListMessage());
}
