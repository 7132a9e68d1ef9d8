/*
 * Draws one found piece of equipment from the list in ResumeResultContents, with a marker on bonus
 * finds.
 */
namespace Korvane.Common;

public sealed class ResumeRewardCell : InfiniteGridCell
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node bonusMarker = null!;

    public void Setup(ResumeRewardModel model)
    {
        thumbnail.Setup(ItemType.equipment, model.Equipment.player_equipment_id, quantity: 0);
        bonusMarker.SetActive(model.IsBonus);
    }
}
