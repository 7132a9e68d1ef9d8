using Korvane.Town.Gacha.Messages;

namespace Korvane.Town.Gacha;

/// <summary>One of several featured performers to choose from.</summary>
public sealed class GachaPickUpInformationAvatarCell : Component
{
    public CommonPushButton button = null!;

    public int AvatarId { get; private set; }

    public void Setup(PickUpAvatarModel model, bool isSelected)
    {
        (AvatarId, button.LabelText) = (model.AvatarId, model.SubUnitAvatar?.Name ?? "");
        SetSelect(isSelected);
    }

    public void SetSelect(bool isSelected) => button.IsOn = isSelected;

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickPickUpInformationAvatarCellMessage(AvatarId)));
}
