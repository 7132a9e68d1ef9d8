namespace Korvane.Town.Profile;

/// <summary>A card border in small, with the signature of the character it belongs to.</summary>
public sealed class ProfileFrameThumbnail : Component
{
    public UITextureLoader textureLoader = null!;
    public UITextureLoader logoLoader = null!;

    /// <summary>Around the performer on the player's own card.</summary>
    public void Setup(ProfileFrameData frame)
    {
        var unitId = EntityRepository.GetOrNull<PlayerEntity>()?.Player.profile_sub_unit_id ?? 0;
        Setup(frame, MasterDataManager.Current.SubUnit.FirstOrDefault(unitId)?.CharacterId ?? 0);
    }

    public void Setup(ProfileFrameData frame, int characterId)
    {
        var gallery =
            MasterDataManager.Current.Gallery.FirstOrDefault(row => row.IsDefault && row.SubUnit?.CharacterId == frame.CharacterId);
        textureLoader.Show(frame.GetResourceId(characterId) is { } id ? ResourcePaths.Format(PathType.ProfileCardFrameThumbnail, id) : "");
        logoLoader.Node.SetActive(gallery is not null);
        if (gallery is not null)
            logoLoader.Show(PathType.CharacterArchiveLogo, gallery.LogoResourceId);
    }
}
