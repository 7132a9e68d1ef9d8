namespace Korvane.Town.Gacha.Result;

/// <summary>Names the performer whose stubs are all collected.</summary>
public sealed class CollectComplete : Component
{
    public Text avatarTitleText = null!;
    public Text avatarNameText = null!;

    public void Setup(PickUpAvatarModel model) =>
        (avatarTitleText.Value, avatarNameText.Value) = (model.SubUnitAvatar?.Title ?? "", model.SubUnitAvatar?.Name ?? "");
}
