/*
 * Shows the join requests in a grid. Load fetches them on opening, after a cell has announced an
 * answer, and when a dialog closes asking for a refresh. If the request fails because the player
 * is no longer a member, the base class handles the way back.
 */
namespace Korvane.Town.Guild;

/// <summary>Those who wait to be let in. Everybody may look, and the Harbourmaster answers.</summary>
public sealed class TownGuildRequestUserListDialogLayer : MembersOnlyLayer
{
    public InfiniteGridScroll gridScroll = null!;
    public Node goEmptyMessage = null!;

    GuildGuildJoinRequest[] requests = [];

    protected override void InitializeOnce()
    {
        // Reads the field whenever a cell is drawn, so a later Load needs no new Fill.
        gridScroll.Fill<GuildRequestUserCell>(cell => cell.Setup(requests[cell.Index]));
        TownBroker.Current.Subscribe<UpdateJoinRequestListMessage>(_ => Load()).AddTo(this);
        this.OpenUntilClosed(dialog);
        Load();
    }

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        base.OnLayerResumeFrom(viewName, properties);
        if (properties is PopCommonDialogProperties { IsRefresh: true })
            Load();
    }

    void Load() => this.Send(
        new GuildJoinRequestListRequest(),
        response =>
        {
            requests = response.join_requests;
            goEmptyMessage.SetActive(requests is []);
            gridScroll.Setup(requests.Length);
        },
        TellIfPurged("GuildJoinRequestList-Error-Title", "GuildJoinRequestList-MemberNotFoundError-Message"));
}
