/*
 * Draws one reward in the score view's grid, either open or as a closed box.
 * TownGuildRaidScoreLayer calls Setup when it fills a cell and StartTreasureEffect when that
 * cell's box is due.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>A find in its box. It holds the state shut.</summary>
public sealed class RaidResultRewardThumbnail : InfiniteGridCell
{
    const string Shut = "shut";

    public CommonItemTypeThumbnail thumbnail = null!;
    public CommonItemTypeThumbnail treasureBoxThumbnail = null!;
    public Node participationObj = null!;
    public Timeline openTreasureBoxAnimation = null!;

    public void Setup(TownGuildRaidScoreLayer.RewardData reward, bool isOpened)
    {
        var box = MasterDataManager.Current.GuildHuntTreasureBox.FirstWith(row => row.Rarity, reward.Rarity);
        // A reward whose rarity has no box row is shown open from the start, as there is no box to
        // draw.
        var isShut = !isOpened && !reward.IsParticipation && box is not null;
        Node.SetState(Shut, isShut);
        participationObj.SetActive(reward.IsParticipation);
        // Filled in even while shut, so the reward is already in place when the box opens.
        thumbnail.Setup(reward.ItemType, reward.Id, reward.Quantity);
        if (isShut)
            treasureBoxThumbnail.Setup(ItemType.consumable_item, box!.ItemId, 0);
    }

    public void StartTreasureEffect()
    {
        Node.SetState(Shut, false);
        openTreasureBoxAnimation.Replay();
    }
}
