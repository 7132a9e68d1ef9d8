namespace Korvane.Town.Breed;

/// <summary>A place for a bundle of fragments, and the parameter that they raise. Its states are "filled" and locked.</summary>
public sealed class BreedFragmentSlot : Component
{
    public AvatarThumbnail thumbnail = null!;
    public Text quantityText = null!;
    public Text parameterText = null!;

    /// <param name="subUnitId">0 leaves it empty.</param>
    public void Setup(int subUnitId, bool isLocked = false)
    {
        var avatar = subUnitId == 0 ? null : UnitAvatar.GetSubUnitAvatarForFragment(subUnitId);
        Node.SetState("filled", avatar is not null);
        Node.SetState(States.Locked, isLocked);
        if (avatar is null)
            return;
        thumbnail.Setup(new AvatarThumbnailModel(avatar, isFragment: true));
        quantityText.Set(BreedRecords.FragmentsPerSlot);
        parameterText.Set(avatar.WearableSubUnit?.UnitType.ToName());
    }
}
