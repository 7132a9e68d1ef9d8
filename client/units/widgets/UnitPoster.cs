using Korvane.UI;

namespace Korvane.Town.Member;

/// <summary>A performer's head and shoulders on the colour of their light, and their name for the head of the screen.</summary>
public sealed class UnitPoster : Component
{
    public PerformerGround ground = null!;
    public AvatarLargeMask avatarLarge = null!;
    public Text nameText = null!;
    public Text titleText = null!;

    int subUnitId;

    public void Setup(SubUnitAvatarData avatar)
    {
        (nameText.Value, titleText.Value) = (avatar.Name, avatar.Title);
        ground.Setup(avatar);
        if (subUnitId == avatar.WearableSubUnitId)
            return;
        subUnitId = avatar.WearableSubUnitId;
        avatarLarge.ClearTexture();
        var path = ResourcePaths.Format(PathType.AvatarLargeFaceDiffSetting, subUnitId);
        AssetBundleSpawner.LoadAsync<AvatarFaceDiffSetting>(path, face => Show(avatar.WearableSubUnitId, face));
    }

    // Children and giants stand on the same floor, so the picture is moved until the face lies where the layout has its middle.
    void Show(int askedId, AvatarFaceDiffSetting? face)
    {
        if (IsDestroyed || askedId != subUnitId)
            return;
        var rect = avatarLarge.Node.Rect;
        rect.Offset = -(face?.happyPosition ?? default) * rect.Size / avatarLarge.portraitSize;
        avatarLarge.Setup(subUnitId);
    }
}
