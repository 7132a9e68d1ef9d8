/*
 * Draws one card border around the chosen performer and passes clicks on. Setup may run many times
 * for one cell, while OnCreated adds the button's listener.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Profile;

public sealed class ProfileFrameCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public ProfileFrameThumbnail thumbnail = null!;
    public UITextureLoader performer = null!;
    public Node goBadge = null!;
    public Text nameText = null!;
    public Text descriptionText = null!;
    public Price price = null!;

    /// <summary>
    /// Replaced by each Setup, so the one listener reaches the border shown now and reused cells
    /// don't pile up listeners.
    /// </summary>
    Action? onClick;

    public void Setup(ProfileFrameModel model, SubUnitData? unit, bool isOn, Action<ProfileFrameModel> choose)
    {
        // Without a performer this is 0, which fits only borders that belong to no character.
        var characterId = unit?.CharacterId ?? 0;
        onClick = () => choose(model);
        thumbnail.Setup(model.ProfileFrame, characterId);
        if (unit is not null)
            performer.Show(PathType.AvatarLarge, unit.Id);
        goBadge.SetActive(model.IsBadgeOn);
        (nameText.Value, descriptionText.Value) = (model.ProfileFrame.Name, model.ProfileFrame.Description);
        price.Node.SetActive(!model.IsActivated);
        if (!model.IsActivated)
            price.SetupCost(model.ProfileFrame.Price, ItemType.hime);
        button.SetStateOn(isOn, isIgnoreEvent: true);
        // Colour needs both a paid and a fitting border. A grey cell still passes its click on,
        // and ProfileFrameTab.Choose answers it.
        button.SetColor(model.IsActivated && model.IsSettable(characterId));
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() => onClick?.Invoke());
}
