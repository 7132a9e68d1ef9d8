namespace Korvane.Town.Member;

/// <summary>A performer without a lamp, and with the one that their kind gets.</summary>
public sealed class AwakeningPreview : Component
{
    public AvatarThumbnail beforeAvatarThumbnail = null!;
    public AvatarThumbnail afterAvatarThumbnail = null!;

    public void Setup(UnitPlayerSubUnit unit)
    {
        var isLite = unit.Unit is { IsLiteAwaken: true };
        beforeAvatarThumbnail.Setup(new AvatarThumbnailModel(unit) { IsAwakened = false, IsLiteAwakened = false });
        afterAvatarThumbnail.Setup(new AvatarThumbnailModel(unit) { IsAwakened = !isLite, IsLiteAwakened = isLite });
    }
}
