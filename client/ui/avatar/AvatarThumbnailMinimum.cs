/*
 * Shows a sub-unit's face with its bonus glow and publishes the sub-unit's id on a click. Setup
 * stores the id, and the handler subscribed in OnCreated reads it at click time.
 */
namespace Pellox.Common;

public sealed record AvatarThumbnailMiniModel(int SubUnitId, bool IsBonusActiveEffect);

public readonly record struct AvatarThumbnailMinimumClickMessage(int SubUnitId);

/// <summary>A unit's bare face, which glows while its bonus is active.</summary>
public sealed class AvatarThumbnailMinimum : Component
{
    public CommonPushButton button = null!;
    public UITextureLoader thumbnailImage = null!;
    public Node goBonusActiveEffect = null!;

    /// <summary>
    /// Published as it is, so receivers must expect 0 too.
    /// </summary>
    int subUnitId;

    public void Setup(AvatarThumbnailMiniModel model)
    {
        subUnitId = model.SubUnitId;
        thumbnailImage.Show(subUnitId == 0 ? "" : ResourcePaths.Format(PathType.AvatarThumbnail, subUnitId));
        goBonusActiveEffect.SetActive(model.IsBonusActiveEffect);
    }

    protected override void OnCreated() =>
        button.OnClickUp.Subscribe(_ => Broker.Default.Publish(new AvatarThumbnailMinimumClickMessage(subUnitId))).AddTo(this);
}
