namespace Korvane.Town.Gacha;

/// <summary>What comes with the next draw besides its results.</summary>
public sealed class GachaBonus : Component
{
    public CommonItemTypeThumbnail thumbnail = null!;
    public Text bonusTitleText = null!;
    public Text quantityText = null!;

    /// <param name="currentStepNumber">0 where there are no steps to speak of.</param>
    public void Setup(BonusItemModel model, int currentStepNumber)
    {
        Node.SetActive(true);
        thumbnail.Setup(model.ItemType, model.ItemId, 0);
        bonusTitleText.Value = LocalizationText.Format(currentStepNumber < 1 ? "gacha.bonus" : "gacha.bonus.step", currentStepNumber);
        quantityText.Value = LocalizationText.Format(
            model.MinQuantity == model.MaxQuantity ? "gacha.bonus.fixed" : "gacha.bonus.range",
            model.ItemType.ToName(model.ItemId), model.MinQuantity, model.MaxQuantity);
    }
}
