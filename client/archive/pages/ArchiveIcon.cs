namespace Korvane.Town.Archive;

/// <summary>The sign of a Friendship: a heart, or for some a note.</summary>
public sealed class ArchiveIcon : Component
{
    public Icon iconImage = null!;
    [AssetFolder("Built-in/Icons")] public Sprite? heartSprite;
    [AssetFolder("Built-in/Icons")] public Sprite? noteSprite;

    public void Setup(int characterId)
    {
        if (MasterDataManager.Current.Character.FirstOrDefaultWithErrorLog(characterId) is { } character)
            iconImage.Picture = character.IsArchiveNote ? noteSprite : heartSprite;
    }
}
