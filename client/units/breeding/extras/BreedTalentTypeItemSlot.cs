namespace Korvane.Town.Breed;

/// <summary>The talent item of the breeding screen. It is "filled", or has a badge while the player holds one that would help.</summary>
public sealed class BreedTalentTypeItemSlot : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Node badge = null!;
    public Text noteText = null!;

    /// <param name="itemId">0 leaves it empty.</param>
    public void Setup(int itemId, UnitTalentType baseTalentType)
    {
        var held = BreedTalentTypeItemModel.Held();
        var chosen = Array.Find(held, item => item.ItemId == itemId);
        Node.SetState("filled", chosen is not null);
        badge.SetActive(chosen is null && held.Any(item => item.BonusTalentType != baseTalentType));
        noteText.Value = chosen is null
            ? LocalizationText.Get("duet.drop.none")
            : LocalizationText.Format("duet.drop.favours", chosen.Name, chosen.BonusTalentType.ToName());
        if (chosen is not null)
            thumbnail.Setup(ItemType.consumable_item, itemId, 0);
    }
}
