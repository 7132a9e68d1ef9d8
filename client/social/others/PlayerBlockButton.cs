/*
 * Blocks or unblocks the player given to Setup(), which must run before the first click. A click
 * picks the request by the present state, and the response leads back through Setup(), which
 * renews the label and publishes the state.
 */
namespace Korvane.Town.Profile;

public readonly record struct UpdateBlockUserMessage(bool IsBlock);

/// <summary>Blocks a player, or unblocks them. The chat hears of it through the player's entity.</summary>
public sealed class PlayerBlockButton : Component
{
    public CommonPushButton button = null!;
    public Text label = null!;

    IOtherPlayerProfile target = null!;

    /// <summary>
    /// Read from the entity each time, so the entity must already be updated when OnResponse()
    /// runs.
    /// </summary>
    public bool IsBlockUser => Player.IsBlocked(target);

    static PlayerEntity Player => EntityRepository.Get<PlayerEntity>();

    public void Setup(IOtherPlayerProfile player)
    {
        target = player;
        label.SetLocalizationKey(IsBlockUser ? "TownOtherPlayerProfileLayer-ButtonUnblock" : "TownOtherPlayerProfileLayer-ButtonBlock");
        TownBroker.Current.Publish(new UpdateBlockUserMessage(IsBlockUser));
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(OnClick);

    void OnClick()
    {
        // The toast of the last click is still up: a double click must not undo itself.
        if (this.HasToast())
            return;
        var (id, worldId) = (target.PlayerId, target.WorldId);
        // Tested before the limit, so that somebody can still be unblocked when the list is full.
        if (IsBlockUser)
            this.Send(new FriendUnblockRequest { target_player_id = id, target_player_world_id = worldId }, _ => OnResponse());
        else if (Player.BlockPlayers.Count >= BlockListConstants.MaxBlockCount)
            this.ShowLocalizedToast("BlockCountFull");
        else
            this.Send(new FriendBlockRequest { target_player_id = id, target_player_world_id = worldId }, _ => OnResponse());
    }

    void OnResponse()
    {
        // The state has changed by now: blocked means that the block has just succeeded.
        this.ShowLocalizedToast(IsBlockUser ? "TownOtherPlayerProfileLayer-OnBlock" : "TownOtherPlayerProfileLayer-OnUnblock");
        Setup(target);
    }
}
