/*
 * Shows one drop, either as an item picture or as the symbol for equipment. The two Setup
 * overloads choose between them, and both go through Show, which leaves one of the two views
 * active and sets the rare effect anew, so a thumbnail that DropItemStrip takes from its pool
 * again keeps neither from its last use.
 */
namespace Korvane.Town.Produce;

public sealed class DropItemThumbnail : Component
{
    public CommonItemTypeThumbnail commonItemTypeThumbnail = null!;
    public CommonPushButton equipmentSymbolThumbnailButton = null!;
    public UITextureLoader equipmentSymbolThumbnailTexture = null!;
    public Vector2 equipmentSymbolTooltipOffset = new(0, 20);
    public Node rareDropItemEffect = null!;

    /// <summary>
    /// Set by the equipment overload; the click listener reads it at the moment of the tap, so a
    /// reused thumbnail opens the tooltip of its present setting.
    /// </summary>
    int settingId;

    public void Setup(ItemType itemType, int itemId, ProduceDropRarityType rarityType, bool isInteractable)
    {
        // A drop of high rarity on a locked stage comes with isInteractable false: it turns grey
        // and loses the effect.
        Show(isItem: true, isRare: isInteractable && rarityType == ProduceDropRarityType.high);
        commonItemTypeThumbnail.Setup(itemType, itemId, quantity: 0);
        commonItemTypeThumbnail.Node.SetState(States.Grey, !isInteractable);
    }

    public void Setup(ProduceEquipmentThumbnailSettingData settingData, bool isInteractable)
    {
        settingId = settingData.Id;
        Show(isItem: false, isRare: false);
        equipmentSymbolThumbnailTexture.Show(ResourcePaths.Get(PathType.SymbolEquipment), isResumeReload: false);
        equipmentSymbolThumbnailButton.IsInteractable = isInteractable;
    }

    protected override void OnCreated() => equipmentSymbolThumbnailButton.OnClickUp.AddListener(() => Broker.Default.Publish(
        new ActiveCommonTooltipMessage(Node, TooltipType.DropEquipment, settingId, ItemType.equipment, equipmentSymbolTooltipOffset)));

    void Show(bool isItem, bool isRare)
    {
        commonItemTypeThumbnail.Node.SetActive(isItem);
        equipmentSymbolThumbnailButton.Node.SetActive(!isItem);
        rareDropItemEffect.SetActive(isRare);
    }
}
