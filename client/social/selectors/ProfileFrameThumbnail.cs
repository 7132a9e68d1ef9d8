/*
 * Draws a border's thumbnail for the given character and, if its own character has a default
 * gallery row, that character's logo.
 */
namespace Korvane.Town.Profile;

/// <summary>A card border in small, with the signature of the character it belongs to.</summary>
public sealed class ProfileFrameThumbnail : Component
{
    public UITextureLoader textureLoader = null!;
    public UITextureLoader logoLoader = null!;

    public void Setup(ProfileFrameData frame, int characterId)
    {
        // A row without a SubUnit can't match, because null equals no character id.
        var gallery =
            MasterDataManager.Current.Gallery.FirstOrDefault(row => row.IsDefault && row.SubUnit?.CharacterId == frame.CharacterId);
        textureLoader.Show(frame.GetResourceId(characterId) is { } id ? ResourcePaths.Format(PathType.ProfileCardFrameThumbnail, id) : "");
        // Switched both ways, so that a reused thumbnail doesn't keep the logo of an earlier
        // border.
        logoLoader.Node.SetActive(gallery is not null);
        if (gallery is not null)
            logoLoader.Show(PathType.CharacterArchiveLogo, gallery.LogoResourceId);
    }
}
