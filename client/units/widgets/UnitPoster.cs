namespace Korvane.Town.Member;

/// <summary>A performer's large picture on the colour of their light, which is its state, with their name for the head of the screen.</summary>
public sealed class UnitPoster : Component
{
    public AvatarLargeMask avatarLarge = null!;
    public ElementTypeIcon elementTypeIcon = null!;
    public AvatarRarityIcon rarityIcon = null!;
    public Text nameText = null!;
    public Text titleText = null!;

    public void Setup(SubUnitAvatarData avatar)
    {
        (nameText.Value, titleText.Value) = (avatar.Name, avatar.Title);
        avatarLarge.Setup(avatar.WearableSubUnitId);
        elementTypeIcon.Setup(avatar.ElementType);
        rarityIcon.Setup(avatar.Rarity);
        foreach (var element in Enum.GetValues<UnitElementType>())
            Node.SetState(element.ToString(), element == avatar.ElementType);
    }
}
