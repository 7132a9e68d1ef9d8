/*
 * Requests the block list once, and opens the dialog only when the answer has filled the models.
 * The grid builds its rows from that list by index, so every change to it has to be followed by
 * UpdateUI. Unblocking goes to the server first and touches the list only in the answer.
 */
using Korvane.Common.BlockList;

namespace Korvane.Common;

/// <summary>The players whom this one no longer hears.</summary>
public sealed class CommonBlockListLayer : ViewLayer
{
    public const int MaxBlockCount = 100;

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll gridScroll = null!;
    public Node tips = null!;
    public Text countText = null!;

    List<FriendFriend> models = [];

    protected override void InitializeOnce()
    {
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
        // The index is read at the click, not when the cell is created, so a cell that has since
        // moved to another row unblocks the player it shows now.
        gridScroll.Settings.OnCellCreated.AddListener(cell =>
            ((BlockListCell)cell).unblockButton.OnClickUp.AddListener(() => Unblock(models[cell.Index])));
        gridScroll.Fill<BlockListCell>(cell => cell.Setup(models[cell.Index]));
        this.SendFirst(new FriendBlockListRequest(), OnResponseBlockPlayerList);
    }

    void OnResponseBlockPlayerList(FriendBlockListResponse response)
    {
        models = [.. response.block_list];
        dialog.Open();
        UpdateUI();
    }

    // The rows move up after each, so a double click must not lift the next block too.
    void Unblock(FriendFriend player)
    {
        if (this.HasToast())
            return;
        this.Send(new FriendUnblockRequest { target_player_id = player.player_id, target_player_world_id = player.world_id }, _ =>
        {
            models.Remove(player);
            this.ShowLocalizedToast("TownOtherPlayerProfileLayer-OnUnblock");
            UpdateUI();
        });
    }

    void UpdateUI()
    {
        tips.SetActive(models is []);
        countText.Format(models.Count, MaxBlockCount);
        gridScroll.Setup(models.Count);
    }
}
